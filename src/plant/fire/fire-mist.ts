/** Local water mist: one pump for eight zones, each with a section valve. */
import { hasJustBegun } from '../kit/has-just-begun';
import { type Refusal, refuses } from '../kit/refusals';
import type { Fire, MistMode, MistSource, MistZone } from './fire';
import { MIST_DATA, MIST_ZONES } from './fire-tables';

const LOW_PRESSURE = 8; // bar from a worn pump
const COINCIDENCE = 2; // detectors in alarm that release a zone automatically

const rowOf = (zone: MistZone) => MIST_ZONES.find(row => row.id === zone.id) ?? MIST_ZONES[0];

export function setControlMode(fire: Fire, mode: MistMode): void {
  fire.mist.mode = mode;
  const lost = mode === 'MANUAL' ? ' — automatic release AND all 8 local release boxes are now disabled' : '';
  fire.log(`Water mist CTRL.MODE set to ${mode}${lost}`, mode === 'MANUAL' ? 'warn' : 'info');
}

const START: readonly Refusal<Fire, [zone: MistZone, source: MistSource]>[] = [
  [(_fire, zone) => zone.released],
  [
    ({ mist }, _zone, source) => source !== 'mcp' && mist.mode !== 'AUTOMATIC',
    (_fire, zone, source) =>
      `Water mist ${zone.id}: ${source === 'lrb' ? 'local release box' : 'automatic release'} refused — CTRL.MODE is MANUAL`,
  ],
  [
    (_fire, zone) => zone.valveFault,
    (_fire, zone) =>
      `*** Water mist ${rowOf(zone).name}: SYSTEM START pressed — DISCHARGE VALVE FAULT, section valve did not open ***`,
    'alarm',
  ],
];

export function startZone(fire: Fire, id: string, source: MistSource): void {
  const zone = fire.mistZone(id);
  if (!zone || refuses(fire, START, zone, source)) return;
  zone.released = true;
  const { name, valve } = rowOf(zone);
  fire.log(`*** WATER MIST RELEASED — ${name} (${valve}) ***`, 'alarm');
}

export function stopZone(fire: Fire, id: string): void {
  const zone = fire.mistZone(id);
  if (zone) zone.released = false;
  if (!inDemand(fire)) fire.log('Water mist: all zones secured, pump standing by to stop');
}

/** True while the detectors of a zone would release it again at once. */
export const detectorsWouldRelease = ({ mist }: Fire, { detCount }: MistZone): boolean =>
  mist.mode === 'AUTOMATIC' && detCount >= COINCIDENCE;

function inDemand({ mist }: Fire): boolean {
  for (const zone of mist.zones) if (zone.released) return true;
  return false;
}

export function tickMist(fire: Fire, overEngine: number, dt: number): void {
  const { mist, sim } = fire;
  mist.zones[0].detCount = overEngine; // the only zone whose detectors are simulated
  for (const zone of mist.zones) releaseByDetectors(fire, zone);
  runPump(fire);
  const running = sim.faults.mistLowPressure ? LOW_PRESSURE : MIST_DATA.setPressure;
  mist.pressure += ((mist.pumpRunning ? running : 0) - mist.pressure) * Math.min(1, dt / 3);
  mist.fwLowP = Boolean(sim.faults.mistFwLow);
  mist.zones[0].valveFault = Boolean(sim.faults.mistValveFail);
  mist.lrbFault = sim.faults.mistLrbFault ? mist.zones[0].id : null;
}

/** Called in every step. A refusal is logged once, until its reason changes or the detectors are no longer in alarm. */
function releaseByDetectors(fire: Fire, zone: MistZone): void {
  if (zone.detCount < COINCIDENCE || zone.released) {
    zone._refusedFor = null;
    return;
  }
  const obstacle = fire.mist.mode !== 'AUTOMATIC' ? 'mode' : zone.valveFault ? 'valve' : null;
  if (obstacle !== null && obstacle === zone._refusedFor) return;
  zone._refusedFor = obstacle;
  fire.mistStart(zone.id, 'auto');
}

/**
 * Pump fault and selector only prevent a start: a running pump runs until no zone is released. It is fed from the emergency
 * switchboard, stops when that goes dead and restarts when it is live again.
 */
function runPump(fire: Fire): void {
  const { mist, sim } = fire;
  const wanted = inDemand(fire);
  const powered = sim.plant.emergBusLive;
  if (!powered) mist.pumpRunning = false;
  if (wanted === mist.pumpRunning) return;
  if (wanted && (!powered || sim.faults.mistPumpFail || mist.remoteLocal === 'LOCAL')) {
    if (hasJustBegun(mist, '_pumpFailLogged', true)) {
      fire.log(
        '*** Water mist pump FAILED TO AUTO-START — check REMOTE/LOCAL selector, motor overload, power supply ***',
        'alarm',
      );
    }
    return;
  }
  mist.pumpRunning = wanted;
  mist._pumpFailLogged = false;
  fire.log(wanted ? 'Water mist pump started — release demand present' : 'Water mist pump stopped — no zone in demand');
}
