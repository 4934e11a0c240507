/** The waste-oil settling tank: heated by steam, emptied by the burner, refilled from the sludge tank. */
import { clamp, lag } from '../../base/maths';
import { steamAvailable } from '../boiler/boiler-header';
import type { Inc } from './inc';
import { INC_DATA } from './inc-tables';

const CONFIRM = 5; // s for which level or temperature must be low before the plant trips
const SLUDGE_TANK = 22.2; // m³
const BURNT = ((INC_DATA.woKgH / INC_DATA.woRho / 1000 / INC_DATA.woTankCap) * 100) / 3600; // % of the tank per second at full feed rate

/** Whether the heating coil gets steam, which comes through the boiler's tank-heating branch. */
export const coilGetsSteam = ({ sim }: Inc): boolean =>
  steamAvailable(sim.boiler) && sim.boiler.brTankHeat && !sim.faults.incWoSteamLoss;

export function heatWasteOil(inc: Inc, dt: number): void {
  const { faults, misc } = inc.sim;
  const steam = coilGetsSteam(inc);
  const thermostat = faults.incWoTankHot ? INC_DATA.woTankHiTemp + 12 : INC_DATA.woTankWorkTemp;
  inc.woTankTemp = lag(inc.woTankTemp, steam ? thermostat : misc.ambientTemp, steam ? 240 : 900, dt);
}

export function useWasteOil(inc: Inc, dt: number): void {
  const burnt = inc.woBurner ? (BURNT * inc.feedRate) / 100 : 0;
  const lost = inc.sim.faults.incWoSupplyFail ? 0.25 : 0;
  inc.woTankLevel = clamp(inc.woTankLevel - (burnt + lost) * dt, 0, 100);
}

/** Whether sludge is being transferred from the sludge tank. */
export const isRefillingOilTank = ({ woTankFilling, sim: { bilge } }: Inc): boolean =>
  woTankFilling && bilge.mode === 'MONITORED' && bilge.sludgeLevel > 2;

export function refillWasteOilTank(inc: Inc, dt: number): void {
  if (inc.woTankLevel < INC_DATA.woFillOn) inc.woTankFilling = true;
  else if (inc.woTankLevel >= INC_DATA.woFillOff) inc.woTankFilling = false;
  if (!isRefillingOilTank(inc)) return;
  const moved = INC_DATA.woFillPctS * dt;
  inc.woTankLevel = clamp(inc.woTankLevel + moved, 0, 100);
  inc.sim.bilge.takeSludge((moved * INC_DATA.woTankCap) / SLUDGE_TANK);
}

/** The reason why the tank trips the plant, or null. Too high a temperature trips it in every mode, without delay. */
export function wasteOilTripReason(inc: Inc, dt: number): string | null {
  const { woTankHiTemp, woTankLoLevel, woTankLoTemp } = INC_DATA;
  const burnsOil = inc.underWay() && inc.mode === 'MD1';
  inc._woLoT = burnsOil && inc.woTankLevel <= woTankLoLevel ? inc._woLoT + dt : 0;
  inc._woColdT = burnsOil && inc.woTankTemp < woTankLoTemp ? inc._woColdT + dt : 0;
  if (inc._woLoT > CONFIRM) {
    return `W.O tank level LOW (${inc.woTankLevel.toFixed(0)} % — 5K5/5K8, ${CONFIRM} s) — waste-oil fuel cut`;
  }
  if (inc._woColdT > CONFIRM) {
    return `W.O tank temperature LOW ${inc.woTankTemp.toFixed(0)} °C < ${woTankLoTemp} °C (KP-79, 6K2/6K4) — the tank steam heating has gone; waste-oil fuel cut`;
  }
  if (inc.underWay() && inc.woTankTemp > woTankHiTemp) {
    return `W.O tank temperature HIGH ${inc.woTankTemp.toFixed(0)} °C > ${woTankHiTemp} °C (KP-81, 5K10/5K12)`;
  }
  return null;
}
