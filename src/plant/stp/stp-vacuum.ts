/** Vacuum toilets and the two vacuumarators that hold the line under vacuum. All pressures in bar gauge. */
import { clamp, lag } from '../../base/maths';
import type { Stp } from './stp';
import { STP_DATA } from './stp-tables';

const PULL = 0.03; // bar/s, with one pump or both
const LEAK = 0.004; // bar/s that a tight line loses

const raise = (vac: number, by: number): number => clamp(vac + by, -1, 0);

/** Toilets are flushed at random, about every eight seconds. Without vacuum they do not flush. */
export function flushToilets(stp: Stp, dt: number): void {
  const { sim } = stp;
  stp.flushBlocked = false;
  if (stp.mode !== 'RUNNING') return;
  stp.usageTimer -= dt;
  if (stp.usageTimer <= 0) {
    stp.usageTimer = 4 + 8 * sim.random();
    if (stp.vac <= STP_DATA.vacCarry) {
      stp.vac = raise(stp.vac, 0.02 + 0.03 * sim.random());
      stp.collected = Math.min(stp.collected + 4, 120);
    }
  }
  stp.flushBlocked = stp.vac > STP_DATA.vacCarry;
}

export function leakVacuum(stp: Stp, dt: number): void {
  const leak = LEAK + (stp.sim.faults.stpVacLeak ? 0.03 : 0);
  stp.vac = stp.mode === 'RUNNING' ? raise(stp.vac, leak * dt) : lag(stp.vac, -0.02, 20, dt);
}

/** No.2 only starts when No.1 cannot hold the vacuum. */
export function switchVacuumPumps(stp: Stp): void {
  const { vacStart, vac2Start } = STP_DATA;
  const live = stp.mode === 'RUNNING';
  stp.vacPump[0] = live && stp.cos1 === 'AUTO' && wanted(stp, 0, vacStart);
  stp.vacPump[1] = live && stp.cos2 === 'AUTO' && wanted(stp, 1, vac2Start);
}

const wanted = ({ vac, vacPump }: Stp, i: number, cutIn: number): boolean =>
  vac > cutIn || (vacPump[i] && vac > STP_DATA.vacStop);

export function pullVacuum(stp: Stp, dt: number): void {
  const { stpDryRun, stpMacerClog } = stp.sim.faults;
  if (stp.vacPump[0] || stp.vacPump[1]) stp.vac = raise(stp.vac, -PULL * (stpDryRun || stpMacerClog ? 0.05 : 1) * dt);
  if (stp.vacPump[0]) stp.hm1 += dt / 3600;
  if (stp.vacPump[1]) stp.hm2 += dt / 3600;
}

/** Long-running alarm. A pump that does not reach its cut-out means a leak, a lost prime or a clogged pipe. */
export function countVacuumRun(stp: Stp, dt: number): void {
  const stillPumping = (stp.vacPump[0] || stp.vacPump[1]) && stp.vac > STP_DATA.vacStop;
  stp.vacRunTimer = stillPumping ? stp.vacRunTimer + dt : 0;
  stp.k20 = stp.vacRunTimer > STP_DATA.k20Preset;
}
