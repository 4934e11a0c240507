/** Starts and ends gently: quadratic, from 0 to 1. */
export const ease = (t: number): number => (t < 0.5 ? 2 * t ** 2 : 1 - (2 - 2 * t) ** 2 / 2);
