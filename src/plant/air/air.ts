/**
 * The compressed-air plant: its record, and its stages in the ship's step. All of it runs about ten times faster than a
 * real one, so that a drill fits a lesson.
 */
import type { Simulation } from '../../core/simulation';
import { tickAirReceivers } from './air-header';
import { mkAirUnit } from './air-unit';
import { tickControlAir } from './control-air';
import { tickMainCompressors } from './main-compressors';
import { newReceiver, receiverOpen } from './receivers';
import { tickAuxAir } from './reservoir-air';
import { tickTopping } from './topping-compressor';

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
  recv: [newReceiver('NO.1'), newReceiver('NO.2')],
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

/** The plant as every scenario starts it. */
export function airReset(sim: Simulation): void {
  Object.assign(sim.air, newAir());
}

export function tickCompressedAir(sim: Simulation, dt: number): void {
  const cooled = coolingRuns(sim);
  const sink = receiverOpen(sim.air);
  const fill = tickMainCompressors(sim, cooled, sink, dt) + tickTopping(sim, cooled, sink, dt);
  tickAirReceivers(sim, fill, dt);
  tickAuxAir(sim, dt);
  tickControlAir(sim, dt);
}

/** The 30 bar machines are cooled by the low-temperature loop, which needs jacket and sea-water pumps. */
const coolingRuns = (sim: Simulation): boolean =>
  (sim.jcw.pump1 || sim.jcw.pump2) && seaWaterRuns(sim) && sim.cool.branchOpen('aircomp');

export function seaWaterRuns({ ccw }: Simulation): boolean {
  for (const pump of ccw.pumps) if (pump.running && !pump.tripped && !pump.noFlow) return true;
  return false;
}
