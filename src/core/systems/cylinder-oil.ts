/** Cylinder oil: the lubricators empty a service tank, which is filled again from the storage tanks. */
import type { Simulation } from '../simulation';

export const newCylinderOil = () => ({
  temp: 40, // °C
  flow: 0,
  level: 2.9, // m³ in the service tank
  heater: true,
  storLevel: 78, // % of the storage tanks
  filling: false,
  outletV: true,
  transferV: true,
});
export type CylinderOil = ReturnType<typeof newCylinderOil>;

export type TransferEnd = 'operator' | 'full' | 'empty' | 'valve' | 'pump';

/** The key REFILL FROM STORAGE: starts a transfer, or stops the one that runs. */
export function refillCylOil(_sim: Simulation): void {}

export function stopCylOilTransfer(_sim: Simulation, _why: TransferEnd): void {}

/** What the lubricators use and the transfer brings. */
export function tickCylinderOil(_sim: Simulation, _dt: number): void {}

/** Late in the step, with the other slow readings. */
export function tickCylinderOilTemp(_sim: Simulation, _dt: number): void {}
