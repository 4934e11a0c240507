/** The three main cooling sea-water pumps under the energy-saving system (ESS). */
import type { Simulation } from '../simulation';

export type SeaWaterMode = 'ESS' | 'MANUAL' | 'BYPASS';

const seaWaterPump = (running: boolean) => ({
  running,
  hz: 0,
  kw: 0,
  tripped: false,
  hours: 0,
  standbyAuto: true,
  opStop: false,
  // The protection against running dry, which the central cooling plant keeps:
  noFlow: false,
  casingTemp: 28, // °C
  _noFlowT: 0, // s
  _lowDpLogged: false,
  _hotLogged: false,
});

export const newSeaWater = () => ({
  mode: 'ESS' as SeaWaterMode,
  master: 0,
  manualHz: 45,
  essFail: false,
  pumps: [seaWaterPump(true), seaWaterPump(false), seaWaterPump(false)],
  pressure: 3.0, // bar
  _invTripped: false, // the injected inverter fault has taken its one machine
});
export type SeaWater = ReturnType<typeof newSeaWater>;

export function ccwStartPump(_sim: Simulation, _i: number): void {}

export function ccwStopPump(_sim: Simulation, _i: number): void {}

export function ccwSetMode(_sim: Simulation, _mode: SeaWaterMode): void {}

export function ccwSetMaster(_sim: Simulation, _i: number): void {}

export function tickSeaWater(_sim: Simulation, _dt: number): void {}
