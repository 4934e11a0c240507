/**
 * Stand-by changeover of all pairs. A pair calls for its stand-by when all its contactors are open, or when its pressure switch
 * finds that the running machine does not deliver.
 */
import { fmt } from '../../base/format';
import type { Simulation } from '../../core/simulation';
import { engineRoomIsUnsafe } from '../co2/co2-fire';
import type { Gsp } from './gsp';
import { PAIR_DEFS, PAIR_STARTERS, type PairDef, type Service } from './gsp-pairs';
import { STARTER_DEFS } from './gsp-roster';
import type { Starter } from './gsp-state';

const RUN_UP_SEC = 12;
/** True while a machine runs up. Its pressure switch does not count yet. */
export const isRunningUp = ({ running, _runT }: Starter): boolean => running && _runT < RUN_UP_SEC;

export function tickStandby(gsp: Gsp, dt: number): void {
  for (let i = 0; i < PAIR_DEFS.length; i++) {
    const { svc } = PAIR_DEFS[i];
    if (svc) watchPair(gsp, PAIR_DEFS[i], svc, PAIR_STARTERS[i], dt);
  }
}

function watchPair(gsp: Gsp, { key }: PairDef, svc: Service, machines: readonly number[], dt: number): void {
  let running = false;
  let runningUp = false;
  let powered = false;
  for (const i of machines) {
    const starter = gsp.starters[i];
    if (starter.contactorState !== 'open') {
      running = true;
      if (isRunningUp(starter)) runningUp = true;
    }
    if (gsp.panelPowered(STARTER_DEFS[i].panel)) powered = true;
  }
  const low = !runningUp && svc.lo !== undefined && svc.read !== undefined && svc.read(gsp.sim) < svc.lo;
  if (running) {
    if (!gsp._pairActive[key]) gsp._pairActive[key] = true;
    if (!low && gsp._stbyLogged[key]) gsp._stbyLogged[key] = false;
  }
  const calls =
    (!running || low) && powered && gsp._pairActive[key] && svc.demand(gsp.sim) && !awaitsRestart(gsp, machines);
  if (!calls) {
    if (gsp._stbyT[key]) gsp._stbyT[key] = 0;
    return;
  }
  gsp._stbyT[key] += dt;
  if (gsp._stbyT[key] < svc.sec) return;
  gsp._stbyT[key] = 0;
  callStandby(gsp, key, svc, machines, running);
}

/**
 * True while the sequential restart after a blackout is still going to start a machine of the pair. A stand-by that started
 * first would upset the sequence and leave two machines running. If a panel has stayed live, its stand-by may start at once.
 */
function awaitsRestart(gsp: Gsp, machines: readonly number[]): boolean {
  let queued = false;
  for (const i of machines) {
    const { id, panel } = STARTER_DEFS[i];
    const section = panel === 'no1' ? 'A' : 'B';
    if (gsp.busPowered(section) && gsp._autoRestoreT[section] === 0) return false;
    if (gsp._seqActive[section] && gsp._restartQueue[section]?.includes(id)) queued = true;
  }
  return queued;
}

function callStandby(gsp: Gsp, key: string, svc: Service, machines: readonly number[], running: boolean): void {
  const next = nextStandbyStarter(gsp, key, machines);
  if (next === undefined) {
    if (!gsp._stbyLogged[key]) logNoStandby(gsp, key, svc, machines, running);
    gsp._stbyLogged[key] = true;
    return;
  }
  if (gsp.groupBreakerTripped && gsp._stbyLogged[key]) return; // already refused, and the log says why
  const { id, name } = STARTER_DEFS[next];
  gsp.startPump(id, true);
  gsp._stbyLogged[key] = gsp.starters[next].contactorState === 'open';
  if (gsp._stbyLogged[key]) return;
  const reason = reasonText(gsp.sim, svc, running);
  gsp.log(`${name}: STANDBY START — ${reason}. Its selector is at AUTO, so its contactor closed.`, 'alarm');
}

/** True while a pair calls for its stand-by: a machine that becomes ready now starts within seconds. */
export const pairCallsStandby = (gsp: Gsp, { key, svc }: PairDef): boolean =>
  svc !== undefined && (gsp._stbyT[key] > 0 || gsp._stbyLogged[key]) && svc.demand(gsp.sim);

/** The machine to start as stand-by: the duty machine only if no other can. */
export function nextStandbyStarter(gsp: Gsp, key: string, machines: readonly number[]): number | undefined {
  const duty = machines[gsp.duty[key] === 'b' ? 1 : 0];
  const ready = machines.filter(i => {
    const { contactorState, tripped, sel, opStop } = gsp.starters[i];
    return (
      contactorState === 'open' && !tripped && sel === 'AUTO' && !opStop && gsp.panelPowered(STARTER_DEFS[i].panel)
    );
  });
  return ready.find(i => i !== duty) ?? ready[0];
}

function logNoStandby(gsp: Gsp, key: string, svc: Service, machines: readonly number[], running: boolean): void {
  const KEY = key.toUpperCase();
  const reason = reasonText(gsp.sim, svc, running);
  const isClosed = engineRoomIsUnsafe(gsp.sim.co2);
  const atManu = machines.filter(i => gsp.starters[i].contactorState === 'open' && gsp.starters[i].sel === 'MANU');
  if (atManu.length > 0) {
    const names = atManu.map(i => STARTER_DEFS[i].name).join(' / ');
    gsp.log(
      `${names}: selector at MANU — NO stand-by start (${reason}). The ${svc.name} is being allowed to fall.`,
      'alarm',
    );
  } else if (!running) {
    const advice = isClosed
      ? 'The engine room is closed to people: leave them stopped'
      : 'See that nobody works there, then start one yourself';
    gsp.log(
      `${KEY}: stand-by start INHIBITED — every machine of the group is tripped, stopped by hand or without power. ${advice}; the ${svc.name} is at ${readingText(gsp.sim, svc) || 'nothing'}.`,
      'alarm',
    );
  } else {
    const advice = isClosed
      ? 'The engine room is closed to people: nobody goes in to look'
      : 'Find out whether the running pump delivers, and where it goes';
    gsp.log(`${KEY}: ${reason}, and there is no stand-by machine left to call in. ${advice}.`, 'alarm');
  }
}

function readingText(sim: Simulation, { read, unit, dec }: Service): string {
  return read ? `${fmt(read(sim), dec)} ${unit}`.trimEnd() : '';
}

function reasonText(sim: Simulation, svc: Service, running: boolean): string {
  const reading = readingText(sim, svc);
  if (running) {
    return `the ${svc.tag} is below its ${svc.lo} ${svc.unit} set point (${reading}) with the group still turning`;
  }
  const fallen = reading && ` and the ${svc.tag} has fallen to ${reading}`;
  return `the group's contactors are all open — no machine on the ${svc.name}${fallen}`;
}
