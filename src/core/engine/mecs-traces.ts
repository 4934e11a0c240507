import { clamp } from '../../base/maths';
import type { Timing } from './mecs';

const FIRING_RISE = 14; // degrees after top dead centre to the highest pressure
const BLOWDOWN = 16; // degrees from exhaust opening until the cylinder is empty

/** Local angle at which the exhaust valve closes, before top dead centre. */
const exhaustClosesAt = (timing: Pick<Timing, 'evc'>): number => timing.evc - 360;

/** A trapezoid: 1 from `a` to `b`, rising and falling over `ramp` on either side. */
const trapezoid = (angle: number, a: number, b: number, ramp: number): number =>
  clamp(Math.min(angle - (a - ramp), b + ramp - angle) / ramp, 0, 1);

/** Pressure above scavenge air before top dead centre, bar. */
function compressed(angle: number, timing: Timing, scavenge: number): number {
  const closed = exhaustClosesAt(timing);
  return Math.max(timing.pcomp - scavenge, 0) * Math.max(0, 1 - angle / closed) ** 2.4;
}

/**
 * Pressure above scavenge air from top dead centre until the exhaust valve opens, bar. Without combustion it falls as
 * it rose.
 */
function expanded(angle: number, timing: Timing, scavenge: number): number {
  const { pcomp, pmax, firing } = timing;
  if (!firing) return compressed(-angle, timing, scavenge);
  const peak = Math.max(pmax, pcomp);
  if (angle <= FIRING_RISE) {
    return pcomp + (peak - pcomp) * Math.sin(((angle / FIRING_RISE) * Math.PI) / 2) - scavenge;
  }
  return Math.max(peak * (FIRING_RISE / angle) ** 1.25 - scavenge, 0);
}

/** Cylinder pressure, bar. */
function pressureAt(angle: number, timing: Timing): number {
  const scavenge = Math.max(timing.scavP + 1, 1);
  if (angle <= 0) return scavenge + compressed(angle, timing, scavenge);
  const left = clamp(1 - (angle - timing.evo) / BLOWDOWN, 0, 1);
  return scavenge + expanded(Math.min(angle, timing.evo), timing, scavenge) * left;
}

/** Order to the injection and exhaust actuator: positive for fuel or starting air, negative for an open exhaust valve. */
function fivaAt(angle: number, timing: Timing): number {
  let order = 0;
  if (timing.firing) order += trapezoid(angle, timing.soi, timing.eoi, 2);
  if (timing.piloting) order += 0.5 * trapezoid(angle, timing.pilotOpen, timing.pilotClose, 3);
  if (angle > timing.evo - 4 || angle < exhaustClosesAt(timing)) order -= 0.7;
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
function liftAt(angle: number, timing: Pick<Timing, 'evo' | 'evc'>): number {
  if (angle >= timing.evo) return Math.min((angle - timing.evo) / 12, 1);
  return clamp((exhaustClosesAt(timing) - angle) / 14, 0, 1);
}

/**
 * What a pressure sensor and three position sensors would show at a crank angle, from -180 to 180 degrees after the
 * cylinder's own top dead centre. Scope and moving engine use the same functions, so they always agree.
 */
export const TRACES = { pressureAt, fivaAt, plungerAt, liftAt };
