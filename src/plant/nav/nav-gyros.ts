import { type Refusal, refuses } from '../kit/refusals';
import type { GyroKey, Nav } from './nav';
import { gyroDeviation, NAV_DATA } from './nav-tables';

const SETTLING = 7200; // s; a gyro can be used while it settles
const HEADING_LOST = 'EMERGENCY-05 HDG FLT';

const label = (which: GyroKey): 'G1' | 'G2' => (which === 'g1' ? 'G1' : 'G2');

export const SELECT_GYRO: readonly Refusal<Nav>[] = [
  [
    nav => gyroDeviation(nav) > NAV_DATA.devAlarm + 1,
    nav => `Changeover blocked — inter-gyro deviation ${gyroDeviation(nav).toFixed(1)}° exceeds set+1°`,
    'alarm',
  ],
];

/** Heading of the selected gyro; NaN while it is off or has failed. */
export function selectedGyroHeading({ gyro }: Nav): number {
  const { on, hdg } = gyro.selected === 'G2' ? gyro.g2 : gyro.g1;
  return on ? hdg : Number.NaN;
}

export function startGyro(nav: Nav, which: GyroKey): void {
  const gyro = nav.gyro[which];
  if (gyro.on) return;
  gyro.on = true;
  gyro.settleLeft = SETTLING;
  gyro.phaseA = 0.55;
  nav.log(`Gyro ${label(which)} started — settle within 5 h, usable ≈2 h; start ≥5 h before departure`);
}

export function selectGyro(nav: Nav, which: GyroKey): void {
  if (refuses(nav, SELECT_GYRO)) return;
  nav.gyro.selected = label(which);
  nav.log(`Heading source: GYRO ${label(which)}`);
}

export function settleGyros({ gyro }: Nav, dt: number): void {
  settle(gyro.g1, dt);
  settle(gyro.g2, dt);
}

function settle(gyro: Nav['gyro'][GyroKey], dt: number): void {
  if (!gyro.on || gyro.settleLeft <= 0) return;
  gyro.settleLeft = Math.max(gyro.settleLeft - dt, 0);
  gyro.phaseA = Math.max(gyro.phaseA - 0.0001 * dt, 0.22);
}

/** While gyro No.1 has failed, it has no heading. Once repaired, it takes over that of No.2. */
export function failFirstGyro({ sim, gyro, ap }: Nav): void {
  const { g1, g2, selected } = gyro;
  if (sim.faults.navGyroFail) {
    g1.phaseA = 0.38;
    g1.hdg = Number.NaN;
    if (selected === 'G1') ap.emergency = HEADING_LOST;
  } else if (!Number.isFinite(g1.hdg)) {
    g1.phaseA = 0.24;
    g1.hdg = g2.hdg;
    if (ap.emergency === HEADING_LOST) ap.emergency = null;
  }
}
