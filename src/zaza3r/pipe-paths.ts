/** Helpers for laying the pipes of a room. */
import type { Vec3 } from './library/shapes';

/** Radius of a pipe in the scenes, m, by its nominal bore in mm. */
export const pipeRadius = (mm: number): number => 0.06 * Math.sqrt(mm / 80);

/** A path from one point on. Each step gives the coordinates that change, so all legs run along the axes. */
export function via(from: Vec3, ...steps: readonly { x?: number; y?: number; z?: number }[]): Vec3[] {
  const way: Vec3[] = [[...from]];
  for (const { x, y, z } of steps) {
    const [px, py, pz] = way[way.length - 1];
    way.push([x ?? px, y ?? py, z ?? pz]);
  }
  return way;
}

/** The same path from its other end: a line from outside is laid from the machine, but flows towards it. */
export const reversedPath = (way: readonly Vec3[]): Vec3[] => [...way].reverse();
