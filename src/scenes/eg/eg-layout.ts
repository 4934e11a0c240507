/**
 * Layout of the emergency generator room in metres: forward is −x, starboard +z, the deck at 0. All machines face −z, from where
 * the room is seen.
 */
import type { Vec3 } from '../../zaza3r/library/shapes';

export const FLOOR = { x0: -5.6, x1: 5.6, z0: -3, z1: 3 };
export const FACING_VIEWER: Vec3 = [0, 180, 0];

const BED = 0.4; // top of the common bed
export const RADIATOR_AT: Vec3 = [-2.15, BED, 0];
export const ENGINE_AT: Vec3 = [-0.55, BED, 0];
export const ALTERNATOR_AT: Vec3 = [1.3, BED, 0];
/** x of the two silencers, each above its turbocharger. */
export const SILENCERS_X = [ENGINE_AT[0] - 0.45, ENGINE_AT[0] + 0.45] as const;
export const SILENCERS_AT: Vec3 = [ENGINE_AT[0], 2.3, 0];

export const TANK_AT: Vec3 = [-4.2, 1.85, 1.3];
export const STARTER_AT: Vec3 = [-2.9, 0, -1.75];
export const BATTERIES_AT: Vec3 = [2.9, 0, -1.5];
export const CABINET_AT: Vec3 = [4.75, 0, 2.2];

export const BOARD_Z = 2.55;
/** Sections of the switchboard: x of the middle and width of each, from left to right as one faces it. */
export const BOARD_SECTIONS = {
  shore: [3.7, 0.5],
  generator: [2.9, 1.1],
  feeders440: [2.075, 0.55],
  starters: [1.45, 0.7],
  feeders220: [0.775, 0.65],
} as const;
