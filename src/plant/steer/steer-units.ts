/** The four pump units: their supply, their starters and their run-up. */
import { emergencyBoardFed, generatorTakesEmergencyBoard } from '../eg/emergency-switchboard';
import type { Steer } from './steer';
import type { PowerUnit } from './steer-state';
import { STG_DATA } from './steer-tables';

const [LOCKING, OVERLOADING, ONE_PHASE] = [0, 1, 2]; // indices of the units with the injected faults

const listUnits = (units: readonly PowerUnit[]): string =>
  units.map(({ no }) => `No.${no} (${STG_DATA.src[no - 1]})`).join(', ');

/** Motors stop when their board goes dead, and restart by themselves when it is live again. */
export function followPowerSupply(steer: Steer): void {
  let lost = false;
  let back: PowerUnit[] | undefined;
  for (let i = 0; i < steer.units.length; i++) {
    const unit = steer.units[i];
    const powered = steer.unitPowered(i);
    if (unit.run && !powered) {
      Object.assign(unit, { run: false, ready: false, readyT: 0, noVolt: true, wasRunning: true });
      lost = true;
    } else if (powered && unit.wasRunning && !unit.run && !unit.tripped) {
      Object.assign(unit, { run: true, wasRunning: false, noVolt: false, readyT: 0, readyNeed: STG_DATA.unloadReadyS });
      (back ??= []).push(unit);
    }
  }
  if (lost) reportLoss(steer);
  if (back) {
    steer.log(
      `Power restored — steering pump AUTO-RESTART on the no-load unloading-start circuit: ${listUnits(back)}; signal inhibited ~5-7 s during run-up`,
    );
  }
  if (steer.unitPowered(0)) steer._blkLogged = false;
}

/** Logs each loss of the main board once, however many motors it stops. */
function reportLoss(steer: Steer): void {
  if (steer._blkLogged) return;
  steer._blkLogged = true;
  const { plant } = steer.sim;
  const remedy = emergencyBoardFed(plant)
    ? 'The No.3/No.4 pair is on the EMERGENCY switchboard and can be started.'
    : generatorTakesEmergencyBoard(plant)
      ? 'Rudder frozen until the emergency generator has the EMERGENCY switchboard: then start the No.3/No.4 pair.'
      : 'Rudder frozen.';
  steer.log(
    `LOSS OF 440 V SUPPLY — steering pump motors dropped off the dead bus: ${listUnits(steer.units.filter(unit => unit.noVolt))}. ${remedy}`,
    'alarm',
  );
}

export function tripMotors(steer: Steer): void {
  const { faults } = steer.sim;
  if (faults.stgMotorTrip) trip(steer, OVERLOADING, 'OVERLOAD');
  if (faults.stgPhaseFail) trip(steer, ONE_PHASE, 'PHASE FAILURE');
}

function trip(steer: Steer, i: number, cause: string): void {
  const unit = steer.units[i];
  if (!unit.run || unit.tripped) return;
  Object.assign(unit, { run: false, ready: false, tripped: true, overload: true });
  steer.log(`No.${unit.no} pump motor ${cause} trip`, 'alarm');
}

export function runUpUnits(steer: Steer, dt: number): void {
  for (const unit of steer.units) {
    if (unit.run) {
      unit.readyT += dt;
      unit.ready ||= unit.readyT >= unit.readyNeed;
      unit.noVolt = false;
    } else {
      unit.readyT = 0;
      unit.ready = false;
    }
  }
  steer.units[LOCKING].locked = Boolean(steer.sim.faults.stgHydLock);
}

/** Ends a change-over once the incoming unit delivers oil. If that one stops before, the outgoing unit keeps running. */
export function completeChangeover(steer: Steer): void {
  for (let i = 0; i < steer.units.length; i++) {
    const unit = steer.units[i];
    if (unit.relief === null) continue;
    if (!unit.run || !steer.units[unit.relief - 1].run) unit.relief = null;
    else if (unitDelivers(steer, unit.relief - 1)) steer.stopPump(i);
  }
}

/** Whether a unit delivers oil to the rams. */
export function unitDelivers(steer: Steer, i: number): boolean {
  const { run, ready, tripped, locked } = steer.units[i];
  return run && ready && !tripped && !locked && steer.iso[i] && steer.tankOk(i);
}

/** Raises the hydraulic-lock alarm if a unit has not followed a command for six seconds. */
export function watchLocks(steer: Steer, commanded: boolean, dt: number): void {
  for (const unit of steer.units) {
    if (unit.run && unit.ready) {
      unit.discT = commanded && unit.locked ? unit.discT + dt : Math.max(0, unit.discT - 2 * dt);
      unit.hunt = unit.locked ? unit.hunt + dt : 0;
    } else {
      unit.discT = 0;
      unit.hunt = 0;
    }
    unit.lockAlarm = unit.discT >= STG_DATA.lockS;
  }
}
