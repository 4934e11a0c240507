/** The autopilot, and how rudder and waves turn the ship. */
import { shortestTurn, wrap360 } from '../../base/angles';
import { clamp } from '../../base/maths';
import { bridgeSupplied } from '../eg/emergency-switchboard';
import { type Refusal, refuses } from '../kit/refusals';
import type { ApMode, ApSystem, Nav } from './nav';
import { selectedGyroHeading } from './nav-gyros';
import { NAV_DATA } from './nav-tables';

const SERVO_LOST = 'EMERGENCY-11 SERVO LOOP';
const GEAR_LOST = 'EMERGENCY-11 STEERING GEAR';

export const ENGAGE_AUTOPILOT: readonly Refusal<Nav>[] = [
  [
    ({ sim }) => !bridgeSupplied(sim),
    'Autopilot engage refused — no power on the bridge: main and emergency switchboard are dead',
  ],
  [
    ({ sim }) => sim.steer.control === 'LOCAL',
    'Autopilot engage refused — steering is on the LOCAL lever in the steering flat; the bridge has no rudder. Put the selector back to BRIDGE FU first.',
  ],
];

export function selectMode(nav: Nav, mode: ApMode): void {
  const { ap, sim } = nav;
  if (mode === ap.mode || (mode !== 'HAND' && refuses(nav, ENGAGE_AUTOPILOT))) return;
  ap.mode = mode;
  const { angle } = sim.steer;
  if (mode === 'HAND') {
    ap.rudderOrder = angle;
    nav.log('Autopilot mode: HAND — course keeping OFF, steering by hand from the bridge', 'warn');
    return;
  }
  ap.setCourse = wrap360(Math.round(nav.heading));
  const taken =
    Math.abs(angle) > 3
      ? `. It has taken the rudder at ${Math.abs(angle).toFixed(0)}° ${angle > 0 ? 'STBD' : 'PORT'} and will work it back — engage on a steady heading.`
      : '';
  nav.log(`Autopilot mode: ${mode} — course keeping ON, set course ${ap.setCourse}°${taken}`);
}

export function dropOut(nav: Nav, why: string): void {
  if (nav.ap.mode === 'HAND') return;
  nav.ap.mode = 'HAND';
  nav.ap.rudderOrder = nav.sim.steer.angle;
  nav.log(`Autopilot OUT — ${why}. Course keeping stopped; the rudder answers the manual control now.`, 'warn');
}

export function selectSystem(nav: Nav, system: ApSystem): void {
  nav.ap.system = system;
  nav.ap.emergency = null;
  nav.ap.servoT = 0;
  nav.log(`Steering SYSTEM selector: ${system}`);
}

const STEERAGE_WAY = 0.05; // share of full speed; a slower ship has no steerage way to lose

export function updateUnderWay(nav: Nav): void {
  const { rpm, shipSpd, state } = nav.sim;
  const underWay = Math.abs(rpm) > 5 && state !== 'FWE';
  if (nav.underWay && !underWay && nav.ap.mode !== 'HAND' && Math.abs(shipSpd) > STEERAGE_WAY) {
    nav.log(
      'Autopilot has no way to steer on — the main engine has stopped. Course keeping is suspended until she is making way again.',
      'warn',
    );
  }
  nav.underWay = underWay;
}

/** Yaw from two swells with periods of about 299 and 119 s, stronger in more wind. */
export function updateYaw({ weather, aids, underWay }: Nav, dt: number): void {
  weather.t += dt;
  const strength = NAV_DATA.yawBase + NAV_DATA.yawPerKn * aids.wind.speed;
  weather.yaw = underWay ? strength * (Math.sin(0.021 * weather.t) + 0.6 * Math.sin(0.053 * weather.t + 1.1)) : 0;
}

/** The servo-loop fault only affects the first follow-up system. */
const servoFailed = ({ sim, ap }: Nav): boolean => Boolean(sim.faults.navServoLoop) && ap.system === 'FU1';

export function keepCourse(nav: Nav, dt: number): void {
  const { ap, sim } = nav;
  const source = selectedGyroHeading(nav);
  const knowsHeading = Number.isFinite(source);
  if (knowsHeading) nav.heading = source;
  if (ap.mode === 'HAND' || !knowsHeading || !nav.underWay || !bridgeSupplied(sim)) {
    ap.offHeadT = 0;
    followGear(nav, dt); // the last rudder order stays in force
  } else {
    const error = shortestTurn(nav.heading, ap.setCourse);
    const yaw = shortestTurn(nav._prevHdg, nav.heading) / Math.max(dt, 0.001);
    ap.rudderOrder = clamp(NAV_DATA.apP * error - NAV_DATA.apD * yaw, -NAV_DATA.apMax, NAV_DATA.apMax);
    ap.offHeadT = Math.abs(error) > NAV_DATA.offHeading.deg ? ap.offHeadT + dt : 0;
    if (servoFailed(nav)) {
      reportServoFailure(nav, dt);
    } else {
      sim.steer.demand = ap.rudderOrder;
      followGear(nav, dt);
    }
  }
  nav._prevHdg = nav.heading;
}

function followGear(nav: Nav, dt: number): void {
  nav.ap.rudderActual = nav.sim.steer.angle;
  turnShip(nav, nav.ap.rudderActual, dt);
}

function reportServoFailure(nav: Nav, dt: number): void {
  const { ap } = nav;
  ap.servoT += dt;
  if (ap.servoT <= NAV_DATA.servo.s || ap.emergency) return;
  ap.emergency = SERVO_LOST;
  nav.log('EMERGENCY-11 SERVO LOOP — rudder holds position. Escalate: FU-2, then NFU.', 'alarm');
}

/** Turns the ship by changing the heading of both gyros. That of a failed No.1 stays NaN. */
export function turnShip({ gyro, sim, underWay, weather }: Nav, rudder: number, dt: number): void {
  if (!underWay) return;
  const way = Math.min(1, Math.abs(sim.shipSpd));
  const turn = (rudder * 0.05 * (0.35 + 0.65 * way) + weather.yaw) * dt;
  gyro.g1.hdg = wrap360(gyro.g1.hdg + turn);
  gyro.g2.hdg = wrap360(gyro.g2.hdg + turn);
}

export function watchSteeringGear(nav: Nav): void {
  if (servoFailed(nav)) return;
  const { ap, sim } = nav;
  if (sim.steer.bridgeFail) {
    if (ap.emergency) return;
    ap.emergency = GEAR_LOST;
    nav.log(
      'EMERGENCY-11 STEERING — the steering gear is not answering the bridge (no pump / hydraulic lock / LOCAL control). Escalate: FU-2, then NFU; call the steering flat.',
      'alarm',
    );
  } else if (ap.emergency === GEAR_LOST) {
    ap.emergency = null;
    ap.servoT = 0;
    nav.log('Steering restored — the gear is answering the bridge again');
  }
}
