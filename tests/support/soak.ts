import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

/** True in `npm run soak`. The ordinary suite runs the same tests, but shorter. */
export const FULL = process.env.SOAK === '1';
export const hours = (full: number, short: number): number => (FULL ? full : short) * 3600;
export const times = (full: number, short: number): number => (FULL ? full : short);

/** MB on the heap after garbage collection. */
export function heap(): number {
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  return process.memoryUsage().heapUsed / 2 ** 20;
}

/** Readings that may be NaN: so an instrument without a value reads. */
const LOST = /^nav\./;

/** Lists all numbers that are NaN or infinite, and all fields that are undefined. */
export function senseless(record: object, path = '', depth = 0): string[] {
  return Object.entries(record).flatMap(([key, value]) => {
    const name = path + key;
    if (typeof value === 'number') return Number.isFinite(value) || LOST.test(name) ? [] : [`${name} ${value}`];
    if (value === undefined) return [`${name} undefined`];
    return value !== null && typeof value === 'object' && depth < 8 ? senseless(value, `${name}.`, depth + 1) : [];
  });
}
