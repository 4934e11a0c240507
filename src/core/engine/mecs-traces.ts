import { clamp } from '../../base/maths';
import type { Timing } from './mecs';

/**
 * What a pressure tap and three position sensors would show at a crank angle, from -180 to 180 degrees after the
 * cylinder's own top dead centre. Scope and moving engine draw from the same functions, so they never disagree.
 */
const FIRING_RISE = 14; // degrees after top dead centre to the highest pressure
const BLOWDOWN = 16; // degrees from exhaust opening until the cylinder is empty

/** The angle at which the exhaust valve shuts, before top dead centre. */
const shuts = (timing: Timing): number => timing.evc - 360;

/** 0, a rise over `ramp`, 1 from `a` to `b`, a fall over `ramp`, 0. */
const shape = (angle: number, a: number, b: number, ramp: number): number =>
  clamp(Math.min(angle - (a - ramp), b + ramp - angle) / ramp, 0, 1);

/** bar at an angle after the gas began to expand at `from`, never below the scavenge air */
const expanded = (angle: number, from: number, peak: number, scavenge: number): number =>
  Math.max(peak * (from / Math.max(angle, from)) ** 1.25, scavenge);

/** bar */
function pressureAt(angle: number, timing: Timing): number {
  const { pcomp, evo, firing } = timing;
  const scavenge = Math.max(timing.scavP + 1, 1);
  const peak = firing ? Math.max(timing.pmax, pcomp) : pcomp;
  const closed = shuts(timing);
  if (angle <= closed) return scavenge;
  if (angle <= 0) return scavenge + (pcomp - scavenge) * Math.max(0, (angle - closed) / -closed) ** 2.4;
  if (firing && angle <= FIRING_RISE) {
    return pcomp + (peak - pcomp) * Math.sin(((angle / FIRING_RISE) * Math.PI) / 2);
  }
  const from = firing ? FIRING_RISE : 0.01;
  if (angle <= evo) return expanded(angle, from, peak, scavenge);
  const left = Math.max(0, 1 - (angle - evo) / BLOWDOWN);
  return scavenge + (expanded(evo, from, peak, scavenge) - scavenge) * left;
}

/** Order to the injection and exhaust actuator: fuel above, exhaust valve open below. */
function fivaAt(angle: number, timing: Timing): number {
  let order = 0;
  if (timing.firing) order += shape(angle, timing.soi, timing.eoi, 2);
  if (timing.piloting) order += 0.5 * shape(angle, timing.pilotOpen, timing.pilotClose, 3);
  if (angle > timing.evo - 4 || angle < shuts(timing)) order -= 0.7;
  return order;
}

/** Stroke of the fuel plunger, 0 to 1. */
function plungerAt(angle: number, timing: Timing): number {
  const { soi, eoi, evo } = timing;
  if (!timing.firing || angle < soi) return 0;
  const stroke = Math.min(timing.idx / 105, 1);
  if (angle <= eoi) return (stroke * (angle - soi)) / Math.max(eoi - soi, 0.1);
  return stroke * clamp(1 - (angle - evo) / 30, 0, 1);
}

/** Lift of the exhaust valve, 0 to 1. */
function liftAt(angle: number, timing: Timing): number {
  if (angle >= timing.evo) return Math.min((angle - timing.evo) / 12, 1);
  return clamp((shuts(timing) - angle) / 14, 0, 1);
}

export const TRACES = { pressureAt, fivaAt, plungerAt, liftAt };
