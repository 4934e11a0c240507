/**
 * The plant tells five times a second where things are, and some of them leap: a truck by a turn of its crank, a switch from open to
 * closed. The picture runs after them, so that one sees how they got there.
 */
import { lag } from '../../base/maths';
import { type CutState, cutState } from './cut-state';

type Numbers = { [K in keyof CutState]: CutState[K] extends number ? K : never }[keyof CutState];
/** How fast each runs after the state, and a leap that nobody would believe: there the picture cuts. */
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
const TRIES = 3.5; // s for which somebody tries in vain
const ARRIVED = 0.002;

export interface Follower {
  /** True while anything still runs after the state; with `dt` 0 it stands where the state says. */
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
