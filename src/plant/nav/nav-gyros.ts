import type { Nav } from './nav';

/** An angle between two headings, from -180° to just below 180°. */
export const wrap = (angle: number): number => ((((angle + 540) % 360) + 360) % 360) - 180;

/** The smaller angle between the two gyros; not a number while No.1 has failed. */
export const gyroDeviation = ({ gyro }: Nav): number => Math.abs(wrap(gyro.g1.hdg - gyro.g2.hdg));
