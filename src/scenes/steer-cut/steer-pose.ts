/** A group of bodies in the steering flat: it poses itself and knows the points at which its labels are placed. */
import type { Vector3 } from 'three';
import type { SteerState } from './steer-state';

export interface PosedGroup {
  /**
   * `stroke` is the stroke as drawn, which follows that of the state gradually. True while something moves by itself.
   */
  pose(state: SteerState, stroke: readonly number[], dt: number): boolean;
  readonly points?: Readonly<Record<string, () => Vector3>>;
}

/** Rudder angle from which on the rams are at their mechanical stops. */
const AT_STOP = 37.4; // °
/** True while a safety valve is lifted because the rams stand at their stops. */
export const pressesOnStops = ({ rudder, relief }: SteerState): boolean => relief > 0 && Math.abs(rudder) >= AT_STOP;
