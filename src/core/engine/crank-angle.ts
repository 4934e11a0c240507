import { turnTo } from '../../base/angles';
import type { Simulation } from '../simulation';
import type { Timing } from './mecs';

/**
 * The geometry of a turning engine. One angle of the crankshaft, counted from cylinder 1's top dead centre, moves every
 * drawing of it; a cylinder's local angle runs from -180 to 180 degrees after its own top dead centre.
 */

/** Length of the connecting rod in crank throws. The longer the rod, the nearer the motion comes to a pure sine. */
export const ROD = 150 / 62;

/** The crank at `crank` degrees, as the cylinder sees it whose top dead centre lies at `tdcAbs`. */
export const localOf = (crank: number, tdcAbs: number): number => turnTo(tdcAbs, crank);

/** The same place of the turn, from -180 to just below 180 degrees. */
export const wrapped = (angle: number): number => turnTo(0, angle);

/** Degrees that the shaft turns in so many seconds of the wall clock, negative astern. */
export const turned = ({ rpm, direction }: Pick<Simulation, 'rpm' | 'direction'>, seconds: number): number =>
  (direction < 0 ? -1 : 1) * Math.abs(rpm) * 6 * seconds;

/** How far the crosshead stands below top dead centre, as a share of the stroke: 61 % at a quarter turn. */
export function descent(angle: number): number {
  const a = (angle * Math.PI) / 180;
  return (1 - Math.cos(a) + ROD - Math.sqrt(ROD * ROD - Math.sin(a) ** 2)) / 2;
}

/** One soft beat between two angles: 0, up to 1, and back. */
export const pulse = (x: number, a: number, b: number): number =>
  x <= a || x >= b ? 0 : Math.sin((Math.PI * (x - a)) / (b - a));

/* ---- what happens in a cylinder at a local angle ---- */

export const injecting = (angle: number, { firing, soi, eoi }: Timing): boolean =>
  firing && angle >= soi && angle <= eoi;

/** Starting air is let in. */
export const piloted = (angle: number, { piloting, pilotOpen, pilotClose }: Timing): boolean =>
  piloting && angle >= pilotOpen && angle <= pilotClose;

/** The piston itself uncovers the scavenge ports, so they open alike on both sides of bottom dead centre. */
export const portsOpen = (angle: number, { spo }: Timing): boolean => Math.abs(angle) >= spo;

/** Where injection, exhaust valve and ports begin and end, as local angles. */
export const eventAngles = ({ soi, evo, evc, spo, spc }: Timing) => ({
  SOI: wrapped(soi),
  EVO: wrapped(evo),
  EVC: wrapped(evc),
  SPO: wrapped(spo),
  SPC: wrapped(spc),
});

/** bar at the top of a pressure scale, with a little room above the highest point. */
export const pressureTop = ({ pmax, pcomp }: Timing): number => 1.12 * Math.max(pmax, pcomp, 60);
