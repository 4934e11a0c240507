/** What the parts of the steering flat have in common: each poses itself, and knows where its names point. */
import type { Vector3 } from 'three';
import type { SteerState } from './steer-state';

export { on } from '../../zaza3r/study/on-body';

export interface Posed {
  /** `stroke` is that of the plates as they are drawn: they tilt, they don't jump. True while something moves by itself. */
  pose(state: SteerState, stroke: readonly number[], dt: number): boolean;
  readonly points?: Readonly<Record<string, () => Vector3>>;
}

/** The pumps press, but the rams stand against their cylinders. */
export const AT_STOP = 37.4; // °
export const jammed = ({ rudder, relief }: SteerState): boolean => relief > 0 && Math.abs(rudder) >= AT_STOP;
