import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { Browser } from './browser';
import { answer } from './desk';
import { PAGE_KEYS } from './page-keys';
import { type Application, desktopMark } from './window-host';

const HOST = '127.0.0.1';
const PORT = 47_142; // always the same if it is free, since the browser keeps its memory by address

/**
 * The ship in a browser that nobody may steer from outside: it fetches the page from us like any other. Zoom is then the
 * browser's own. Returns once the window is closed.
 */
export async function openPlainWindow(program: string, application: Application): Promise<void> {
  const greeting = `Object.defineProperty(navigator, 'userAgent', { value: navigator.userAgent + '${desktopMark(application)}' });
${PAGE_KEYS}`;
  const server = createServer(async (request, response) => {
    const own = `${HOST}:${(server.address() as AddressInfo).port}`;
    if (!isOurs(request, own)) {
      response.writeHead(403).end();
      return;
    }
    const { url = '/', method = 'GET', headers } = request;
    const asked = { url: `http://${own}${url}`, method, range: headers.range, body: await text(request) };
    const { status, headers: given, body } = await answer(application, asked);
    response.writeHead(status, given);
    response.end(url === '/desk.js' ? `${body}\n${greeting}` : body);
  });
  const listening = (port: number): Promise<void> =>
    new Promise((resolve, reject) => server.once('error', reject).listen(port, HOST, resolve));
  await listening(PORT).catch(() => listening(0));
  const { port } = server.address() as AddressInfo;
  const browser = new Browser(program, application, `http://${HOST}:${port}/index.html`, '--start-maximized');
  const trouble = await browser.ended;
  server.close();
  server.closeAllConnections();
  if (trouble) throw new Error(trouble);
}

/** Other sites that the trainee visits can reach this address too; their requests say where they come from. */
const isOurs = ({ headers }: IncomingMessage, own: string): boolean =>
  headers.host === own && ['same-origin', 'none'].includes(String(headers['sec-fetch-site']));
