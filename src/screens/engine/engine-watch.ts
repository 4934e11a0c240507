import type { Mecs, Timing } from '../../core/engine/mecs';
import { ENGINE } from '../../plant/kit/engine';

export const NCYL = ENGINE.cylinders;

/**
 * What each cylinder did at the last refresh, which comes before any picture. Drawings in motion read this copy, since the
 * engine makes a new record each time.
 */
export const TC: readonly Timing[] = Array.from({ length: NCYL }, () => ({}) as Timing);

export function sampleTiming(mecs: Mecs): void {
  TC.forEach((copy, i) => Object.assign(copy, mecs.timing(i)));
}

/** What is looked at on the engine screen. It lasts as long as the page. */
export interface Watch {
  /** The chosen cylinder, from 0. */
  unit: number;
  view: 'elev' | 'sect';
  metric: 'exh' | 'dev';
  /** Degrees of the crankshaft after cylinder 1's top dead centre, from 0 to below 360. */
  crank: number;
}
