/**
 * Smooths the motion. The plant updates its state five times a second, and some values jump: a truck by a turn of its crank, a switch
 * from open to closed. The values that are shown follow gradually.
 */
import { lag } from '../../base/maths';
import { type CutState, cutState } from './cut-state';

type Numbers = { [K in keyof CutState]: CutState[K] extends number ? K : never }[keyof CutState];
/** Time constant with which each value follows, and the size of a jump above which it changes at once. */
const RUNS: readonly (readonly [field: Numbers, seconds: number, cut: number])[] = [
  ['rack', 0.12, 0.15],
  ['turns', 0.12, 7],
  ['crankAng', 0.12, 40],
  ['crankIn', 0.1, 2],
  ['flap', 0.07, 2],
  ['pb1', 0.07, 2],
  ['sel2', 0.05, 2],
  ['es', 0.045, 2],
  ['palett', 0.045, 2],
  ['cabLock', 0.045, 2],
];
const TRIES = 3.5; // s for which a refused attempt is shown
const ARRIVED = 0.002; // difference below which a value is taken over

interface Follower {
  /** Returns true while a value still follows the state. With `dt` 0 all values are taken over at once. */
  (state: CutState, dt: number): boolean;
  readonly shown: CutState;
}

export function follower(): Follower {
  const shown = cutState();
  const follow = (state: CutState, dt: number): boolean => {
    const before = { ...shown };
    Object.assign(shown, state);
    shown.tries = Math.max(0, state.tries - dt / TRIES);
    let runs = shown.tries > 0;
    if (!dt) return runs;
    for (const [field, seconds, cut] of RUNS) {
      const off = Math.abs(state[field] - before[field]);
      if (off < ARRIVED || off > cut) continue;
      shown[field] = lag(before[field], state[field], seconds, dt);
      runs = true;
    }
    return runs;
  };
  return Object.assign(follow, { shown });
}
