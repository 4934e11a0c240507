/** From where a part can be seen: a camera that would look at a vessel's back turns until nothing stands in its way. */
import { type Box3, Ray, Vector3 } from 'three';
import { PHI } from '../orbit-controls';

export interface Angles {
  readonly theta: number;
  readonly phi: number;
}

const TURNS = [0, 0.4, -0.4, 0.8, -0.8, 1.3, -1.3, 1.9, -1.9, 2.5, -2.5, Math.PI];
const HEIGHTS = [1, 0.75, 0.5, 0.3]; // of the angle from above that one looks from

/** The angles nearest to the given ones from which the point is in sight; the given ones if there are none. */
export function clearView(at: Vector3, distance: number, from: Angles, bodies: readonly Box3[]): Angles {
  const inTheWay = bodies.filter(box => !box.containsPoint(at)); // what a part is mounted on does not hide it
  const hit = new Vector3();
  const sees = ({ theta, phi }: Angles): boolean => {
    const eye = new Vector3().setFromSphericalCoords(distance, phi, theta);
    const ray = new Ray(at, eye.normalize());
    return inTheWay.every(box => {
      const met = ray.intersectBox(box, hit);
      return !met || met.distanceTo(at) > distance;
    });
  };
  for (const height of HEIGHTS) {
    for (const turn of TURNS) {
      const angles = { theta: from.theta + turn, phi: Math.max(PHI.min, from.phi * height) };
      if (sees(angles)) return angles;
    }
  }
  return from;
}
