/**
 * Each window host has a storage of its own. So the page takes over what was last kept, whoever kept it, and hands its host
 * a copy of everything that it stores itself. First import of the page: all others read what stands here.
 */
declare global {
  interface Window {
    /** Set by the window's host; a browser that merely shows the page has none. */
    desk?: { readonly kept: Readonly<Record<string, string>> | null };
  }
}

/** Names the copy that was made of this storage: the last one that arrived, and the one on its way. */
const MARK = 'qve_kept';
const OWN = [MARK, 's3d_nowebgl']; // hold for this browser alone
const EVERY = 1000; // ms

const run = `${Date.now()}-${Math.random().toString(36).slice(2)}`;
let copies = 0;
let last = '';

function takeOver(kept: Readonly<Record<string, string>>): void {
  const known = localStorage.getItem(MARK)?.split(' ') ?? [];
  if (!kept[MARK] || known.includes(kept[MARK])) return; // made here, and perhaps more was stored since
  for (const key of Object.keys(localStorage)) if (!OWN.includes(key)) localStorage.removeItem(key);
  for (const [key, value] of Object.entries(kept)) localStorage.setItem(key, value);
}

async function handOver(): Promise<void> {
  const stored = Object.entries(localStorage).filter(([key]) => !OWN.includes(key));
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

function copyOn(): void {
  const done = handOver().catch(() => {}); // the next copy has it all again
  void done.then(() => setTimeout(copyOn, EVERY));
}

if (window.desk) {
  try {
    if (window.desk.kept) takeOver(window.desk.kept);
    setTimeout(copyOn, EVERY);
  } catch (error) {
    console.warn('[kept] not taken over, and never written over by the half of it:', error);
  }
}

export {};
