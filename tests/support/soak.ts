import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

/** `npm run soak` sails the full distance; the ordinary suite a short stretch of the same course. */
export const FULL = process.env.SOAK === '1';
export const hours = (full: number, short: number): number => (FULL ? full : short) * 3600;
export const times = (full: number, short: number): number => (FULL ? full : short);

/** MB that live on the heap once all garbage has gone. */
export function heap(): number {
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  return process.memoryUsage().heapUsed / 2 ** 20;
}

/** Readings that are lost on purpose: where an instrument gives nothing, its figure is not a number. */
const LOST = /^nav\./;

/** Names every figure of the ship that is not one, and every field without a value. */
export function senseless(record: object, path = '', depth = 0): string[] {
  return Object.entries(record).flatMap(([key, value]) => {
    const name = path + key;
    if (typeof value === 'number') return Number.isFinite(value) || LOST.test(name) ? [] : [`${name} ${value}`];
    if (value === undefined) return [`${name} undefined`];
    return value !== null && typeof value === 'object' && depth < 8 ? senseless(value, `${name}.`, depth + 1) : [];
  });
}
