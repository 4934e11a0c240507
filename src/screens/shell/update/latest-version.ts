/**
 * The maker's version file: one statement that assigns a record to `__QVE_LATEST`. The file comes from outside, so it is
 * parsed as data and never run.
 */
export interface LatestVersion {
  readonly web?: unknown;
  readonly apk?: unknown;
  readonly win?: unknown;
  readonly apkUrl?: unknown;
  readonly winUrl?: unknown;
  readonly notesEn?: unknown;
  readonly notesMy?: unknown;
}

const RECORD = /__QVE_LATEST["']?\]?\s*=\s*\{(.*)\}\s*;?\s*$/s;
const FIELD = /\s*"?(\w+)"?\s*:\s*(-?[\d.]+|"(?:[^"\\]|\\.)*"|true|false|null)\s*(,|$)\s*/y;

/** Reads the record from the file's text. Returns null if there is none. */
export function readLatest(file: string): LatestVersion | null {
  const fields = file.match(RECORD)?.[1];
  if (fields === undefined) return null;
  const record: Record<string, unknown> = {};
  for (FIELD.lastIndex = 0; FIELD.lastIndex < fields.length; ) {
    const found = FIELD.exec(fields);
    if (!found) return null;
    try {
      record[found[1]] = JSON.parse(found[2]);
    } catch {
      return null;
    }
  }
  return record;
}

type Host = 'phone' | 'desktop' | 'browser';

export const hostOf = (userAgent: string): Host =>
  userAgent.includes('QVEAndroid') ? 'phone' : userAgent.includes('QVEDesktop') ? 'desktop' : 'browser';

/** Number of the newest release for this host, or 0 if the record does not name one. */
export function newestFor(host: Host, { web, apk, win }: LatestVersion): number {
  const number = Number({ phone: apk, desktop: win ?? apk, browser: web }[host]);
  return Number.isFinite(number) ? number : 0;
}

/** Address of the newest release. Anything but a web address counts as absent. */
export function downloadLink(userAgent: string, { apkUrl, winUrl }: LatestVersion, page: string): string | null {
  const windows = hostOf(userAgent) === 'desktop' && userAgent.includes('Windows');
  return (windows ? webAddress(winUrl) : null) ?? webAddress(apkUrl) ?? webAddress(page);
}

function webAddress(link: unknown): string | null {
  if (typeof link !== 'string' || !URL.canParse(link)) return null;
  return /^https?:$/.test(new URL(link).protocol) ? link : null;
}
