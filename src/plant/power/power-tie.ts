/**
 * Check-synchronising relay of the bus tie. Two live sections may only be joined at twelve o'clock: the relay takes a closing
 * order, holds it until the needle comes round, and then closes the tie, or lets the order lapse. The breaker itself is in
 * the high-voltage board.
 */
import { wrap360 } from '../../base/angles';
import { signed } from '../../base/format';
import { clamp } from '../../base/maths';
import type { Plant } from './power';
import { isConnected, sectionOfSet } from './power-sections';
import type { Section, TieAnswer, TieOrder, TieSyncState } from './power-state';
import { closingLead, degreesFromTwelve, trimGovernor } from './power-sync';
import { SCOPE_GEAR, SYNC_TRIM_RATE, TIE_SYNC } from './power-tables';

const AUTO_SLIP = 0.06; // Hz; within the relay's limits, unlike `SYNC_SLIP`
const AUTO_HOLD_S = 150;
const STOPPED_HZ = 0.008; // Hz; below it the needle counts as stopped
const LAP_MAX_S = 150;

const lapSeconds = (slip: number): number => (slip > 0.0001 ? 360 / (slip * SCOPE_GEAR) : Number.POSITIVE_INFINITY);

export function turnTieNeedle(plant: Plant, dt: number): void {
  const { tieSync } = plant;
  const { A, B } = plant.busSec;
  if (plant.tieClosed()) tieSync.phase = 0;
  else if (A.live && B.live) tieSync.phase = wrap360(tieSync.phase + (A.hz - B.hz) * SCOPE_GEAR * dt);
}

export function tieSyncState(plant: Plant): TieSyncState {
  const { A, B } = plant.busSec;
  const liveA = plant.sectionLive('A');
  const liveB = plant.sectionLive('B');
  const dHz = A.hz - B.hz;
  const dPh = degreesFromTwelve(plant.tieSync.phase);
  const dV = A.volt - B.volt;
  return {
    liveA,
    liveB,
    bothLive: liveA && liveB,
    deadBus: !liveA || !liveB,
    hzA: A.hz,
    hzB: B.hz,
    vA: A.volt,
    vB: B.volt,
    dHz,
    dPh,
    dV,
    phase: wrap360(plant.tieSync.phase),
    inWindow: Math.abs(dHz) <= TIE_SYNC.dHz && Math.abs(dPh) <= TIE_SYNC.dPh && Math.abs(dV) <= TIE_SYNC.dV,
  };
}

/** Why the relay refuses a closing order now, or null. In AUTO it accepts any slip, because the plant trims it. */
export function tieRelayRefusal({ dHz, dPh, dV }: TieSyncState, auto: boolean): string | null {
  if (Math.abs(dV) > TIE_SYNC.dV) return `ΔV ${signed(dV, 0)} V is outside the relay's ±${TIE_SYNC.dV} V`;
  if (auto) return null;
  const slip = Math.abs(dHz);
  if (slip > TIE_SYNC.dHz) {
    return `the slip Δf ${signed(dHz, 2)} Hz is outside the relay's ±0.1 Hz — trim one section's governors until the needle turns slowly, then give the order again`;
  }
  if (slip < STOPPED_HZ && Math.abs(dPh) > TIE_SYNC.dPh) {
    return `the needle has STOPPED at ${signed(dPh, 0)}° — with no slip at all it will never walk round to twelve o'clock. Trim a little slip back in (aim for one slow lap of the scope)`;
  }
  if (slip >= STOPPED_HZ && lapSeconds(slip) > LAP_MAX_S) {
    return `the needle is barely turning (one lap would take ${lapSeconds(slip).toFixed(0)} s) — it will not reach twelve o'clock inside a closing order. Give it a touch more slip`;
  }
  return null;
}

export function armTieClose(plant: Plant): TieAnswer {
  const st = tieSyncState(plant);
  const auto = plant.pmsAuto;
  const why = tieRelayRefusal(st, auto);
  if (why) return { ok: false, why, st };
  const revSec = lapSeconds(Math.abs(st.dHz));
  const hold = auto ? AUTO_HOLD_S : clamp(1.2 * revSec, 15, 100);
  plant.tieOrder = { t: 0, hold, auto, sec: plant.tieSync.trimSec, said: false };
  return { ok: true, hold, revSec, auto, st };
}

export function cancelTieOrder(plant: Plant, why: string): boolean {
  if (!plant.tieOrder) return false;
  plant.tieOrder = null;
  plant.log(`BUS TIE: armed closing order ${why} — the 25 relay is no longer holding it`, 'warn');
  return true;
}

