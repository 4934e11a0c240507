import { wrap180 } from '../../base/angles';
import { degreesTurned, isInjecting, isStartValveOpen } from '../../core/engine/crank-angle';
import type { Timing } from '../../core/engine/mecs';
import { TRACES } from '../../core/engine/mecs-traces';
import type { Simulation } from '../../core/simulation';
import { jacketCirculates } from '../../plant/jcw/jcw';
import { HCU_FLOWS, type HcuFlow } from './hcu-flows';

/** Rest positions of the moving parts, m. */
export const AT_REST = { spoolX: 0.35, plungerY: 2.78, discY: 3.52, spindleY: 4.05 } as const;
const TRAVEL = { spool: 0.07, plunger: 0.24, valve: 0.28 } as const;

const RAIL_PRESSURISED = 30; // bar above which the rail counts as pressurised
const TURNING_RPM = 0.5; // rpm above which the engine counts as turning

export class HcuMotion {
  /** Degrees after the selected cylinder's own top dead centre. Selecting another cylinder does not change it. */
  theta = -180;
  /** Slow-motion factor: at 10 the crank turns ten times slower than the shaft. */
  slow = 1;
  readonly pose: { spoolX: number; plungerY: number; discY: number; spindleY: number; sprays: boolean } = {
    ...AT_REST,
    sprays: false,
  };
  readonly flowing = Object.fromEntries(HCU_FLOWS.map(({ id }) => [id, false])) as Record<HcuFlow, boolean>;
  line = '';

  step(sim: Simulation, unit: number, seconds: number): void {
    const timing = sim.mecs.timing(unit);
    this.theta = wrap180(this.theta + degreesTurned(sim, seconds) / this.slow);
    const { theta, pose } = this;
    const order = TRACES.fivaAt(theta, timing);
    const lift = TRACES.liftAt(theta, timing);
    pose.spoolX = AT_REST.spoolX + TRAVEL.spool * order;
    pose.plungerY = AT_REST.plungerY + TRAVEL.plunger * TRACES.plungerAt(theta, timing);
    pose.discY = AT_REST.discY - TRAVEL.valve * lift;
    pose.spindleY = AT_REST.spindleY - TRAVEL.valve * lift;
    pose.sprays = isInjecting(theta, timing);
    this.flow(sim, unit, timing, order, lift);
    this.line = this.describe(sim, timing, unit + 1);
  }

  private flow(sim: Simulation, unit: number, timing: Timing, order: number, lift: number): void {
    const { theta, flowing, pose } = this;
    const { state, rpm, hps, cylLo, jcw } = sim;
    const { firing, ccuDead, evo } = timing;
    const powered = state !== 'FWE';
    const pilots = isStartValveOpen(theta, timing);
    const rail = hps.pressure > RAIL_PRESSURISED;
    const oils = cylLo.flow > 0 && !ccuDead; // a cylinder that is cut out still needs its oil
    Object.assign(flowing, {
      cmdFiva: powered && (firing || Math.abs(order) > 0.1),
      cmdPilot: pilots,
      cmdLub: powered && oils,
      fbLvdt: powered,
      fbPlunger: powered,
      fbSpindle: powered,
      servoRail: rail,
      servoUp: rail,
      oilBooster: order > 0.3,
      oilExh: order < -0.3,
      hpFuel: pose.sprays,
      lpFuel: firing && theta > evo && theta < evo + 30,
      lubeShot: oils && !sim.cyl[unit].lubricatorFail && theta > -45 && theta < -15,
      oilCol: lift > 0.05,
      airMain: pilots,
      airPilot: pilots,
      gasOut: Math.abs(rpm) > TURNING_RPM && lift > 0.1,
      jcwOut: powered && jacketCirculates(jcw),
    } satisfies Record<HcuFlow, boolean>);
  }

  private describe(
    { state, rpm, hps }: Simulation,
    { cut, ccuDead, piloting, astern, idx }: Timing,
    n: number,
  ): string {
    if (cut && ccuDead) return `CCU ${n} DEAD — unit cut out by the ECS`;
    if (cut) return `CYLINDER ${n} CUT OUT — no fuel command; exhaust valve still working`;
    if (state === 'FWE') return 'FWE — cabinet dead, nothing commands anything';
    const speed = Math.abs(rpm);
    if (speed <= TURNING_RPM && !piloting)
      return `ENGINE STOPPED — rail ${hps.pressure > RAIL_PRESSURISED ? 'live' : 'dead'}, FIVA parked, feedbacks reporting`;
    const slow = this.slow > 1 ? ` · ×${this.slow} slow` : '';
    return `CYL ${n} · ${state}${astern ? ' · ASTERN' : ''} · ${speed.toFixed(0)} rpm · index ${idx.toFixed(0)} %${slow}`;
  }
}
