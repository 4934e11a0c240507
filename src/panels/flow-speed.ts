/** A speed in steps of 0.02, so that a plant at rest asks no face for a new picture. */
export const speed = (v: number): number => Math.round(v * 50) / 50;

/** The speed of what either runs or rests. */
export const one = (on: unknown): 0 | 1 => (on ? 1 : 0);
