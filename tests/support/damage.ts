import type { Simulation } from '../../src/core/simulation';

/** Values that may stand in a damaged save. */
const JUNK: readonly unknown[] = [
  null,
  '',
  'x',
  true,
  false,
  0,
  -1,
  1e300,
  -1e300,
  1e-320,
  0.5,
  [],
  {},
  [1, 'a', null],
  { a: { b: 1 } },
];

/** Damages a save: cuts the text off, garbles a letter, or replaces or deletes one to four fields. */
export function damaged(text: string, dice: Simulation): string {
  const below = (n: number) => Math.floor(dice.random() * n);
  if (dice.random() < 0.15) return text.slice(0, below(text.length));
  if (dice.random() < 0.15) {
    const at = below(text.length);
    return text.slice(0, at) + String.fromCharCode(32 + below(90)) + text.slice(at + 1);
  }
  const voyage = JSON.parse(text);
  for (let n = 1 + below(4); n > 0; n--) {
    let record = dice.random() < 0.9 ? voyage.sim : voyage;
    while (typeof record === 'object' && record) {
      const keys = Object.keys(record);
      const key = keys[below(keys.length)];
      if (key === undefined) break;
      const inner = record[key];
      if (typeof inner === 'object' && inner && Object.keys(inner).length && dice.random() < 0.9) {
        record = inner;
        continue;
      }
      if (dice.random() < 0.15) delete record[key];
      else record[key] = structuredClone(JUNK[below(JUNK.length)]);
      break;
    }
  }
  return JSON.stringify(voyage);
}
