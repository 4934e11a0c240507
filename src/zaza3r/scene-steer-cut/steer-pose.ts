/** What the parts of the steering flat have in common: each poses itself, and knows where its names point. */
import { type Object3D, Vector3 } from 'three';
import type { Vec3 } from '../library/shapes';
import type { SteerState } from './steer-state';

export interface Posed {
  /** `stroke` is that of the plates as they are drawn: they tilt, they don't jump. True while something moves by itself. */
  pose(state: SteerState, stroke: readonly number[], dt: number): boolean;
  readonly points?: Readonly<Record<string, () => Vector3>>;
}

/** A point on a body that moves. */
export const on =
  (body: Object3D, ...at: Vec3) =>
  (): Vector3 =>
    body.localToWorld(new Vector3(...at));

/** The pumps press, but the rams stand against their cylinders. */
export const AT_STOP = 37.4; // °
export const jammed = ({ rudder, relief }: SteerState): boolean => relief > 0 && Math.abs(rudder) >= AT_STOP;
