import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

/** True in `npm run soak`. The ordinary suite runs the same tests, but shorter. */
export const IS_SOAK = process.env.SOAK === '1';
/** Seconds of plant time for a length in hours: the full one, or the short one of the ordinary suite. */
export const soakSeconds = (full: number, short: number): number => (IS_SOAK ? full : short) * 3600;
export const soakCount = (full: number, short: number): number => (IS_SOAK ? full : short);

/** MB on the heap after garbage collection. */
export function heapSize(): number {
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  return process.memoryUsage().heapUsed / 2 ** 20;
}

/** Readings that may be NaN, since an instrument without a value reads so. */
const MAY_BE_NAN = /^nav\./;

/** Lists all numbers that are NaN or infinite, and all fields that are undefined. */
export function invalidValues(record: object, path = '', depth = 0): string[] {
  return Object.entries(record).flatMap(([key, value]) => {
    const name = path + key;
    if (typeof value === 'number') return Number.isFinite(value) || MAY_BE_NAN.test(name) ? [] : [`${name} ${value}`];
    if (value === undefined) return [`${name} undefined`];
    return value !== null && typeof value === 'object' && depth < 8 ? invalidValues(value, `${name}.`, depth + 1) : [];
  });
}
