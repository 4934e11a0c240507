/** Orders to the steering gear: starters, isolation valves, control selector, emergency lever and sump filling. */
import { type Refusal, refuses } from '../kit/refusals';
import type { LogKind } from '../kit/tables';
import type { Steer } from './steer';
import { LEVER_ANGLES, type LeverOrder, type SteeringMethod } from './steer-state';
import { STG_DATA } from './steer-tables';

type UnitRefusal = Refusal<Steer, [i: number]>;

const REMEDY = {
  MSB: ' and that board is DEAD (on emergency power only No.3/No.4 can run)',
  ESB: ' (start the emergency generator and put it on load, then this pair runs)',
};

export const START_UNIT: readonly UnitRefusal[] = [
  [({ units }, i) => units[i].run],
  [({ units }, i) => units[i].tripped, (_, i) => `No.${i + 1} pump motor is tripped — reset the starter first`],
  [
    (steer, i) => !steer.unitPowered(i),
    (_, i) => {
      const board = STG_DATA.src[i];
      return `No.${i + 1} pump: no 440 V supply — its feeder is on the ${STG_DATA.srcName[board]}${REMEDY[board]}`;
    },
  ],
];

export function startPump(steer: Steer, i: number, unloading: boolean): void {
  if (!Object.hasOwn(steer.units, i)) return;
  const unit = steer.units[i];
  unit.relief = null; // a start cancels a change-over to another unit
  if (refuses(steer, START_UNIT, i)) return;
  const readyNeed = unloading ? STG_DATA.unloadReadyS : STG_DATA.readyS;
  Object.assign(unit, { run: true, noVolt: false, wasRunning: false, readyT: 0, readyNeed });
  const runUp = unloading ? 'unloading no-load start, ~5-7 s to control-ready' : 'TR1 ~3 s to control-ready';
  steer.log(`No.${unit.no} power unit START (${STG_DATA.startType[i]}) — ${runUp}`);
}

/** For a motor that stopped with its board, this cancels the automatic restart. */
export function stopPump(steer: Steer, i: number): void {
  const unit = steer.units[i];
  if (!unit?.run && !unit?.wasRunning) return;
  const last = unit.run && !steer.units.some(other => other !== unit && other.run && !other.tripped);
  if (last && steer.armed && steer.control !== 'LOCAL' && steer.sim.state !== 'FWE') {
    steer.log(`No.${unit.no} stopped — LAST pump off: rudder is now frozen (loss of steering)`, 'alarm');
  }
  Object.assign(unit, { run: false, ready: false, readyT: 0, wasRunning: false, noVolt: false, relief: null });
  steer.log(`No.${unit.no} power unit stop`);
  if (last && steer.sim.state === 'FWE') steer.armed = false; // switched off in port: no alarms, whatever else has tripped
}

export const RESET_UNIT: readonly UnitRefusal[] = [
  [({ units }, i) => !units[i].tripped],
  [
    ({ sim: { faults } }, i) => (i === 1 && faults.stgMotorTrip) || (i === 2 && faults.stgPhaseFail),
    (_, i) => `No.${i + 1} starter reset refused — the fault is still present, clear it first`,
  ],
];

export function resetTrip(steer: Steer, i: number): void {
  const unit = steer.units[i];
  if (!unit || refuses(steer, RESET_UNIT, i)) return;
  Object.assign(unit, { tripped: false, overload: false, noVolt: false, wasRunning: false });
  steer.log(`No.${unit.no} pump starter overload reset accepted`);
}

/** The outgoing unit runs until the incoming one delivers oil, and keeps running if that does not start. */
export function changeover(steer: Steer, from: number, to: number): void {
  if (!Object.hasOwn(steer.units, from) || !Object.hasOwn(steer.units, to)) return;
  const [outgoing, incoming] = [steer.units[from], steer.units[to]];
  steer.startPump(to);
  if (!incoming.run) return;
  if (!outgoing.run || outgoing === incoming) return; // nothing to stop
  outgoing.relief = incoming.no;
  steer.log(`Change-over: running No.${incoming.no}, stopping No.${outgoing.no}`);
}

export function toggleIso(steer: Steer, i: number): void {
  steer.iso[i] = !steer.iso[i];
  const state = steer.iso[i] ? 'OPEN — unit in service' : 'CLOSED — unit isolated (single-failure isolation)';
  steer.log(`No.${i + 1} manual isolation valve ${state}`);
}

interface Method {
  readonly line: string;
  readonly kind?: LogKind;
  /** Why the autopilot drops out. */
  readonly autopilotOut?: string;
}
const METHODS: Readonly<Record<SteeringMethod, Method>> = {
  FU: { line: 'Steering method: BRIDGE FU (follow-up)' },
  NFU: {
    line: 'Steering method: BRIDGE NFU (non-follow-up)',
    autopilotOut: 'bridge NFU (non-follow-up) tiller selected',
  },
  LOCAL: {
    line: 'Steering taken to LOCAL — Emergency Manual Control Lever in the steering flat. Bridge control is now lost.',
    kind: 'warn',
    autopilotOut: 'steering taken to the LOCAL lever in the steering flat',
  },
};

export function setControl(steer: Steer, mode: SteeringMethod): void {
  if (!Object.hasOwn(METHODS, mode)) return;
  const { line, kind, autopilotOut } = METHODS[mode];
  steer.control = mode;
  steer.log(line, kind);
  if (autopilotOut) steer.sim.nav.apDropOut(autopilotOut);
}

export function lever(steer: Steer, order: LeverOrder): void {
  if (!Object.hasOwn(LEVER_ANGLES, order)) return;
  steer.leverDemand = LEVER_ANGLES[order];
  if (steer.control !== 'LOCAL') {
    steer.log('Move the LOCAL/BRIDGE selector to LOCAL before the Emergency Manual Lever has effect', 'warn');
    return;
  }
  const position = order === 'mid' ? 'MIDSHIP' : order.toUpperCase();
  steer.log(`Emergency Manual Lever → ${position} (watch the rudder does not exceed 30°)`);
}

export const TOP_UP_SUMP: readonly Refusal<Steer, [idx: number]>[] = [
  [
    ({ sim }, idx) => idx === 0 && sim.faults.stgOilLeak,
    'top-up REFUSED - No.1 sump is still LEAKING; find and stop the leak before pumping fresh oil into it. First start No.3 or No.4, then stop No.1 and No.2 and shut their stop valves. Keep clear of the rams',
  ],
  [({ tanks }, idx) => tanks[idx].level >= 99.5, (_, idx) => `No.${idx + 1} sump tank is already full`, 'warn'],
];

export function topUpTank(steer: Steer, idx: number): void {
  const tank = steer.tanks[idx];
  if (!tank || refuses(steer, TOP_UP_SUMP, idx)) return;
  const valve = idx === 0 ? 'HS001' : 'HS002';
  tank.filling = !tank.filling;
  steer.log(
    tank.filling
      ? `topping up No.${idx + 1} sump tank from the 2,650 L hydraulic-oil storage tank - HS004 open, transfer pump running, ${valve} open`
      : `No.${idx + 1} sump fill STOPPED (${valve} shut)`,
  );
}
