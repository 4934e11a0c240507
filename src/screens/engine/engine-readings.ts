import type { Simulation } from '../../core/simulation';

/** Mean of one reading over several cylinders or turbochargers, 0 if there are none. */
export const mean = <T>(list: readonly T[], value: (one: T) => number): number =>
  list.length ? list.reduce((sum, one) => sum + value(one), 0) / list.length : 0;

/** Exhaust temperatures before and after the turbines, °C: the mean of both turbochargers. */
export const turbineInletTemp = ({ tc }: Simulation): number => mean(tc, ({ exhInTemp }) => exhInTemp);
export const turbineOutletTemp = ({ tc }: Simulation): number => mean(tc, ({ exhOutTemp }) => exhOutTemp);
