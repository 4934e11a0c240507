import type { SafetySystem } from '../../core/alarms/safety-system';
import type { Simulation } from '../../core/simulation';
import { ENGINE } from '../../plant/kit/engine';
import { classOf, fmt, oneClassOf, textOf } from '../kit/dom';

/** The strip above every screen and the line below it, refreshed with each pass. */
export function liveTopBar(): (sim: Simulation, safety: SafetySystem) => void {
  const byId = (id: string): HTMLElement | null => document.getElementById(id);
  const rpm = textOf(byId('tb-rpm'));
  const load = textOf(byId('tb-load'));
  const power = textOf(byId('tb-power'));
  const state = textOf(byId('tb-state'));
  const stateLook = oneClassOf<'ok' | 'warn' | 'alarm'>(byId('tb-state'));
  const clock = textOf(byId('tb-clock'));
  const slow = classOf(byId('banner-sld'), 'hidden');
  const shut = classOf(byId('banner-shd'), 'hidden');
  const reason = textOf(byId('sb-slowdown'));
  const unacked = textOf(byId('tb-unacked'));
  const badge = textOf(byId('nav-alarm-badge'));
  const noBadge = classOf(byId('nav-alarm-badge'), 'hidden');
  const ack = byId('btn-ack-top') as HTMLButtonElement;
  return (sim, safety) => {
    rpm(fmt(Math.abs(sim.rpm)));
    load(fmt(sim.load, 0));
    power(fmt((sim.load / 100) * ENGINE.smcrPower, 0));
    state(sim.state);
    stateLook(sim.state === 'SHUTDOWN' ? 'alarm' : sim.state === 'RUNNING' ? 'ok' : 'warn');
    clock(sim.fmtTime());
    const waiting = safety.unackedCount();
    unacked(String(waiting));
    badge(String(waiting));
    noBadge(waiting === 0);
    if (ack.disabled !== (waiting === 0)) ack.disabled = waiting === 0;
    slow(!sim.slowdownActive);
    shut(!sim.shutdownActive);
    reason(limitation(sim));
  };
}

/** Why the engine does not do what it was ordered to do. A slow-down is told first. */
function limitation({ slowdownActive, shutdownActive }: Simulation): string {
  if (slowdownActive) {
    const next = slowdownActive.readyToReset
      ? 'LATCHED — cause normal, order device below SLOW to reset'
      : 'cause still present';
    return `SLOW DOWN: ${slowdownActive.code} — setpoint limited to ${ENGINE.slowdownRpm} rpm · ${next}`;
  }
  return shutdownActive ? `SHUT DOWN: ${shutdownActive.code} ${shutdownActive.text}` : '';
}
