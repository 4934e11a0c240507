/**
 * Keeps the local storage of all window hosts the same, since each has one of its own. At the start the page loads the
 * latest copy, whichever host made it; later it sends its host a copy of every change. `page.ts` imports this first, because
 * all other modules read the local storage.
 */
declare global {
  interface Window {
    /** Set by the window's host; missing in an ordinary browser. */
    desk?: { readonly kept: Readonly<Record<string, string>> | null };
  }
}

/** Key with the ids of the copies made of this storage: the last one that arrived, and one that is on its way. */
const MARK = 'qve_kept';
const NOT_COPIED = [MARK, 's3d_nowebgl']; // keys that belong to this browser only
const COPY_EVERY = 1000; // ms

const run = `${Date.now()}-${Math.random().toString(36).slice(2)}`;
let copies = 0;
let last = '';

function restoreCopy(kept: Readonly<Record<string, string>>): void {
  const known = localStorage.getItem(MARK)?.split(' ') ?? [];
  if (!kept[MARK] || known.includes(kept[MARK])) return; // it was made from this storage, which may have changed since
  for (const key of Object.keys(localStorage)) if (!NOT_COPIED.includes(key)) localStorage.removeItem(key);
  for (const [key, value] of Object.entries(kept)) localStorage.setItem(key, value);
}

async function sendCopy(): Promise<void> {
  const stored = Object.entries(localStorage).filter(([key]) => !NOT_COPIED.includes(key));
  const text = JSON.stringify(stored);
  if (text === last) return;
  const mark = `${run}:${++copies}`;
  const [arrived = ''] = localStorage.getItem(MARK)?.split(' ') ?? [];
  localStorage.setItem(MARK, `${arrived} ${mark}`);
  const body = JSON.stringify({ ...Object.fromEntries(stored), [MARK]: mark });
  const { ok } = await fetch('/kept', { method: 'POST', body });
  if (!ok) return;
  localStorage.setItem(MARK, mark);
  last = text;
}

function copyRegularly(): void {
  const done = sendCopy().catch(() => {}); // the next copy includes everything again
  void done.then(() => setTimeout(copyRegularly, COPY_EVERY));
}

if (window.desk) {
  try {
    if (window.desk.kept) restoreCopy(window.desk.kept);
    setTimeout(copyRegularly, COPY_EVERY);
  } catch (error) {
    console.warn('[kept] not taken over, and never written over by the half of it:', error);
  }
}

export {};
