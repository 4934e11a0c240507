/**
 * An oil burner, at size 1, with the near half of its housing cut away. The origin is where its axis meets the lagging; x points out.
 */
import type { Part, Parts } from '../../zaza3r/library/parts';
import { HALF, sawn } from '../../zaza3r/library/section-cuts';
import type { Vec2 } from '../../zaza3r/library/shapes';
import { BURNER_MOUTH } from './chamber.parts';

const O = [0, 0, 0] as const;
const X = { axis: 'x', sides: 32 } as const;

/** The brick cone in which oil and air mix, in a wall of thickness `deep`. */
const quarl = (deep: number): Vec2[] =>
  [[0.29, -deep - 0.03], [BURNER_MOUTH, -deep - 0.03], [BURNER_MOUTH, -0.03], [0.17, -0.03], [0.17, -0.12], [0.29, -deep - 0.03]];
const HOUSING: Vec2[] = [[0.325, 0.04], [0.35, 0.04], [0.35, 0.42], [0.3, 0.47], [0.06, 0.47], [0.06, 0.445], [0.29, 0.445], [0.325, 0.41], [0.325, 0.04]];
/** Vanes that swirl the air, which keeps the flame stable. */
const VANES: Parts = Array.from({ length: 10 }, (_, i): Part =>
  ['unit', [['box', [0.13, 0.16, 0.012, 0], [0, 0.2, 0], 'plate', { turn: [0, 35, 0] }]], [0.06, 0, 0], 1, { turn: [36 * i + 18, 0, 0] }]);

/** For a wall of thickness `deep`. */
export const sawnBurner = (deep: number): Parts => [
  ...sawn([
    ['lathe', quarl(deep), O, 'bronze', X],
    ['lathe', [[0.17, -0.028], [0.42, -0.028], [0.42, 0.03], [0.17, 0.03], [0.17, -0.028]], O, 'steel', X],
    ['bolts', [8, 0.385, 0.03, 0.05], [0.035, 0, 0], 'bolt', { axis: 'x' }],
    ['lathe', HOUSING, O, 'blue', X],
    ...VANES,
  ], HALF),
  // the gun reaches through to the mouth; as usual in section drawings, it is not cut
  ['cylinder', [0.03, 1], [0.36, 0, 0], 'steel', { axis: 'x', sides: 12 }],
  ['lathe', [[0.045, 0], [0.045, 0.06], [0.018, 0.1], [0, 0.1]], [-0.13, 0, 0], 'brass', { axis: 'x', turn: [0, 180, 0], sides: 14 }],
];
export const NOZZLE_TIP_X = -0.23;
