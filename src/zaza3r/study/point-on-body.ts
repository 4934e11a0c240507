import { type Object3D, Vector3 } from 'three';
import type { Vec3 } from '../library/shapes';

/** A point on a moving body, for the name that belongs there. */
export const pointOn =
  (body: Object3D, ...at: Vec3) =>
  (): Vector3 =>
    body.localToWorld(new Vector3(...at));
