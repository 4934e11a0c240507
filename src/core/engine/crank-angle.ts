/**
 * Geometry of the crank drive. All drawings follow one crank angle, counted from cylinder 1's top dead centre. A
 * cylinder's local angle runs from -180 to 180 degrees after its own top dead centre.
 */
import { shortestTurn, wrap180 } from '../../base/angles';
import type { Simulation } from '../simulation';
import type { Timing } from './mecs';

/** Length of the connecting rod, in crank radii. The longer the rod, the closer the motion comes to a sine. */
export const ROD_RATIO = 150 / 62;

/** Local angle, at crank angle `crank`, of the cylinder whose top dead centre lies at `tdcAbs`. */
export const localOf = (crank: number, tdcAbs: number): number => shortestTurn(tdcAbs, crank);

/** Degrees that the shaft turns in so many seconds of real time, negative astern. */
export const degreesTurned = ({ rpm, direction }: Pick<Simulation, 'rpm' | 'direction'>, seconds: number): number =>
  (direction < 0 ? -1 : 1) * Math.abs(rpm) * 6 * seconds;

/** How far the crosshead stands below top dead centre, as a share of the stroke: 61 % at a quarter turn. */
export function crossheadDescent(angle: number): number {
  const a = (angle * Math.PI) / 180;
  return (1 - Math.cos(a) + ROD_RATIO - Math.sqrt(ROD_RATIO * ROD_RATIO - Math.sin(a) ** 2)) / 2;
}

/** Half a sine wave between two angles: from 0 up to 1 and back. */
export const pulse = (x: number, a: number, b: number): number =>
  x <= a || x >= b ? 0 : Math.sin((Math.PI * (x - a)) / (b - a));

/* ---- what happens in a cylinder at a local angle ---- */

/** True while fuel is injected. */
export const isInjecting = (angle: number, { firing, soi, eoi }: Timing): boolean =>
  firing && angle >= soi && angle <= eoi;

/** True while starting air is admitted. */
export const isStartValveOpen = (angle: number, { piloting, pilotOpen, pilotClose }: Timing): boolean =>
  piloting && angle >= pilotOpen && angle <= pilotClose;

/** The ports open and close equally far from bottom dead centre, since the piston itself uncovers them. */
export const areScavengePortsOpen = (angle: number, { spo }: Timing): boolean => Math.abs(angle) >= spo;

/** Local angles at which injection begins and exhaust valve and scavenge ports open and close. */
export const eventAngles = ({ soi, evo, evc, spo, spc }: Timing) => ({
  SOI: wrap180(soi),
  EVO: wrap180(evo),
  EVC: wrap180(evc),
  SPO: wrap180(spo),
  SPC: wrap180(spc),
});

/** Top of a pressure scale in bar, with a little room above the highest pressure. */
export const pressureScaleTop = ({ pmax, pcomp }: Timing): number => 1.12 * Math.max(pmax, pcomp, 60);
