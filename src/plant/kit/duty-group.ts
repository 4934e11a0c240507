import type { Simulation } from '../../core/simulation';

type Pumps = Record<string, unknown> & { readonly sim: Simulation };

/**
 * The accessors of each pair, made once for all ships. A second ship whose record brought functions of its own would be slow
 * at every field of it, and each resume and each practice builds one.
 */
const ACCESSORS = new Map<string, PropertyDescriptor>();

const accessors = (a: string, b: string, pair: string): PropertyDescriptor => ({
  enumerable: true,
  configurable: true,
  get(this: Pumps) {
    return Boolean(this[a] || this[b]);
  },
  set(this: Pumps, wanted: unknown) {
    if (Boolean(wanted) === Boolean(this[a] || this[b])) return;
    const { gsp } = this.sim;
    if (wanted) {
      this[gsp?.dutySide(pair) === 'b' ? b : a] = true;
    } else {
      this[a] = false;
      this[b] = false;
      gsp?.stopPair(pair);
    }
  },
});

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
  if (!Object.hasOwn(record, 'sim')) Object.defineProperty(record, 'sim', { value: sim }); // hidden, as in a plant model
  const flag = ACCESSORS.get(pair) ?? accessors(a, b, pair);
  ACCESSORS.set(pair, flag);
  Object.defineProperty(record, group, flag);
}
