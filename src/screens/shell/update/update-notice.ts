import './update.css';
import { store, stored } from '../../../base/stored';
import { el } from '../../kit/dom';
import { downloadLink, hostOf, type LatestVersion, newestFor, readLatest } from './latest-version';

const FIRST_LOOK = 12_000; // ms
const NEXT_LOOK = 6 * 3600_000; // ms
const DISMISSED = 'qve_upd_dismissed';

/** A setting from the page's head: this release and the addresses. With an empty address nothing is requested. */
const setting = (name: string): string =>
  document.querySelector<HTMLMetaElement>(`meta[name="${name}"]`)?.content ?? '';

let shown = false;

/**
 * Shows a notice, at most once per run, if there is a newer release. Updating is optional. Errors are ignored, since there
 * is often no network at sea.
 */
async function checkForUpdate(): Promise<void> {
  const release = Number(setting('release'));
  const address = setting('version-file');
  if (!release || !address) return;
  try {
    const file = new URL(address, location.href);
    file.searchParams.set('ts', String(Date.now())); // avoids cached copies
    const answer = await fetch(file);
    const latest = answer.ok ? readLatest(await answer.text()) : null;
    if (!latest) return;
    const newest = newestFor(hostOf(navigator.userAgent), latest);
    if (newest > release && newest > (Number(stored(DISMISSED)) || 0)) announce(latest, newest);
  } catch {
    // the next check tries again
  }
}

const text = (notes: unknown): string => (typeof notes === 'string' ? notes : '');
const after = (dash: string, notes: unknown): string => (text(notes) ? dash + text(notes) : '');

function announce(latest: LatestVersion, newest: number): void {
  if (shown) return;
  shown = true;
  const host = hostOf(navigator.userAgent);
  if (host === 'desktop') notifySystem(latest, newest);
  const banner = el(
    'div',
    { id: 'qve-upd-banner', role: 'status' },
    el(
      'div',
      {},
      el('p', {}, el('b', {}, `New version available (v${newest})`), after(' — ', latest.notesEn)),
      el('p', { class: 'mytext', lang: 'my' }, `ဗားရှင်းအသစ် v${newest} ထွက်ပြီးပါပြီ${after(' — ', latest.notesMy)}`),
    ),
  );
  const key = (label: string, look: string, press: () => void): void => {
    const button = el('button', { class: look }, label);
    button.addEventListener('click', press);
    banner.append(button);
  };
  const link = downloadLink(navigator.userAgent, latest, setting('download-page'));
  if (host === 'browser') key('UPDATE', 'btn primary', () => reloadWith(newest));
  else if (link) key(host === 'phone' ? 'GET UPDATE' : 'UPDATE', 'btn primary', () => location.assign(link));
  key('Later · နောက်မှ', 'btn', () => {
    store(DISMISSED, String(newest));
    banner.remove();
  });
  document.body.append(banner);
}

function notifySystem({ notesEn }: LatestVersion, newest: number): void {
  try {
    const notice = new Notification('Tarnwick — update available · အပ်ဒိတ် ထွက်ပြီ', {
      body: `Version ${newest} is ready to download.${after(' ', notesEn)}\nဗားရှင်း ${newest} ကို ဒေါင်းလုဒ်လုပ်နိုင်ပါပြီ။`,
      silent: false,
    });
    notice.onclick = () => window.focus();
  } catch {
    // the banner says it too
  }
}

/** Updates the browser's offline copy of the page before reloading; otherwise the old page would come back. */
async function reloadWith(newest: number): Promise<void> {
  try {
    await (await navigator.serviceWorker?.getRegistration())?.update();
  } catch {
    // the page is reloaded anyway
  }
  const page = new URL(location.href);
  page.searchParams.set('upd', String(newest));
  location.assign(page);
}

setTimeout(checkForUpdate, FIRST_LOOK);
setInterval(checkForUpdate, NEXT_LOOK);
