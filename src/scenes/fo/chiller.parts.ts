/**
 * The gas-oil chiller: compressor and motor on top of a frame, evaporator and condenser below. Front at +z, origin at
 * the foot.
 */

import { motorFrame3d } from '../../zaza3r/library/motors.parts';
import { ALONG_X, type Parts } from '../../zaza3r/library/parts';
import { COMPRESSOR_FOOT, compressor3d } from '../../zaza3r/library/refrigeration.parts';

const DECK = 0.66, SHELL = { y: 0.36, z: 0.2, half: 0.62 };  // m
const SIZE = 0.62;  // scale of the library's compressor
const SHAFT = DECK - COMPRESSOR_FOOT * SIZE;

/** Brine connections of the evaporator, the shell in front. Brine flows aft. */
export const CHILLER_PORTS = {
  in: [-SHELL.half - 0.18, SHELL.y, SHELL.z],
  out: [SHELL.half + 0.18, SHELL.y, SHELL.z],
} as const;

const HEAD = [[0.16, 0], [0.2, 0], [0.2, 0.05], [0.16, 0.05], [0.12, 0.1], [0, 0.12]] as const;
export const CHILLER: Parts = [
  ['box', [1.5, 0.08, 0.08, 0], [0, 0.04, -0.38], 'cast', { row: [2, [0, 0, 0.76]] }],
  ['box', [0.07, DECK - 0.1, 0.07, 0], [-0.7, DECK / 2, -0.38], 'cast', { row: [2, [1.4, 0, 0]] }],
  ['box', [0.07, DECK - 0.1, 0.07, 0], [-0.7, DECK / 2, 0.38], 'cast', { row: [2, [1.4, 0, 0]] }],
  ['box', [1.5, 0.06, 0.84, 0], [0, DECK - 0.03, 0], 'cast'],
  // lagged evaporator, and the condenser behind it
  ['lathe', [[0.17, -SHELL.half], [0.17, SHELL.half]], [0, SHELL.y, SHELL.z], 'insul', { axis: 'x', sides: 16 }],
  ['lathe', [[0.15, -SHELL.half], [0.15, SHELL.half]], [0, SHELL.y, -SHELL.z], 'seaGreen', { axis: 'x', sides: 16 }],
  ['lathe', HEAD, [SHELL.half, SHELL.y, -SHELL.z], 'cast', { axis: 'x', sides: 14, row: [2, [0, 0, 2 * SHELL.z]] }],
  ['lathe', HEAD, [-SHELL.half, SHELL.y, -SHELL.z], 'cast', { axis: 'x', turn: [0, 180, 0], sides: 14, row: [2, [0, 0, 2 * SHELL.z]] }],
  ['tube', [0.045, CHILLER_PORTS.in, [-SHELL.half, SHELL.y, SHELL.z]], [0, 0, 0], 'steel'],
  ['tube', [0.045, [SHELL.half, SHELL.y, SHELL.z], CHILLER_PORTS.out], [0, 0, 0], 'steel'],
  ['plate', [[[-0.2, -0.3], [0.2, -0.3], [0.16, -0.05], [-0.16, -0.05]], 0.05], [-0.4, SHELL.y, SHELL.z], 'cast', { ...ALONG_X, row: [2, [0.8, 0, 0]] }],
  ['plate', [[[-0.2, -0.3], [0.2, -0.3], [0.16, -0.05], [-0.16, -0.05]], 0.05], [-0.4, SHELL.y, -SHELL.z], 'cast', { ...ALONG_X, row: [2, [0.8, 0, 0]] }],
  // compressor, motor with its foot, and coupling
  ['unit', compressor3d(4), [-0.32, SHAFT, 0], SIZE],
  ['unit', motorFrame3d({ R: 0.17, L: 0.34 }), [0.42, SHAFT, 0], 1, { turn: [0, 180, 0] }],
  ['box', [0.3, SHAFT - DECK - 0.12, 0.26, 0], [0.42, DECK + (SHAFT - DECK - 0.12) / 2, 0], 'cast'],
  ['lathe', [[0.08, -0.05], [0.08, 0.05]], [0.12, SHAFT, 0], 'yellow', { axis: 'x', sides: 12 }],
  // hot gas to the condenser, cold gas from the evaporator
  ['tube', [0.025, [-0.6, SHAFT + 0.26, -0.07], [-0.6, SHAFT + 0.36, -0.07], [-0.6, SHAFT + 0.36, -0.34], [-0.6, SHELL.y, -0.34]], [0, 0, 0], 'bronze'],
  ['tube', [0.035, [-0.6, SHAFT + 0.3, 0.08], [-0.6, SHAFT + 0.42, 0.08], [-0.6, SHAFT + 0.42, 0.36], [-0.6, SHELL.y, 0.36]], [0, 0, 0], 'insul'],
];
