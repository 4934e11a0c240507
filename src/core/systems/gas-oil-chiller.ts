/** Gas-oil chiller: cools the distillate while the engine burns gas oil. */
import type { Simulation } from '../simulation';

const chillerCompressor = () => ({
  running: false,
  hp: 0, // bar
  lp: 0, // bar
  op: 0, // bar of oil
  tripped: false,
  hpTripped: false,
  hours: 0,
});

export const newGasOilChiller = () => ({
  duty: 0,
  compressors: [chillerCompressor(), chillerCompressor()],
  brineDuty: 0,
  brinePumps: [{ running: false }, { running: false }],
  brineTemp: 29, // °C
  _oilFailT: 0, // s
});
export type GasOilChiller = ReturnType<typeof newGasOilChiller>;

export function mgoStartCompressor(_sim: Simulation, _i: number): void {}

export function mgoStopCompressor(_sim: Simulation, _i: number): void {}

export function mgoResetHp(_sim: Simulation, _i: number): void {}

export function mgoStartBrinePump(_sim: Simulation, _i: number): void {}

export function mgoStopBrinePump(_sim: Simulation, _i: number): void {}

export function tickGasOilChiller(_sim: Simulation, _dt: number): void {}
