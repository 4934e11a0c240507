/** The fourth tank, the two overboard pumps, and whether discharging is allowed. */
import { clamp, lag } from '../../base/maths';
import { FULL_SPEED } from '../kit/engine';
import { hasJustBegun } from '../kit/has-just-begun';
import type { Stp } from './stp';
import { STP_DATA } from './stp-tables';

const INTAKE = 0.5; // %/s of the fourth tank that the plant can treat
const PUMPED = 2; // %/s of the fourth tank

export function runDischargePumps(stp: Stp): void {
  const { faults } = stp.sim;
  const live = stp.mode === 'RUNNING';
  const measured = faults.stpLevelStuck ? 10 : stp.stLevel; // %, as measured by the float
  if (stp.cos3 === 'MANU') stp.dischRun = stp.dischManual;
  else if (measured >= STP_DATA.highStart) stp.dischRun = true;
  else if (measured <= STP_DATA.lowStop) stp.dischRun = false;
  stp.dischRun &&= live;
  // The overload fault only stops No.1, so a changeover to No.2 restores the discharge.
  stp.dischPump[0] = stp.dischRun && stp.cos4 === 0 && !faults.stpDischOverload;
  stp.dischPump[1] = stp.dischRun && stp.cos4 === 1;
  stp.discharging = stp.dischPump[0] || stp.dischPump[1];
}

/** Applies this ship's own rule. MARPOL sets no distance for an approved plant in working order, but many ports do. */
export function judgeDischarge(stp: Stp): void {
  const knots = FULL_SPEED * Math.abs(stp.sim.shipSpd);
  const farAndFast = stp.distanceNm > 3 && knots >= 4;
  stp.overboardLegal = farAndFast && stp.chlorine >= 0.3;
  const willDischarge = stp.mode === 'RUNNING' && (stp.cos3 === 'AUTO' || stp.dischManual);
  // Little chlorine, as for a while after each blackout, has an alarm of its own.
  if (hasJustBegun(stp, 'holdWarned', willDischarge && !farAndFast)) {
    stp.log(
      "Overboard is FORBIDDEN now by this ship's rule, and this plant does not hold its water back — set COS3 to MANU and press PB2 STOP before it discharges",
      'warn',
    );
  }
  if (hasJustBegun(stp, 'marpolWarned', stp.discharging && !stp.overboardLegal, stp.overboardLegal)) {
    stp.log(
      "*** MARPOL Annex IV: sanitary water discharged OVERBOARD against this ship's rule — COS3 should be MANUAL / NO DISCHARGE ***",
      'alarm',
    );
  }
}

/** Moves collected sewage into the fourth tank. While the plant is dead, it drains away without reaching the tank. */
export function fillLastTank(stp: Stp, dt: number): void {
  const fed = Math.min(stp.collected, INTAKE * dt);
  stp.collected -= fed;
  const change = (stp.mode === 'RUNNING' ? fed : 0) - (stp.discharging ? PUMPED * dt : 0);
  stp.stLevel = clamp(stp.stLevel + change, 0, 100);
}

export function watchOverflow(stp: Stp): void {
  if (hasJustBegun(stp, 'stOverflow', stp.mode === 'RUNNING' && stp.stLevel >= 99.5)) {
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

/** Tank levels. Sewage that waits for treatment raises those of the first three tanks. */
export function updateTankLevels(stp: Stp, dt: number): void {
  if (stp.mode === 'RUNNING') {
    const surcharge = Math.min(0.6 * stp.collected, 28) + (stp.stOverflow ? 25 : 0);
    for (let i = 0; i < AT_REST.length; i++) {
      stp.tankLevels[i] = lag(stp.tankLevels[i], clamp(AT_REST[i] + surcharge, 0, 100), 40, dt);
    }
  }
  stp.tankLevels[3] = stp.stLevel;
}
