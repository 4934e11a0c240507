/**
 * Closing of the 6.6 kV bus tie with its check-synchronising relay (25). The power plant compares the two sections and holds
 * the order; the functions here decide on each new order and switch the relay's bypass.
 */
import { signed } from '../../base/format';
import { TIE_SYNC } from '../power/power-tables';
import type { HV } from './hv';
import { lockOutBreaker, tripFree } from './hv-mechanism';

const LONG_PASS = 900; // s for one turn of the needle; beyond it the log says "∞"

/** True if the tie may close now. Otherwise the order was held, withdrawn or refused, and the log says which. */
export function tieMayClose(hv: HV, synced: boolean): boolean {
  if (hv.busLive[1] && hv.busLive[2]) {
    if (synced) return releasedByRelay(hv);
    return hv.tieSyncBypass ? closedUnchecked(hv) : supervise(hv);
  }
  if (hv.busLive[1] || hv.busLive[2]) {
    const [dead, live] = hv.busLive[1] ? [2, 1] : [1, 2];
    hv.log(
      `BUS TIE: DEAD-BUS CLOSE — 6.6 kV bus No.${dead} is dead, so there is nothing to synchronise with. The tie re-energises it from bus No.${live}: this is how a section is normally put back in service at sea, on the sets already running.`,
    );
  }
  return true;
}

function releasedByRelay(hv: HV): true {
  const { dHz, dPh, dV } = hv.sim.plant.tieSyncState();
  hv.log(
    `BUS TIE: the CHECK-SYNCHRONISING RELAY (25) RELEASED THE CLOSE AT COINCIDENCE — Δf ${signed(dHz, 2)} Hz, ${signed(dPh, 0)}° from twelve o'clock, ΔV ${dV.toFixed(0)} V. The two boards are now one.`,
  );
  return true;
}

function closedUnchecked(hv: HV): boolean {
  const { plant } = hv.sim;
  const { inWindow, dHz, dPh, dV } = plant.tieSyncState();
  if (inWindow) {
    hv.log(
      `BUS TIE: synchronised close with the 25 relay BYPASSED — the operator's own timing happened to be right (Δf ${dHz.toFixed(2)} Hz, ${dPh.toFixed(0)}° from twelve o'clock, ΔV ${dV.toFixed(0)} V)`,
      'warn',
    );
    return true;
  }
  tripFree(hv.panels.p15);
  lockOutBreaker(hv.panels.p15, '50-2', 'out-of-step bus-tie closing — instantaneous overcurrent');
  hv.log(
    `BUS TIE: closed OUT OF SYNCHRONISM with the 25 relay bypassed (Δf ${dHz.toFixed(2)} Hz, ${dPh.toFixed(0)}°) → 50-2 INSTANTANEOUS OC TRIPPED THE TIE + 86 LOCKOUT`,
    'alarm',
  );
  plant.tieOutOfSyncShock(dPh);
  return false;
}

function supervise(hv: HV): false {
  const { plant } = hv.sim;
  if (plant.tieOrder) {
    plant.cancelTieOrder('CANCELLED by a second closing order');
    return false;
  }
  const order = plant.armTieClose();
  const { hzA, hzB, dHz, dPh } = order.st;
  const { trimSec } = plant.tieSync;
  if (!order.ok) {
    hv.log(
      `BUS TIE: CHECK-SYNCHRONISING RELAY (25) REFUSES THE CLOSING ORDER — bus No.1 ${hzA.toFixed(2)} Hz / bus No.2 ${hzB.toFixed(2)} Hz: ${order.why}. (GOV ▲/▼ on section ${trimSec}; the relay's limits are ±${TIE_SYNC.dHz} Hz, ±${TIE_SYNC.dV} V.)`,
      'alarm',
    );
  } else if (order.auto) {
    hv.log(
      `BUS TIE AUTO-SYNC: PMS is in AUTO — the closing order is accepted and the PMS will trim bus section ${trimSec} onto the other one itself, then the 25 relay closes the tie at coincidence. Press CLOSE again to cancel.`,
    );
  } else {
    const pass = order.revSec > LONG_PASS ? '∞' : `${order.revSec.toFixed(0)} s`;
    hv.log(
      `BUS TIE: CLOSING ORDER ACCEPTED — the 25 relay is HOLDING it and will close the tie itself at the next phase coincidence (Δf ${signed(dHz, 2)} Hz, needle ${signed(dPh, 0)}°, one pass takes ${pass} — order held for ${order.hold.toFixed(0)} s). Press CLOSE again to cancel.`,
    );
  }
  return false;
}

/** Switches the relay's bypass on or off. Switching it on cancels an order that the relay holds. */
export function toggleTieSyncBypass(hv: HV): void {
  hv.tieSyncBypass = !hv.tieSyncBypass;
  if (hv.tieSyncBypass) {
    hv.sim.plant.cancelTieOrder("withdrawn by the relay's bypass");
    hv.log(
      'BUS TIE: CHECK-SYNCHRONISING RELAY (25) BYPASSED — the closing circuit now accepts an order at ANY angle; the timing is yours',
      'warn',
    );
  } else {
    hv.log('BUS TIE: check-synchronising relay (25) back in circuit');
  }
}
