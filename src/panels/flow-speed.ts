/** Rounds a speed to steps of 0.02, so that small changes cause no redraw. */
export const roundedSpeed = (v: number): number => Math.round(v * 50) / 50;

/** Speed of something that either moves or is at rest. */
export const flowIf = (on: unknown): 0 | 1 => (on ? 1 : 0);
