/** The blades: pitch servo, overload protection of the motor, and thrust. */
import { clamp, lag } from '../../base/maths';
import type { Thruster } from './thruster';
import { THR_DATA } from './thruster-tables';

const { flc, hydRelief, oilPsInterlockOff, olpSetPct, olpTimer, pitchMax, ratedRpm, thrustMaxKN } = THR_DATA;
const SERVO_RATE = 4; // °/s
const OVERLOAD_A = (flc * olpSetPct) / 100;
const START_FADES = 1; // s in which the starting current dies away
const LAMP_HOLD = 8; // s, so that the lamp does not blink while the protection corrects the pitch

export function turnBlades(thruster: Thruster, dt: number): void {
  const { faults } = thruster.sim;
  const runs = thruster.motorState === 'RUNNING';
  thruster.controllerAbnormal = Boolean(faults.thrPitchFeedback) && !thruster.secured;
  if (!runs) thruster.pitchOrder = 0;
  const wanted = easeOverload(thruster, runs, dt);
  const oil = thruster.hydPress > oilPsInterlockOff && !faults.thrHydPressLow;
  const frozen = runs && thruster.controllerAbnormal && thruster.followUp === 'FOLLOW';
  if (oil && !frozen) {
    const off = (runs ? wanted : 0) - thruster.pitchActual;
    thruster.pitchActual += clamp(off, -SERVO_RATE * dt, SERVO_RATE * dt);
  }
  const pitch = thruster.pitchActual / pitchMax;
  thruster.thrustKN = runs ? thrustMaxKN * pitch * (thruster.motorRpm / ratedRpm) : lag(thruster.thrustKN, 0, 2, dt);
  if (runs && thruster.pumpRun && !faults.thrHydPressLow) {
    const servo = 8 + 4 * Math.abs(pitch); // MPa
    thruster.hydPress = clamp(thruster.hydPress + (servo - thruster.hydPress) * 0.4 * dt, 0, hydRelief);
  }
}

/** Overload protection: reduces the pitch after ten seconds until the current is down again. It never trips the motor. */
function easeOverload(thruster: Thruster, runs: boolean, dt: number): number {
  const overload = runs && thruster.stateT > START_FADES && thruster.motorAmps > OVERLOAD_A;
  thruster._olpT = overload ? thruster._olpT + dt : 0;
  thruster._mflHold = overload || thruster.autoPitchReduct ? LAMP_HOLD : Math.max(0, thruster._mflHold - dt);
  thruster.motorFullLoad = thruster._mflHold > 0;
  thruster.autoPitchReduct = thruster._olpT > olpTimer;
  if (!thruster.autoPitchReduct) return thruster.pitchOrder;
  const excess = (thruster.motorAmps - flc) / flc;
  return thruster.pitchActual * clamp(1 - 0.8 * excess, 0.2, 1);
}
