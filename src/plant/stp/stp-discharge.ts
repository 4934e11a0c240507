import { clamp, lag } from '../../base/maths';
import { begins } from '../kit/begins';
import { FULL_SPEED } from '../kit/engine';
import type { Stp } from './stp';
import { STP_DATA } from './stp-tables';

/** The fourth tank, the two pumps overboard, and whether the law allows what they do. */

const INTAKE = 0.5; // % a second that the plant works through
const PUMPED = 2; // % a second

export function discharge(stp: Stp): void {
  const { faults } = stp.sim;
  const live = stp.mode === 'RUNNING';
  const seen = faults.stpLevelStuck ? 10 : stp.stLevel; // %, what the float tells the controller
  if (stp.cos3 === 'MANU') stp.dischRun = stp.dischManual;
  else if (seen >= STP_DATA.highStart) stp.dischRun = true;
  else if (seen <= STP_DATA.lowStop) stp.dischRun = false;
  stp.dischRun &&= live;
  // The overload relay sits on the starter of No.1, so a changeover to No.2 brings the discharge back.
  stp.dischPump[0] = stp.dischRun && stp.cos4 === 0 && !faults.stpDischOverload;
  stp.dischPump[1] = stp.dischRun && stp.cos4 === 1;
  stp.discharging = stp.dischPump[0] || stp.dischPump[1];
}

/** This ship's own rule: the convention sets no distance for an approved plant in good order, but many ports do. */
export function judgeDischarge(stp: Stp): void {
  const knots = FULL_SPEED * Math.abs(stp.sim.shipSpd);
  stp.overboardLegal = stp.distanceNm > 3 && stp.chlorine >= 0.3 && knots >= 4;
  if (begins(stp, 'marpolWarned', stp.discharging && !stp.overboardLegal, stp.overboardLegal)) {
    stp.log(
      "*** MARPOL Annex IV: sanitary water discharged OVERBOARD against this ship's rule — COS3 should be MANUAL / NO DISCHARGE ***",
      'alarm',
    );
  }
}

/** What was collected drains away even while the plant is dead, but then never reaches the tank. */
export function fillLastTank(stp: Stp, dt: number): void {
  const fed = Math.min(stp.collected, INTAKE * dt);
  stp.collected -= fed;
  const change = (stp.mode === 'RUNNING' ? fed : 0) - (stp.discharging ? PUMPED * dt : 0);
  stp.stLevel = clamp(stp.stLevel + change, 0, 100);
}

export function backUp(stp: Stp): void {
  if (begins(stp, 'stOverflow', stp.mode === 'RUNNING' && stp.stLevel >= 99.5)) {
    stp.log(
      '*** SEWAGE PLANT BACKED UP — sterilization (4th) tank full. The treatment stages are flooded, retention time is lost and the effluent is no longer treated. Discharge it (COS3) or stop the collection side. ***',
      'alarm',
    );
  }
  if (stp.stOverflow) stp.collected = Math.min(stp.collected, 20);
}

export function countDischargeRun(stp: Stp, dt: number): void {
  stp.dischRunTimer = stp.discharging ? stp.dischRunTimer + dt : 0;
  stp.lla = stp.dischRunTimer > STP_DATA.llaPreset;
}

const AT_REST = [70, 60, 65] as const; // % of the first three tanks

/** Sewage on its way stands higher in the first three tanks. */
export function levelTanks(stp: Stp, dt: number): void {
  if (stp.mode === 'RUNNING') {
    const surcharge = Math.min(0.6 * stp.collected, 28) + (stp.stOverflow ? 25 : 0);
    for (let i = 0; i < AT_REST.length; i++) {
      stp.tankLevels[i] = lag(stp.tankLevels[i], clamp(AT_REST[i] + surcharge, 0, 100), 40, dt);
    }
  }
  stp.tankLevels[3] = stp.stLevel;
}