function lapse(plant: Plant, why: string): void {
  plant.tieOrder = null;
  plant.log(`BUS TIE: the 25 relay let the closing order LAPSE — ${why}. Nothing closed.`, 'warn');
}

export function tickTieSync(plant: Plant, dt: number): void {
  const order = plant.tieOrder;
  if (!order) return;
  const { hv } = plant.sim;
  if (plant.tieClosed()) {
    plant.tieOrder = null;
    return;
  }
  if (plant.tie86() || hv.busEarthed[1] || hv.busEarthed[2]) {
    plant.tieOrder = null;
    plant.log('BUS TIE: armed closing order dropped — the tie is no longer available to close', 'warn');
    return;
  }
  const st = tieSyncState(plant);
  if (!st.bothLive) {
    if (hv.busLive[1] && hv.busLive[2]) return; // the high-voltage board only notices the dead bus at the end of this step
    plant.tieOrder = null;
    hv.closeCB('p15');
    return;
  }
  order.t += dt;
  if (order.auto ? !bringIntoStep(plant, order, st, dt) : !staysInReach(plant, st)) return;
  if (coincides(st)) {
    plant.tieOrder = null;
    hv.closeCB('p15', { synced: true });
  } else if (order.t >= order.hold) {
    lapse(plant, `no phase coincidence inside the ${order.hold.toFixed(0)} s the relay holds an order for`);
  }
}

/** Trims the chosen section until it runs a little faster than the other; false when the order has lapsed. */
function bringIntoStep(plant: Plant, order: TieOrder, { dHz }: TieSyncState, dt: number): boolean {
  const gain = order.sec === 'A' ? 1 : -1;
  const travel = clamp((gain * AUTO_SLIP - dHz) * gain, -1, 1) * SYNC_TRIM_RATE * dt;
  if (!trimSection(plant, order.sec, travel)) {
    lapse(plant, `bus section ${plant.secLabel(order.sec)} has no generator left to trim`);
    return false;
  }
  if (!order.said && Math.abs(Math.abs(dHz) - AUTO_SLIP) < 0.04) {
    order.said = true;
    plant.log(`BUS TIE AUTO-SYNC: sections matched — Δf ${signed(dHz, 2)} Hz, waiting for twelve o'clock`);
  }
  return true;
}

function staysInReach(plant: Plant, { dHz, dV }: TieSyncState): boolean {
  if (Math.abs(dV) > TIE_SYNC.dV) lapse(plant, `ΔV ran out to ${dV.toFixed(0)} V`);
  else if (Math.abs(dHz) > TIE_SYNC.dHz) lapse(plant, `the slip ran out to ${signed(dHz, 2)} Hz`);
  return plant.tieOrder !== null;
}

function coincides({ dHz, dPh, dV }: TieSyncState): boolean {
  const slip = Math.abs(dHz);
  if (slip > TIE_SYNC.dHz || Math.abs(dV) > TIE_SYNC.dV) return false;
  if (slip < STOPPED_HZ) return Math.abs(dPh) <= TIE_SYNC.dPh;
  return dPh * dHz < 0 && Math.abs(dPh) < closingLead(slip);
}

/** Trims the governors of all connected sets of a section together. False if there are none. */
function trimSection(plant: Plant, sec: Section, hz: number): boolean {
  let trimmed = false;
  for (const set of plant.dg) {
    if (!isConnected(set) || sectionOfSet(set) !== sec) continue;
    trimGovernor(plant, set, set.speedTrim + hz);
    trimmed = true;
  }
  return trimmed;
}

export function tieGovTrim(plant: Plant, sec: Section, hz: number): void {
  if (!trimSection(plant, sec, hz)) {
    plant.log(`Bus section ${plant.secLabel(sec)}: no generator connected — nothing to trim`, 'warn');
  }
}

/** Effects of closing the tie out of step: a frequency and voltage transient on both sections, and hotter windings. */
export function tieOutOfSyncShock(plant: Plant, dPh: number): void {
  const angle = Math.abs(dPh);
  const severity = clamp(angle / 180, 0.1, 1);
  plant.busSec.A.bias -= 0.9 * severity;
  plant.busSec.B.bias += 0.9 * severity;
  plant._tieShockT = 3 + 4 * severity;
  plant._tieShockSev = severity;
  for (const set of plant.dg) if (isConnected(set)) set.windingTemp += 25 * severity;
  plant.log(
    `*** BUS TIE CLOSED OUT OF STEP (${angle.toFixed(0)}° apart) — massive synchronising current, both boards kicked: frequency and voltage transient on every connected set. This is how couplings are sheared and windings are cooked. ***`,
    'alarm',
  );
}
