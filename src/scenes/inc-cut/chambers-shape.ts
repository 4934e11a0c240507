/**
 * The section through the incinerator: one side runs through the axes of its burners, the other through that of its sluice.
 * Bearings are counted like camera angles: 0 is +z, 90 is +x.
 */
import { clamp } from '../../base/maths';
import { type Cut, sectorCut } from '../../zaza3r/library/section-cuts';
import type { Vec3 } from '../../zaza3r/library/shapes';
import { PRIMARY_CHAMBER, SLUICE_Y } from '../inc/incinerator-shape';
import { channelFloorY, SLUICE_CHANNEL } from '../inc/sluice.parts';

export const FLOOR_Y = -0.4;
export const CUT_BEARINGS = { sluice: -23, burners: 90, ashDoor: 113 } as const;
export const CUT = sectorCut(CUT_BEARINGS.sluice, CUT_BEARINGS.burners);

/** Wall that is removed behind a cut, to show what passes through it: depth in metres, and between which heights. */
interface Notch {
  readonly deep: number;
  readonly heights: readonly (readonly [low: number, high: number])[];
}
/** Lower and upper end of the brick blocks around the burners; `BURNER_BLOCK_DEPTH` is how far they reach behind the cut. */
export const BURNER_BLOCKS_Y = { oil: [1.69, 2.53], primary: [1.04, 1.69], secondary: [3.42, 4.02] } as const;
export const BURNER_BLOCK_DEPTH = 0.41;
export const SLUICE_PORT_Z = PRIMARY_CHAMBER.bore - PRIMARY_CHAMBER.skin - 0.05; // z at which the port of the sluice opens into the chamber
export const SLUICE_PORT = {
  low: SLUICE_Y + channelFloorY(SLUICE_PORT_Z) - 0.03,
  high: SLUICE_Y + SLUICE_CHANNEL.high + 0.03,
  deep: SLUICE_CHANNEL.half + 0.03,
} as const;
const NOTCHES: readonly [sluice: Notch, burners: Notch] = [
  { deep: SLUICE_PORT.deep, heights: [[SLUICE_PORT.low, SLUICE_PORT.high]] },
  { deep: BURNER_BLOCK_DEPTH, heights: Object.values(BURNER_BLOCKS_Y) },
];

/** The cut through the wall at height `y`. */
export const wallCut = (y: number): Cut =>
  CUT.map(([dx, dy, dz], i) => {
    const { deep, heights } = NOTCHES[i];
    return [dx, dy, dz, heights.some(([low, high]) => y > low && y < high) ? -deep : 0] as const;
  });
/** Heights at which the depth of the cut changes. */
export const CUT_STEPS_Y = NOTCHES.flatMap(({ heights }) => heights.flat()).sort((a, b) => a - b);

/** Height at which the brick of the head ends and the duct begins. */
export const HEAD_TOP_Y = 4.84;
/** The flue-gas duct, which leads upwards from the chambers and then along +x. */
export const FLUE_DUCT = { r: 0.34, y: 5.76, bend: 0.45, to: 2.1, damper: 1.45, probe: 0.85 } as const;

// ---- the ladder of temperatures

/** Bearing that the boards face: that of the opening view. */
export const BOARDS_BEARING = 42;
export const LADDER = { at: [3.75, 0, -2.9] as Vec3, low: 0.55, high: 4.55, full: 1100 } as const;
/** Height of a temperature on the ladder, at most that of its top. */
export const ladY = (celsius: number): number =>
  LADDER.low + clamp(celsius / LADDER.full, 0, 1) * (LADDER.high - LADDER.low);
