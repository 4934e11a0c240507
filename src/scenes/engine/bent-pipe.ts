import { Vector3 } from 'three';
import type { PAL } from '../../zaza3r/library/materials';
import type { Part } from '../../zaza3r/library/parts';
import { centreLine, type Vec3 } from '../../zaza3r/library/shapes';

/** A pipe with bends and as few faces as its size allows, because an engine has hundreds of them. */
export const bentPipe = (radius: number, paint: keyof typeof PAL, points: readonly Vec3[], sides = 6): Part => {
  const corners = points.map(p => new Vector3(...p));
  const stations = centreLine(corners, 4 * radius, 3).map(({ at: { x, y, z } }) => [x, y, z, radius] as const);
  return ['horn', stations, [0, 0, 0], paint, { sides }];
};
