/** The ship's two fresh-water tanks. Distillate goes to the emptier one, the ship draws from the fuller one. */
import { clamp } from '../../base/maths';
import { hasJustBegun } from '../kit/has-just-begun';
import type { Fwg } from './fwg';
import { FW_TANK_DATA, FW_TANKS, type FwTankId } from './fwg-tables';

const CAPACITY = Object.fromEntries(FW_TANKS.map(tank => [tank.id, tank.capM3])) as Record<FwTankId, number>; // m³
const BOTH = CAPACITY.P + CAPACITY.S;

/** Contents at the start, m³. */
export const newTanks = (): Record<FwTankId, number> => ({ P: 0.62 * CAPACITY.P, S: 0.58 * CAPACITY.S });

export const fillPct = (fwg: Fwg, id: FwTankId): number => clamp((fwg.fwTank[id] / CAPACITY[id]) * 100, 0, 100);

export const totalM3 = (fwg: Fwg): number => fwg.fwTank.P + fwg.fwTank.S;

export const totalPct = (fwg: Fwg): number => clamp((totalM3(fwg) / BOTH) * 100, 0, 100);

export function fillTanks(fwg: Fwg, dt: number): void {
  const reaches = fwg.distillatePump && !fwg.solenoidDivert && !fwg._sealGone;
  fwg.production = reaches ? fwg.distillateFlow / 1000 : 0;
  const id = fillPct(fwg, 'P') <= fillPct(fwg, 'S') ? 'P' : 'S';
  fwg.fwTank[id] = Math.min(fwg.fwTank[id] + (fwg.production * dt) / 3600, CAPACITY[id]);
}

export function drawFreshWater(fwg: Fwg, dt: number): void {
  const id = fillPct(fwg, 'P') >= fillPct(fwg, 'S') ? 'P' : 'S';
  fwg.fwTank[id] = Math.max(fwg.fwTank[id] - (fwg.fwUse() * dt) / 86400, 0);
}

export function logTankLevels(fwg: Fwg): void {
  const pct = totalPct(fwg);
  if (hasJustBegun(fwg, '_fwLoLogged', pct < FW_TANK_DATA.loPct, pct > FW_TANK_DATA.loPct + 6)) {
    fwg.log(
      `*** SHIP'S FRESH WATER LOW — ${totalM3(fwg).toFixed(0)} m³ in the two tanks (${pct.toFixed(0)} %), about ${fwg.fwDaysRemaining().toFixed(1)} days at the present draw. Run the fresh water generator, or arrange a shore supply. ***`,
      'alarm',
    );
  }
  if (hasJustBegun(fwg, '_fwHiLogged', pct > FW_TANK_DATA.hiPct, pct < FW_TANK_DATA.hiPct - 3)) {
    fwg.log(
      `F.W. tanks FULL (${pct.toFixed(0)} %) — stop the fresh water generator or shift the fill, the tanks have no overflow alarm and the next thing that happens is water at the air pipe on deck`,
      'warn',
    );
  }
}
