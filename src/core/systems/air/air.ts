/** The compressed-air plant: its record, and its stages in the ship's step. */
import type { Simulation } from '../../simulation';
import { mkAirUnit } from './air-unit';

const receiver = (name: string) => ({ name, size: 16, p: 30, iso: true, drain: false, safetyLift: false }); // m³, bar

export const newAir = () => ({
  startAirPressure: 30, // bar
  controlAir: 7.0, // bar
  safetyAir: 7.0, // bar
  compressorAuto: true,
  leadIdx: 0,
  cutOut: 30.0, // bar
  dutyCutIn: 26.0, // bar
  topCutIn: 28.0, // bar
  topCutOut: 30.0, // bar
  units: [mkAirUnit(), mkAirUnit(), mkAirUnit()],
  compressor1: false,
  compressor2: false,
  compressor3: false,
  topping: mkAirUnit(),
  recv: [receiver('NO.1'), receiver('NO.2')],
  crossV: true,
  red308: true,
  red307: true,
  ctrlComp: mkAirUnit(),
  ctrlRecP: 8.0, // bar
  svcComp: mkAirUnit(),
  svcRecP: 8.0, // bar
  emcyComp: mkAirUnit(),
  emcyRecP: 30.0, // bar
  emcyXover: false,
  hdrVol: 1.5, // m³
  emcyXoverFlow: 0, // bar·m³/s
  ctrl: {
    activeTower: 'A' as 'A' | 'B',
    filter: 'A' as 'A' | 'B',
    dryerDp: 0.15, // bar
    dewPoint: -40, // °C
    clogTower: null as 'A' | 'B' | null,
    healthy: true,
  },
  ctrlAirHealthy: true,
  _safetyLogged: false,
});
export type Air = ReturnType<typeof newAir>;

export function airReset(sim: Simulation): void {
  Object.assign(sim.air, newAir());
}

export function tickCompressedAir(_sim: Simulation, _dt: number): void {}
