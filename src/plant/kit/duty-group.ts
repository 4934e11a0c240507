import type { Simulation } from '../../core/simulation';

/**
 * Gives a pair of pumps one derived flag: it tells whether either runs, and an order written to it goes to the machines.
 * The flag is listed among the record's fields, after its two machines, so that a saved voyage restores the line-up first.
 * It should not hold a value before: turning one into a derived flag makes every access to the whole record slow.
 */
export function defineDutyGroup<R extends object>(
  sim: Simulation,
  record: R,
  group: keyof R & string,
  a: keyof R & string,
  b: keyof R & string,
  pair: string,
): void {
  const flags = record as Record<string, unknown>;
  Object.defineProperty(record, group, {
    enumerable: true,
    configurable: true,
    get: () => Boolean(flags[a] || flags[b]),
    set: (wanted: unknown) => {
      if (Boolean(wanted) === Boolean(flags[a] || flags[b])) return;
      if (wanted) {
        flags[sim.gsp?.dutySide(pair) === 'b' ? b : a] = true;
      } else {
        flags[a] = false;
        flags[b] = false;
        sim.gsp?.stopPair(pair);
      }
    },
  });
}
