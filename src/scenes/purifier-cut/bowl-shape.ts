/**
 * Dimensions of the bowl, drawn about five times its real size. r is the distance from the axis, y the height. Discs,
 * top disc and hood are cones of the same slope, so each is defined by its height at the bowl wall.
 */

import { sectorCut } from '../../zaza3r/library/section-cuts';
import type { Vec3 } from '../../zaza3r/library/shapes';
import { roundVessel } from '../../zaza3r/study/liquid';

export const BOWL_SHAPE = {
  wall: 1.38, // inner radius of the hood, where the sludge gathers
  iface: 1.14, // radius at which oil and water meet: between the discs and the edge of the top disc
  lost: 1.31, // the same with a gravity ring that is too wide: outside the top disc
  discs: { count: 34, inner: 0.52, outer: 1.06, low: 0.05, high: 1.06 },
  topDisc: 1.24,
  ring: { bore: 0.6, wide: 0.67 },
  drop: 0.2, // travel of the sliding bottom
  floor: -2.1,
} as const;

const SLOPE = 1.184;
/** Height of a cone at radius `r`, from its height at the bowl wall. */
export const coneHeight = (atWall: number, r: number): number => atWall + (BOWL_SHAPE.wall - r) * SLOPE;

/** The sector that is cut away reaches so many degrees to either side of the front. */
const OPEN = 52;
/** Metal is cut a layer further out than the liquids, so that it covers them. */
export const METAL_CUT = sectorCut(-OPEN, OPEN, 1);

export const VESSEL = roundVessel(-OPEN, OPEN);
/** A point on the right (1) or left (-1) cut face, `out` in front of it. */
export const pointOnCut = (r: number, y: number, side: 1 | -1 = 1, out = 0.02): Vec3 =>
  VESSEL.at(r, y, side === 1 ? 0 : 1, out);
