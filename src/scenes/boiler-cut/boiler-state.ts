/** The state that the cutaway boiler shows, read from the plant. Shares from 0 to 1 unless stated otherwise. */
import { clamp } from '../../base/maths';
import type { Simulation } from '../../core/simulation';
import { BLR_DATA } from '../../plant/boiler/boiler-tables';

export interface BoilerCutState {
  /** bar */
  press: number;
  /** mm from the normal water level */
  level: number;
  flame: number;
  /** Firing rate. */
  fire: number;
  /** Circulation of the water. */
  conv: number;
  /** Red heat of the furnace crown when it is fired without water above it. */
  glow: number;
  purge: number;
  spark: number;
  alarm: number;
  trip: number;
  /** Blinking of the lockout lamp before a lockout. */
  alarmPulse: number;
  sv: number;
  steamVol: number;
  /** Opening of the air damper; 1 is its position for purge and full load. */
  air: number;
  eye: number;
}

export const boilerCutState = (): BoilerCutState => ({
  press: 0,
  level: 0,
  flame: 0,
  fire: 0,
  conv: 0,
  glow: 0,
  purge: 0,
  spark: 0,
  alarm: 0,
  trip: 0,
  alarmPulse: 0,
  sv: 0,
  steamVol: 0,
  air: 0,
  eye: 0,
});

/** Position of the damper's servomotor for purge and full load, %. */
export const SERVO_AT_FULL_LOAD = 67;
/** Other damper positions, as shares of `SERVO_AT_FULL_LOAD`. */
export const DAMPER = { ignition: 22 / SERVO_AT_FULL_LOAD, least: 33 / SERVO_AT_FULL_LOAD } as const;
const GLOWS = 50; // mm below the cut-out level at which the crown is fully red
const POST_IGNITION = 3; // s that the arc stays on after the flame has lit

/** Opening of the air damper, as a share of its position at full load. */
export const damperOpening = ({ burner, flame, firingRate, postPurge }: Simulation['boiler']): number =>
  ({
    STOPPED: Number(postPurge > 0),
    PURGE: 1,
    IGNITION: DAMPER.ignition,
    FIRING: DAMPER.least + (1 - DAMPER.least) * clamp((Number(flame) * firingRate - 1 / 3) * 1.5, 0, 1),
  })[burner];

export const isLevelInAlarm = (level: number): boolean => level < BLR_DATA.lvlLo || level > BLR_DATA.lvlHi;

export function mirrorBoiler({ boiler }: Simulation, state: BoilerCutState): void {
  const { burner, flame, fireTimer } = boiler;
  const rate = flame ? clamp(boiler.firingRate, 0, 1) : 0;
  const lit = flame ? 0.35 + 0.65 * rate : 0;
  const arcs = (burner === 'IGNITION' && !flame) || (burner === 'FIRING' && flame && fireTimer < POST_IGNITION);
  state.press = boiler.steamP;
  state.level = clamp(boiler.level, -250, 250);
  state.flame = lit;
  state.fire = rate;
  state.conv = lit;
  state.purge = Number(burner === 'PURGE' || boiler.postPurge > 0);
  state.air = damperOpening(boiler);
  state.eye = Number(flame);
  state.spark = Number(arcs);
  state.glow = Number(lit > 0) * clamp((BLR_DATA.lvlLoLo - state.level) / GLOWS, 0, 1); // happens only if the low-water cut-out fails
  state.alarm = Number(isLevelInAlarm(state.level));
  state.trip = Number(boiler.lockout);
  state.sv = Number(boiler.safetyValveOpen);
  state.steamVol = clamp(state.press / 8, 0, 1);
}

/** All mirrored values in one line. */
export function boilerSignature(state: BoilerCutState): string {
  const { press, level, flame, fire, conv, glow, air, eye, purge, spark, alarm, trip, sv, steamVol } = state;
  const shares = [flame, fire, conv, glow, air].map(share => share.toFixed(2));
  const flags = [purge, spark, alarm, trip, sv].join('/');
  return [press.toFixed(2), level.toFixed(0), ...shares, eye, flags, steamVol.toFixed(2)].join('|');
}
