/**
 * The drive motor and its starter. It starts on the 65 % tap of an auto-transformer, where it draws 2.5 times its full-load
 * current instead of six times. Then the star point opens and the run contactor closes, without interrupting the supply.
 */
import { lag } from '../../base/maths';
import type { Thruster } from './thruster';
import { THR_DATA } from './thruster-tables';

const { flc, hydPumpKw, pitchMax, ratedKw, ratedRpm, tapAmpsMult } = THR_DATA;
const STAR_S = 0.4;
const TAP_S = 9;
const FAILED_TAP_S = 10;
const TRANSITION_S = 0.6;
const TRANSITION_KW = 2400;
const UP_TO_SPEED = 0.88; // share of the rated speed

/** Torque that the blades need at an angle, as a share of full load. */
export const bladeLoad = (pitch: number): number => 0.05 + 0.95 * (Math.abs(pitch) / pitchMax) ** 1.4;
/** Motor current at a share of full load, A. */
export const motorAmpsAt = (load: number): number => flc * (0.28 + 0.72 * load);

/** Torque as a share of full load. A rope or ice in the tunnel (`thrOlp`) adds to that of the blades. */
export const motorLoadFrac = ({ pitchActual, sim }: Thruster): number =>
  bladeLoad(pitchActual) + (sim.faults.thrOlp ? 0.45 : 0);

const pumpKw = ({ pumpRun }: Thruster): number => (pumpRun ? hydPumpKw : 0);

/** Opens all contactors. Motor and blades then come to rest by themselves. */
export function dropMotor(thruster: Thruster): void {
  thruster.pitchOrder = 0;
  thruster.thrusterRun = false;
  thruster.motorState = 'STOPPED';
  thruster.stateT = 0;
  thruster.km1 = thruster.km2 = thruster.km3 = false;
  thruster.motorAmps = 0;
}

export function tripMotor(thruster: Thruster, line: string): void {
  thruster.mainMotorTrip = true;
  dropMotor(thruster);
  thruster.log(`*** ${line} ***`, 'alarm');
}

export function failStart(thruster: Thruster, reason: string): void {
  dropMotor(thruster);
  thruster.startFail = true;
  thruster.motorRpm = 0;
  thruster.log(`*** MAIN MOTOR START FAIL — ${reason} ***`, 'alarm');
}

export function runMotor(thruster: Thruster, dt: number): void {
  if (thruster.motorState !== 'STOPPED' && !thruster.feederClosed()) {
    tripMotor(thruster, 'MAIN MOTOR TRIP — 6.6 kV supply lost (HV PNL 1 feeder open or bus dead)');
  }
  thruster.stateT += dt;
  STATES[thruster.motorState](thruster, thruster.motorRpm / ratedRpm, dt);
  if (thruster.sim.faults.thrPmsLoss && thruster.motorState !== 'STOPPED') {
    thruster.powerAvailable = false;
    tripMotor(
      thruster,
      'MAIN MOTOR TRIP — PMS power lost mid-run (POWER AVAILABLE dropped); blade angle auto-driven to zero',
    );
  }
}

function enter(thruster: Thruster, state: Thruster['motorState'], line: string): void {
  thruster.motorState = state;
  thruster.stateT = 0;
  thruster.log(line);
}

