import type { Mecs, Timing } from '../../core/engine/mecs';
import { ENGINE } from '../../plant/kit/engine';

export const NCYL = ENGINE.cylinders;

/**
 * Timing of each cylinder at the last refresh. Animations read this copy, since the engine creates a new record at each
 * request.
 */
export const TC: readonly Timing[] = Array.from({ length: NCYL }, () => ({}) as Timing);

export function sampleTiming(mecs: Mecs): void {
  TC.forEach((copy, i) => Object.assign(copy, mecs.timing(i)));
}
