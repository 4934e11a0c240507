/** Stern tube: a head tank over the aft seal, and forced lubrication of the forward seal. */
import type { Simulation } from '../simulation';

export const newSternTube = () => ({
  headTank: 200, // L
  fwdSealTank: 100, // L
  coolerTemp: 40, // °C
  aftBrgTemp: 40, // °C
  stlo1: false,
  stlo2: false,
  transferPump: false, // derived from the two above
  fwd1: true,
  fwd2: false,
  fwdSealPump: true, // derived from the two above
  fwdSealPress: 2.0, // bar
  fwdBrgTemp: 40, // °C
  drainTank: 22,
  headOutV: true,
  tpDisV: true,
  coolerV: true,
  fwdSealV: true,
});
export type SternTube = ReturnType<typeof newSternTube>;

export function topUpSternTank(_sim: Simulation): void {}

export function sternTogglePump(_sim: Simulation, _group: string, _idx: number): void {}

export function tickSternTube(_sim: Simulation, _dt: number): void {}