/** What each state does in a step; `speed` is the motor's share of its rated speed. */
const STATES: Record<Thruster['motorState'], (thruster: Thruster, speed: number, dt: number) => void> = {
  STOPPED(thruster, _speed, dt) {
    thruster.km1 = thruster.km2 = false;
    thruster.motorRpm = lag(thruster.motorRpm, 0, 3, dt);
    thruster.motorAmps = 0;
    const rest = pumpKw(thruster);
    // With the feeder open, the load leaves the bus at once.
    thruster.busKw = thruster.feederClosed() ? lag(thruster.busKw, rest, 2, dt) : rest;
  },

  STAR(thruster, _speed, dt) {
    thruster.km3 = true;
    thruster.motorAmps = 0;
    thruster.busKw = lag(thruster.busKw, hydPumpKw, 2, dt);
    if (thruster.stateT <= STAR_S) return;
    thruster.km1 = true;
    enter(
      thruster,
      'TAP',
      'RVAT: line contactor KM1 closed — motor accelerating on the 65 % tap (~2.5× FLC, vs ~6× DOL)',
    );
  },

  TAP(thruster, speed, dt) {
    const fails = thruster.sim.faults.thrRvatFail;
    thruster.tapTimer += dt;
    thruster.motorRpm = lag(thruster.motorRpm, ratedRpm * (fails ? 0.62 : 0.92), 3, dt);
    thruster.motorAmps = flc * tapAmpsMult * (1 - 0.6 * speed);
    thruster.busKw = 2000 * (1 - 0.55 * speed) + hydPumpKw;
    if (fails) {
      if (thruster.tapTimer > FAILED_TAP_S) failStart(thruster, 'auto-transformer transition did not complete');
    } else if (thruster.motorRpm >= UP_TO_SPEED * ratedRpm || thruster.tapTimer > TAP_S) {
      thruster.km3 = false;
      enter(
        thruster,
        'TRANSITION',
        'RVAT: transition — star point KM3 opened (auto-transformer now a series reactor)…',
      );
    }
  },

  TRANSITION(thruster, speed) {
    thruster.motorAmps = flc * (1.5 - 0.3 * speed);
    thruster.busKw = TRANSITION_KW;
    if (thruster.stateT <= TRANSITION_S) return;
    thruster.km2 = true;
    thruster.km1 = false;
    enter(
      thruster,
      'RUNNING',
      'RVAT: run contactor KM2 closed, KM1 opened — motor now DOL across 6.6 kV, transformer shorted out. THRUSTER RUN.',
    );
  },

  RUNNING(thruster, _speed, dt) {
    thruster.km2 = true;
    thruster.km1 = thruster.km3 = false;
    const load = motorLoadFrac(thruster);
    thruster.motorRpm = lag(thruster.motorRpm, ratedRpm, 2, dt);
    thruster.motorAmps = lag(thruster.motorAmps, motorAmpsAt(load) + thruster.ammeterHunt, 1.5, dt);
    thruster.busKw = lag(thruster.busKw, 150 + ratedKw * load + pumpKw(thruster), 3, dt);
  },
};

/** Temperatures and insulation. They raise alarms; none of them stops the motor. */
export function warmMotor(thruster: Thruster, dt: number): void {
  const { faults, hv, t } = thruster.sim;
  const heated = thruster.spaceHeater && hv.lv.live;
  const runs = thruster.motorState === 'RUNNING';
  const load = runs ? motorLoadFrac(thruster) : 0;
  const atRest = heated ? 35 : 25; // °C
  const winding = (runs ? 55 + 95 * load : atRest) + (faults.thrWindingTemp ? 70 : 0);
  thruster.windingTemp = lag(thruster.windingTemp, winding, runs ? 200 : 300, dt);
  thruster.deBrgTemp = lag(thruster.deBrgTemp, runs ? 45 + 40 * load : 28, 250, dt);
  thruster.ndeBrgTemp = lag(thruster.ndeBrgTemp, runs ? 43 + 38 * load : 28, 250, dt);
  thruster.gearOilTemp = lag(thruster.gearOilTemp, runs ? 32 + 26 * load : 25, 300, dt);
  thruster.insulationMohm = lag(thruster.insulationMohm, runs || heated ? 900 : 4, 120, dt);
  thruster.airDrawing = runs && (thruster.foreDraftM < 5.7 || thruster.overSpeed || Boolean(faults.thrAirDraw));
  thruster.ammeterHunt = thruster.airDrawing ? Math.sin(6 * t) * 55 * load : lag(thruster.ammeterHunt, 0, 1, dt);
}
