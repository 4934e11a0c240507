/** Cooling and cleaning of the exhaust in the tower, and the monitors at the funnel and at the wash-water outlet. */
import { clamp, lag } from '../../base/maths';
import type { Simulation } from '../../core/simulation';
import { steamAvailable } from '../boiler/boiler-header';
import type { Scrubber } from './scrubber';
import { exhaustTaken, scrubbedLoad } from './scrubber-engines';
import { SCR_DATA } from './scrubber-tables';

const RATIO_PER_SULPHUR = 43.4; // SO2 ppm per CO2 %, for each per cent of sulphur in the fuel
const DESIGN_LG = SCR_DATA.designFlow / SCR_DATA.maxExh; // m³/h of water for each kg/s of gas
/** Acid that the water takes up at the design point: fuel of 3.5 % sulphur cleaned to the strictest limit. */
const DESIGN_ACID = ((RATIO_PER_SULPHUR * 3.5 - SCR_DATA.ratioSECA) * SCR_DATA.maxExh) / SCR_DATA.designFlow;

/** Whether exhaust flows through the tower. */
export const gasFlows = ({ exhFlow }: Scrubber): boolean => exhFlow > 1;

/** Temperature of the exhaust before the scrubber, °C, by the load of the scrubbed engines. */
export const exhaustTempAt = (load: number): number => 180 + 200 * load;

/** Whether steam flows into the demister: its valve is open and the boiler gives steam. */
export const demisterGetsSteam = ({ sv08, sim }: Scrubber): boolean => sv08 && steamAvailable(sim.boiler);

export function updateGas(scrubber: Scrubber, dt: number): void {
  const { sim } = scrubber;
  const taken = exhaustTaken(scrubber);
  scrubber.exhFlow = lag(scrubber.exhFlow, taken, 8, dt);
  scrubber.quenchT1 = lag(scrubber.quenchT1, taken > 0 ? exhaustTempAt(scrubbedLoad(scrubber)) : 25, 20, dt);
  const wet = scrubber.swFlow > 400 || taken === 0; // gas left after the dampers have closed still meets wet packing
  const share = clamp(scrubber.exhFlow / SCR_DATA.maxExh, 0, 1);
  const quenched = wet ? 58 + 10 * share : 0.93 * scrubber.quenchT1;
  scrubber.quenchT2 = lag(scrubber.quenchT2, gasFlows(scrubber) ? quenched : 25, 12, dt);
  const washed = wet ? 32 + 14 * share : 0.96 * scrubber.quenchT2;
  scrubber.exhOutT = lag(scrubber.exhOutT, gasFlows(scrubber) ? washed : 25, 14, dt);

  const soot = sim.faults.scrDemisterFoul ? dt / 45 : -dt / 25;
  scrubber._foul = clamp(scrubber._foul + soot, 0, 1);
  if (demisterGetsSteam(scrubber) || scrubber.sv07) scrubber._foul = Math.max(0, scrubber._foul - dt / 12);
  const pressure = 60 + (140 * scrubber.exhFlow) / SCR_DATA.maxExh + 300 * scrubber._foul;
  scrubber.quenchP = lag(scrubber.quenchP, gasFlows(scrubber) ? pressure : 0, 8, dt);
}

export const rawSo2Ratio = ({ fuelS }: Pick<Scrubber, 'fuelS'>): number => RATIO_PER_SULPHUR * fuelS;

/** Share of the SO2 that stays in the gas. `water` is the water per kilogram of gas, 1 at the design point. */
export const so2ShareLeft = (water: number): number => Math.exp(-3.56 * clamp(water, 0, 2.5));

/** SO2/CO2 ratio after the tower: the more water for each kilogram of gas, the lower it is. */
export function cleanedSo2Ratio(scrubber: Scrubber): number {
  if (!gasFlows(scrubber)) return 0;
  return rawSo2Ratio(scrubber) * so2ShareLeft(scrubber.swFlow / scrubber.exhFlow / DESIGN_LG);
}

/** True if the main engine's fuel is gas oil or low in sulphur: it needs no scrubber in an emission control area. */
export const usesLowSulphurFuel = ({ fo }: Simulation): boolean => fo.mode === 'MDO' || fo.hfoGrade === 'LSHFO';

/** Sulphur in the main engine's fuel, %. */
function sulphurBurned(sim: Simulation): number {
  if (usesLowSulphurFuel(sim)) return 0.08;
  return sim.faults.scrFuelS ? 4.0 : 2.7;
}

/** The analyser sits at the funnel: with the scrubber bypassed it reads the main engine's raw exhaust. */
export const bypassedSo2Ratio = (scrubber: Scrubber): number =>
  scrubber.sim.state === 'RUNNING' && scrubber.sim.fo.mode === 'HFO' ? rawSo2Ratio(scrubber) : 0;

export function readEmissions(scrubber: Scrubber, dt: number): void {
  const { sim } = scrubber;
  scrubber.fuelS = lag(scrubber.fuelS, sulphurBurned(sim), sim.faults.scrFuelS ? 90 : 120, dt);
  const cleaned = gasFlows(scrubber) && scrubber.mode === 'RUNNING';
  scrubber.ratio = lag(scrubber.ratio, cleaned ? cleanedSo2Ratio(scrubber) : bypassedSo2Ratio(scrubber), 15, dt);
}

const washes = (scrubber: Scrubber): boolean => gasFlows(scrubber) && scrubber.swFlow > 200;

/** pH of the wash water: the more SO2 it has absorbed, the lower. */
export function washWaterPh(scrubber: Scrubber): number {
  if (!washes(scrubber)) return scrubber.phIn;
  const absorbed = ((rawSo2Ratio(scrubber) - cleanedSo2Ratio(scrubber)) * scrubber.exhFlow) / scrubber.swFlow;
  return 8.1 - 4.9 * (absorbed / DESIGN_ACID) ** 0.7;
}

export function readWashWater(scrubber: Scrubber, dt: number): void {
  const { sim, exhFlow } = scrubber;
  const gas = gasFlows(scrubber);
  scrubber.phOut = lag(scrubber.phOut, clamp(sim.faults.scrPhSensor ? 2.1 : washWaterPh(scrubber), 1.8, 8.4), 18, dt);

  const load = gas ? scrubbedLoad(scrubber) : 0;
  const carried = sim.faults.scrTurbidity ? 1 : 0;
  scrubber.turbDiff = lag(scrubber.turbDiff, gas ? 4 + 11 * load + 24 * carried : 0, 25, dt);
  scrubber.pahDiff = lag(scrubber.pahDiff, gas ? 9 + 22 * load + 30 * carried : 0, 25, dt);

  // Scrubber and central coolers share sea chests and strainer. If these pass less water, it gets warmer.
  const extraTemp = 6 * Math.max(0, 1 - sim.cool.swFlowFrac);
  const heated = washes(scrubber) ? (9 * exhFlow) / SCR_DATA.maxExh : 0;
  scrubber.wwTemp = lag(scrubber.wwTemp, scrubber.swTemp + extraTemp + heated, 30, dt);
}
