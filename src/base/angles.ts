/** Compass angles in degrees: north 0, clockwise. */

/** A course or bearing, from 0° to just below 360°. */
export const compass = (angle: number): number => ((angle % 360) + 360) % 360;

/** The way from one heading to another, from -180° (to port) to just below 180° (to starboard). */
export const turnTo = (from: number, to: number): number => compass(to - from + 180) - 180;
