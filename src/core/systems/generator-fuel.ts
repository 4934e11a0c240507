/** What an operator chooses for the fuel service of the generator engines; the power plant works out the header. */
import type { Simulation } from '../simulation';

export function geSetFuelMode(_sim: Simulation, _mode: string): void {}

export function geSetMgoSource(_sim: Simulation, _sel: string): void {}

export function geToggleMgoPump(_sim: Simulation): void {}

export function geToggleEmcyMgoPump(_sim: Simulation): void {}

/** Pressure at the air motor of the emergency gas-oil pump, in bar. */
export function geDriveAirBar(_sim: Simulation): number {
  return 8;
}

export function geToggleOe405(_sim: Simulation): void {}

export function geToggleOe059(_sim: Simulation): void {}
