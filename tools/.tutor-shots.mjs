// node /tmp/tutor-shots.mjs size lang script...  : drives the dev page and photographs
import { chromium } from 'playwright-core';
import { createServer } from 'vite';
const [,, size='1280x720', lang='en', scenario='learn'] = process.argv;
const [width,height]=size.split('x').map(Number);
const server = await createServer({ server: { port: 0, hmr: false }, logLevel: 'error' });
await server.listen();
const browser = await chromium.launch({ executablePath: '/usr/bin/chromium' });
const page = await browser.newPage({ viewport:{width,height} });
page.on('pageerror', e=>console.error('PAGE', String(e)));
page.on('console', l=>l.type()==='error'&&console.error('CONSOLE', l.text()));
await page.addInitScript(lang => { localStorage.setItem('qve_lang', lang); localStorage.setItem('qve_tour_done','1'); localStorage.setItem('qve_voice', '0'); }, lang);
await page.goto(server.resolvedUrls.local[0]);
await page.waitForFunction(() => window.ui);
const shot = async name => { const f=`shots/t-${name}-${lang}-${width}.png`; await page.screenshot({path:f}); console.log(f); };
const { default: scenes } = await import(process.env.SCENES ?? '/tmp/scenes.mjs');
try { await scenes[scenario](page, shot); } catch (e) { console.error(e); await shot('error'); }
await browser.close(); await server.close(); process.exit(0);
