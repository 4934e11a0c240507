/** The camera lens of studies, and a conversion for poses that were found with another one. */
import type { CameraPose } from '../orbit-controls';

export const FIELD_OF_VIEW = 28; // degrees from lower to upper edge: a long lens, as for photographs of machines
const COMMON = 52; // degrees; the lens of most rooms, with which views are usually found

const halfOf = (field: number): number => Math.tan((field * Math.PI) / 360);

/** Converts poses found with a lens of `field` degrees, so that the same picture is seen from farther away. */
export const fromLens =
  (field: number) =>
  <P extends CameraPose>(pose: P): P =>
    pose.r === undefined ? pose : { ...pose, r: (pose.r * halfOf(field)) / halfOf(FIELD_OF_VIEW) };

/** The view of a phase. */
export const phaseView = (
  target: CameraPose['target'],
  theta: number,
  phi: number,
  r: number,
  field = COMMON,
): CameraPose => fromLens(field)({ target, theta, phi, r });

/** The view of a part. It needs no target, because the camera looks at the part itself. */
export const partView = (theta: number, phi: number, r: number, field = COMMON) => ({
  theta,
  phi,
  dist: (r * halfOf(field)) / halfOf(FIELD_OF_VIEW),
});
