import type { CutoutClass } from '../../plant/kit/tables';
import type { Simulation } from '../simulation';
import type { ChannelInstance } from './channel-instance';
import type { SafetySystem } from './safety-system';

const RUN_IN = 180; // s after each start during which "stopped3" channels stay cut out
const LOW_LOAD = 200; // °C of mean exhaust temperature, below which "lowload" channels are cut out
const BUILD_UP = 15; // s that a system is given to build up pressure after its pump has started

const standsStill = (sim: Simulation): boolean => Math.abs(sim.rpm) < 2 && sim.state !== 'RUNNING';

/** Engine states in which alarms of each class mean nothing and are cut out automatically. */
const CUT_OUT: Readonly<Record<CutoutClass, (sim: Simulation) => boolean>> = {
  stopped: standsStill,
  stopped3: sim => standsStill(sim) || (sim.state === 'RUNNING' && sim.t - sim._runSince < RUN_IN),
  lowload: sim => (sim.exhAvg || 0) < LOW_LOAD,
  fwe: sim => sim.state === 'FWE' || (sim.state === 'STANDBY' && sim.hps.pressure < 5),
};

/** Why a channel cannot alarm now, whatever it reads; null if it can. */
export function inhibitReason(
  { sim, cutouts }: SafetySystem,
  { id, idx, cutout, armed, trip }: ChannelInstance,
): 'CUT OUT' | 'DISARMED' | null {
  if ((cutouts.size && cutouts.has(id)) || (cutout && CUT_OUT[cutout](sim))) return 'CUT OUT';
  if (trip?.(sim, idx!)) return null; // a machine that has tripped still alarms although it no longer runs
  return armed && !armed(sim, idx!) ? 'DISARMED' : null;
}

/**
 * While the engine is not RUNNING, low limits of these systems count only once their pumps have had time to build up
 * pressure.
 */
const PUMPS_RUN = {
  LO: ({ lo }: Simulation) => lo.pump1 || lo.pump2,
  JCW: ({ jcw }: Simulation) => jcw.pump1 || jcw.pump2,
  FO: ({ fo }: Simulation) => fo.supplyPump && fo.circPump,
  HPS: ({ hps }: Simulation) => hps.elPump1 || hps.elPump2,
  CCW: ({ ccw }: Simulation) => ccw.pumps.some(pump => pump.running && !pump.tripped),
};
type PumpSystem = keyof typeof PUMPS_RUN;
const PUMP_SYSTEMS = Object.keys(PUMPS_RUN) as PumpSystem[];

/** Running time of each system's pumps, s. */
type ArmTimers = Record<PumpSystem, number>;
export const newArmTimers = (): ArmTimers => ({ LO: 0, JCW: 0, FO: 0, HPS: 0, CCW: 0 });

export function tickArm(timers: ArmTimers, sim: Simulation, dt: number): void {
  for (const system of PUMP_SYSTEMS) timers[system] = PUMPS_RUN[system](sim) ? timers[system] + dt : 0;
}

/** Systems whose low limits count whatever the main engine does. */
const ALWAYS_ARMED = new Set(['PURIF', 'ELEC', 'DG']);

/** Whether the low limits of a channel count now. Its own conditions, if it has any, come before those of its system. */
export function armedLow(timers: ArmTimers, { def, idx }: ChannelInstance, sim: Simulation): boolean {
  if (def.loArmed && !def.loArmed(sim, idx!)) return false;
  if (def.armed) return def.armed(sim, idx!);
  if (ALWAYS_ARMED.has(def.sys)) return true;
  if (sim.state === 'FWE') return false;
  if (sim.state === 'RUNNING' || !(def.sys in PUMPS_RUN)) return true;
  const system = def.sys as PumpSystem;
  return PUMPS_RUN[system](sim) && timers[system] > BUILD_UP;
}
