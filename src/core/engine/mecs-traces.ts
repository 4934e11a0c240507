import { clamp } from '../../base/maths';
import type { Timing } from './mecs';

/**
 * What a pressure tap and three position sensors would show at a crank angle, from -180 to 180 degrees after the
 * cylinder's own top dead centre. Scope and moving engine draw from the same functions, so they never disagree.
 */
const FIRING_RISE = 14; // degrees after top dead centre to the highest pressure
const BLOWDOWN = 16; // degrees from exhaust opening until the cylinder is empty

/** The angle at which the exhaust valve shuts, before top dead centre. */
const shuts = (timing: Pick<Timing, 'evc'>): number => timing.evc - 360;

/** 0, a rise over `ramp`, 1 from `a` to `b`, a fall over `ramp`, 0. */
const shape = (angle: number, a: number, b: number, ramp: number): number =>
  clamp(Math.min(angle - (a - ramp), b + ramp - angle) / ramp, 0, 1);

/** bar above the scavenge air, before top dead centre */
function compressed(angle: number, timing: Timing, scavenge: number): number {
  const closed = shuts(timing);
  return Math.max(timing.pcomp - scavenge, 0) * Math.max(0, 1 - angle / closed) ** 2.4;
}

/** bar above the scavenge air, up to the opening of the exhaust valve. A charge that did not fire springs back as it was compressed. */
function expanded(angle: number, timing: Timing, scavenge: number): number {
  const { pcomp, pmax, firing } = timing;
  if (!firing) return compressed(-angle, timing, scavenge);
  const peak = Math.max(pmax, pcomp);
  if (angle <= FIRING_RISE) {
    return pcomp + (peak - pcomp) * Math.sin(((angle / FIRING_RISE) * Math.PI) / 2) - scavenge;
  }
  return Math.max(peak * (FIRING_RISE / angle) ** 1.25 - scavenge, 0);
}

/** bar */
function pressureAt(angle: number, timing: Timing): number {
  const scavenge = Math.max(timing.scavP + 1, 1);
  if (angle <= 0) return scavenge + compressed(angle, timing, scavenge);
  const left = clamp(1 - (angle - timing.evo) / BLOWDOWN, 0, 1);
  return scavenge + expanded(Math.min(angle, timing.evo), timing, scavenge) * left;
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
function liftAt(angle: number, timing: Pick<Timing, 'evo' | 'evc'>): number {
  if (angle >= timing.evo) return Math.min((angle - timing.evo) / 12, 1);
  return clamp((shuts(timing) - angle) / 14, 0, 1);
}

export const TRACES = { pressureAt, fivaAt, plungerAt, liftAt };
