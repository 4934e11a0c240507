import type { CutoutClass } from '../../plant/kit/tables';
import type { Simulation } from '../simulation';
import type { ChannelInstance } from './channel-instance';
import type { SafetySystem } from './safety-system';

const RUN_IN = 180; // s after each start in which "stopped3" stays cut out
const LOW_LOAD = 200; // °C of mean exhaust temperature
const BUILD_UP = 15; // s that a system has to build up pressure after its pump has started

const standsStill = (sim: Simulation): boolean => Math.abs(sim.rpm) < 2 && sim.state !== 'RUNNING';

/** Alarms that mean nothing in a certain state of the engine are cut out by the system itself. */
const CUT_OUT: Readonly<Record<CutoutClass, (sim: Simulation) => boolean>> = {
  stopped: standsStill,
  stopped3: sim => standsStill(sim) || (sim.state === 'RUNNING' && sim.t - sim._runSince < RUN_IN),
  lowload: sim => (sim.exhAvg || 0) < LOW_LOAD,
  fwe: sim => sim.state === 'FWE' || (sim.state === 'STANDBY' && sim.hps.pressure < 5),
};

/** Why a channel says nothing whatever it reads; null if it would speak. */
export function restOf(
  { sim, cutouts }: SafetySystem,
  { id, idx, cutout, armed, trip }: ChannelInstance,
): 'CUT OUT' | 'DISARMED' | null {
  if ((cutouts.size && cutouts.has(id)) || (cutout && CUT_OUT[cutout](sim))) return 'CUT OUT';
  if (trip?.(sim, idx!)) return null; // a machine that has stopped itself says so although it no longer runs
  return armed && !armed(sim, idx!) ? 'DISARMED' : null;
}

/** Systems whose low limits count, outside RUNNING, only once their pumps have had time to build up pressure. */
const PUMPS_RUN = {
  LO: ({ lo }: Simulation) => lo.pump1 || lo.pump2,
  JCW: ({ jcw }: Simulation) => jcw.pump1 || jcw.pump2,
  FO: ({ fo }: Simulation) => fo.supplyPump && fo.circPump,
  HPS: ({ hps }: Simulation) => hps.elPump1 || hps.elPump2,
  CCW: ({ ccw }: Simulation) => ccw.pumps.some(pump => pump.running && !pump.tripped),
};
type PumpSystem = keyof typeof PUMPS_RUN;
const PUMP_SYSTEMS = Object.keys(PUMPS_RUN) as PumpSystem[];

/** Seconds that the pumps of each system have run. */
export type ArmTimers = Record<PumpSystem, number>;
export const newArmTimers = (): ArmTimers => ({ LO: 0, JCW: 0, FO: 0, HPS: 0, CCW: 0 });

export function tickArm(timers: ArmTimers, sim: Simulation, dt: number): void {
  for (const system of PUMP_SYSTEMS) timers[system] = PUMPS_RUN[system](sim) ? timers[system] + dt : 0;
}

/** These have low limits that count whatever the main engine does. */
const ALWAYS_ARMED = new Set(['PURIF', 'ELEC', 'DG']);

export function armedLow(timers: ArmTimers, { def, idx }: ChannelInstance, sim: Simulation): boolean {
  if (def.loArmed && !def.loArmed(sim, idx!)) return false;
  if (def.armed) return def.armed(sim, idx!);
  if (ALWAYS_ARMED.has(def.sys)) return true;
  if (sim.state === 'FWE') return false;
  if (sim.state === 'RUNNING' || !(def.sys in PUMPS_RUN)) return true;
  const system = def.sys as PumpSystem;
  return PUMPS_RUN[system](sim) && timers[system] > BUILD_UP;
}
