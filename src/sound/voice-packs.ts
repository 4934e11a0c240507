/**
 * Recorded narration. A small pack lies among the page's own files; a larger one may lie on a server, whose clips are kept
 * on this computer once they have been heard. A text that neither has is read by the device.
 */
interface Clip {
  readonly file: string;
  readonly hash?: string; // a new recording has a new one
  readonly bytes?: number;
}
interface Manifest {
  readonly units: Readonly<Record<string, Clip>>;
}
export type Pack = 'inApp' | 'downloadable';

const IN_APP = 'voice/';
const KEPT = 'narration';
const MANIFEST_RETRY_MS = 20_000;
const MANIFEST_TIMEOUT_MS = 30_000;
const AUDIO_TIMEOUT_MS = 45_000;
const WORKERS = 4;

/** Stands in the head of the page; where it is empty, nobody is asked. */
const server = (): string =>
  globalThis.document?.querySelector<HTMLMetaElement>('meta[name="narration-packs"]')?.content ?? '';

export const packsOffered = (): boolean => server() !== '';

const clipAddress = ({ file, hash = '0' }: Clip): string => `${server()}${file}?h=${hash}`;
const kept = async (): Promise<Cache | undefined> => globalThis.caches?.open(KEPT);

/** The deadline is that of the answer's beginning: a slow download is not cut off. */
export async function fetchWithTimeout(address: string, options: RequestInit = {}, ms = MANIFEST_TIMEOUT_MS) {
  const late = new AbortController();
  const watch = setTimeout(() => late.abort(), ms);
  try {
    return await fetch(address, { ...options, signal: late.signal });
  } finally {
    clearTimeout(watch);
  }
}

const memo: Partial<Record<Pack, Manifest>> = {};
const failedAt: Partial<Record<Pack, number>> = {};

export async function loadManifest(pack: Pack): Promise<Manifest | null> {
  if (memo[pack]) return memo[pack];
  if (pack === 'downloadable' && !server()) return null;
  if (performance.now() - (failedAt[pack] ?? -Infinity) <= MANIFEST_RETRY_MS) return null;
  const found = await (pack === 'inApp' ? manifestAt(`${IN_APP}manifest.json`) : serverManifest()).catch(() => null);
  if (found) memo[pack] = found;
  else failedAt[pack] = performance.now();
  return found;
}

async function read(answer: Response | undefined): Promise<Manifest | null> {
  const found: unknown = answer?.ok ? await answer.json().catch(() => null) : null;
  return typeof (found as Manifest | null)?.units === 'object' ? (found as Manifest) : null;
}

const manifestAt = async (address: string): Promise<Manifest | null> => read(await fetchWithTimeout(address));

/** Only a manifest is kept: a network's log-in page also answers with success. */
async function serverManifest(): Promise<Manifest | null> {
  const address = `${server()}manifest.json`;
  const store = await kept().catch(() => undefined);
  const answer = await fetchWithTimeout(address, { cache: 'no-cache' }).catch(() => undefined);
  const copy = answer?.clone();
  const fresh = await read(answer);
  if (fresh && copy) await store?.put(address, copy).catch(() => {});
  return fresh ?? read(await store?.match(address));
}

/** Fetches a clip and keeps it, unless it is not as long as its recording. */
async function keep(store: Cache, clip: Clip): Promise<Blob | null> {
  const address = clipAddress(clip);
  const answer = await fetchWithTimeout(address, {}, AUDIO_TIMEOUT_MS);
  if (!answer.ok) return null;
  const copy = answer.clone();
  const sound = await answer.blob();
  if (clip.bytes && sound.size !== clip.bytes) return null;
  await store.put(address, copy);
  return sound;
}

/** Where the recording of a text can be played from. Who gets an address made of bytes gives it back. */
export async function packAudioUrl(unit: string): Promise<string | null> {
  const own = (await loadManifest('inApp'))?.units[unit];
  if (own) return IN_APP + own.file;
  const clip = (await loadManifest('downloadable'))?.units[unit];
  if (!clip) return null;
  try {
    const store = await kept();
    if (!store) return clipAddress(clip);
    const known = await store.match(clipAddress(clip));
    const sound = known ? await known.blob() : await keep(store, clip);
    return sound && URL.createObjectURL(sound);
  } catch {
    return clipAddress(clip); // perhaps it can be played as it comes
  }
}

/** Fetches what is not here yet of the whole pack; called again, it goes on where it was left. */
export async function downloadAllNarration(progress?: (done: number, total: number) => void) {
  const manifest = await loadManifest('downloadable');
  const store = manifest && (await kept().catch(() => undefined));
  const clips = store ? Object.values(manifest.units) : [];
  const result = { done: 0, total: clips.length, failed: 0 };
  if (!store) return result;
  const queue = clips.values();
  const work = async (): Promise<void> => {
    for (const clip of queue) {
      const here = (await store.match(clipAddress(clip))) ?? (await keep(store, clip).catch(() => null));
      if (!here) result.failed++;
      progress?.(++result.done, result.total);
    }
  };
  await Promise.all(Array.from({ length: WORKERS }, work));
  return result;
}

/** How much of the pack is here, or null where there is none. */
export async function narrationStatus(): Promise<{ cached: number; total: number; bytes: number } | null> {
  const manifest = await loadManifest('downloadable');
  const store = manifest && (await kept().catch(() => undefined));
  if (!store) return null;
  const here = new Set((await store.keys()).map(({ url }) => url));
  const clips = Object.values(manifest.units);
  return {
    cached: clips.filter(clip => here.has(new URL(clipAddress(clip), location.href).href)).length,
    total: clips.length,
    bytes: clips.reduce((sum, { bytes = 0 }) => sum + bytes, 0),
  };
}
