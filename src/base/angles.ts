/** Angles in degrees; those of the compass count from north, clockwise. */

/** Within one turn, from 0° to just below 360°. */
export const folded = (angle: number): number => ((angle % 360) + 360) % 360;

/** The way from one heading to another, from -180° (to port) to just below 180° (to starboard). */
export const turnTo = (from: number, to: number): number => folded(to - from + 180) - 180;
