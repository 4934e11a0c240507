import { ENGINE } from '../../plant/kit/engine';
import type { Simulation } from '../simulation';
import { type ChannelInstance, NO_LIMIT } from './channel-instance';
import type { SafetySystem } from './safety-system';

/** The latched slow-down and shut-down of the main engine: when their causes have gone, the operator is told once. */
export const EMERGENCY_STOP = { code: 'XC 2001', text: 'Emergency stop', cancellable: false } as const;

export function watchSlowdown(sim: Simulation): void {
  const { slowdownActive: latch, slowdownCauseActive: present } = sim;
  if (!present) sim.slowdownCancelled = null; // a cancelled cause may slow the engine down when it comes back
  if (!latch) return;
  if (present) {
    latch.readyToReset = false;
  } else if (!latch.readyToReset) {
    latch.readyToReset = true;
    sim.log(
      `SLOW DOWN cause back to normal (${latch.code}) — the slow down is still LATCHED at ${ENGINE.slowdownRpm} rpm. Bring the order device below SLOW (or press RESET SLOW DOWN) to release it.`,
      'warn',
    );
  }
}

export function watchShutdown(safety: SafetySystem): void {
  const { sim } = safety;
  const ready = sim.shutdownActive !== null && !safety.channels.some(channel => stillStops(safety, channel));
  if (ready && !sim._shdReadyLogged) {
    sim.log(
      `M/E SHUTDOWN latched — reset and restart required. Cause ${sim.shutdownActive?.code} is back to NORMAL; put the order device to STOP, press SAFETY RESET on the OPERATION panel, then restart the engine on the telegraph.`,
      'warn',
    );
  }
  sim._shdReadyLogged = ready;
}

/**
 * Whether the latched shut-down came from this channel's row and its reading is still beyond the limit, cut out, disarmed or
 * outside the scope as it may be: the shut-down itself disarms what counts only on a turning engine.
 */
export function stillStops({ sim }: SafetySystem, { def, getter, idx }: ChannelInstance): boolean {
  if (!sim.shutdownActive?.code.startsWith(def.code)) return false;
  const { shdBool, shd = NO_LIMIT, shdLo = NO_LIMIT } = def;
  const value = getter(sim, idx!);
  return shdBool ? Boolean(value) : (value as number) > shd || (value as number) < shdLo;
}
