/** Jacket cooling water of the main engine. */
import type { Simulation } from '../simulation';

export const newJacketWater = () => ({
  pump1: true,
  pump2: false,
  preheater: false,
  pressure: 0, // bar
  dp: 0, // bar across the engine
  inletTemp: 20, // °C
  outletTemp: 20, // °C
  jInlet: true,
  jOutlet: true,
  deaerInlet: true,
  fwgInlet: true,
  fwgOutlet: true,
  preheatInlet: true,
  preheatPump: false,
  expMakeup: true,
  tc3wayAuto: true,
  tc3wayPos: 55, // %
});
export type JacketWater = ReturnType<typeof newJacketWater>;

export function tickJacketWater(_sim: Simulation, _dt: number): void {}
