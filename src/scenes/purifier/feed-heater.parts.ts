/** The library's heater with a steam inlet on top and a steam trap for the condensate. */

import type { Parts } from '../../zaza3r/library/parts';
import { PORTS } from '../../zaza3r/library/ports';
import { heater3d } from '../../zaza3r/library/process-units.parts';

export const HEATER_SCALE = 0.75;
export const HEATER_PORTS = { ...PORTS.heater3d, steam: [0, 0.54, 0] } as const;

const FLOOR = -0.72;  // m below the shell's axis
const STEAM_SIDE: Parts = [
  ['lathe', [[0.11, 0.3], [0.11, 0.36], [0.05, 0.4], [0.05, 0.52]], [0, 0, 0], 'insul', { sides: 12 }],
  ['flange', [0.05], [0, 0.53, 0], 'cast'],
  ['tube', [0.026, [0.17, -0.3, 0], [0.17, -0.44, 0], [0.17, -0.44, -0.42], [0.17, FLOOR, -0.42]], [0, 0, 0], 'steel'],
  ['lathe', [[0, -0.09], [0.07, -0.07], [0.085, 0], [0.085, 0.04], [0.1, 0.04], [0.1, 0.06], [0, 0.07]], [0.17, -0.44, -0.25], 'cast', { sides: 12 }],
  ['plate', [[[-0.24, 0], [0.24, 0], [0.2, 0.26], [-0.2, 0.26]], 0.1], [-0.28, FLOOR, 0], 'cast', { turn: [0, 90, 0], row: [2, [0.56, 0, 0]] }],
];
export const feedHeater = (tag: string): Parts => [
  ['unit', heater3d({ tag }), [0, 0, 0]],
  ['unit', STEAM_SIDE, [0, 0, 0]],
];
