/** Main lubricating oil: two pumps lift oil from the sump through cooler and filter to the engine. */
import type { Simulation } from '../simulation';

export const newLubOil = () => ({
  pump1: true,
  pump2: false,
  pressure: 0, // bar at the engine
  tcPressure: 0, // bar at the turbochargers
  inletTemp: 32, // °C
  outletTemp: 32, // °C
  thrustSegTemp: 32, // °C
  filterDp: 0.2, // bar
  filterMode: 'AUTO' as 'AUTO' | 'BYPASS',
  autoDp: 0.2, // bar
  bypassDp: 0.2, // bar
  autoFouling: 0, // 0 clean, 100 blocked
  valves: { lm003: true, lm004: true, lm006: true, lm007: true, lm009: true, lm010: false, lm101: true, lm102: false },
  loTemp3way: 55, // % of the flow through the cooler
  sumpLevel: 100, // %
  _pumpLost: false, // the injected pump fault has taken its one machine
  _sumpEmptyLogged: false,
});
export type LubOil = ReturnType<typeof newLubOil>;

/** Changes over between the automatic and the by-pass filter. */
export function swapLoFilter(_sim: Simulation): void {}

export function cleanAutoFilter(_sim: Simulation): void {}

export function tickLubOil(_sim: Simulation, _dt: number): void {}
