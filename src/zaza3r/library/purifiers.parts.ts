/** Disc-stack separators. Origin in the middle of the hood, front towards +z. */
import { MOTOR, MOTOR_PLATE } from './motors.parts';
import { MINUS_X, openBore, type Parts } from './parts';
import { tagPlate } from './plates.parts';

/** The clutch between motor and worm gear. It is the only visible part that shows whether the bowl turns. */
const CLUTCH: Parts = [
  ['lathe', [[0.03, -0.06], [0.1, -0.05], [0.1, 0.05], [0.03, 0.06]], [0, 0, 0], 'handwheel', { axis: 'x', live: 'rotor', sides: 12 }],
  ['box', [0.03, 0.1, 0.035, 0], [0, 0, 0], 'handwheel', { axis: 'x', live: 'rotor', ring: [3, 0.09] }],
];
const PURIFIER: Parts = [
  ['lathe', [[0.56, -0.7], [0.56, -0.66], [0.48, -0.62], [0.44, -0.5], [0.44, -0.34], [0.5, -0.28], [0.5, -0.24]], [0, 0, 0], 'state', { live: 'body', colour: 'frame', sides: 20 }],
  ['lathe', [[0.52, -0.24], [0.52, -0.19], [0.48, -0.18], [0.47, -0.02], [0.43, 0.14], [0.33, 0.27], [0.16, 0.36]], [0, 0, 0], 'steel', { sides: 20 }],
  ['bolts', [6, 0.505, 0.024, 0.1], [0, -0.21, 0], 'bolt'],
  ['lathe', [[0.16, 0.34], [0.18, 0.35], [0.18, 0.4], [0.11, 0.42], [0.11, 0.56], [0.13, 0.57], [0.13, 0.62], [0.05, 0.64], [0.05, 0.7]], [0, 0, 0], 'cast', { sides: 14 }],
  ['bolts', [4, 0.155, 0.016, 0.05], [0, 0.4, 0], 'bolt'],
  // oil in from above, clean oil and water out on the sides
  ['tube', [0.045, [0, 0.68, 0], [0, 0.8, 0], [-0.36, 0.8, 0]], [0, 0, 0], 'steel'],
  ['tube', [0.045, [0.08, 0.5, 0], [0.36, 0.5, 0]], [0, 0, 0], 'steel'],
  ['tube', [0.035, [0, 0.47, -0.08], [0, 0.47, -0.34]], [0, 0, 0], 'steel'],
  ['flange', [0.045], [-0.38, 0.8, 0], 'cast', { axis: 'x' }],
  ['lathe', openBore(0.045), [-0.39, 0.8, 0], 'cowl', MINUS_X],
  ['lathe', openBore(0.045), [0.39, 0.5, 0], 'cowl', { axis: 'x' }],
  ['lathe', openBore(0.035), [0, 0.47, -0.37], 'cowl', { axis: 'z', turn: [0, 180, 0] }],
  ['flange', [0.045], [0.38, 0.5, 0], 'cast', { axis: 'x' }],
  ['flange', [0.035], [0, 0.47, -0.36], 'cast', { axis: 'z' }],
  ['lathe', [[0.05, 0], [0.05, 0.03], [0, 0.03]], [0, -0.42, 0.42], 'brass', { axis: 'z', sides: 10 }],  // oil of the worm gear
  ['lathe', [[0.2, 0], [0.2, 0.08], [0.13, 0.12], [0.09, 0.2]], [0.4, -0.45, 0], 'frame', { axis: 'x', sides: 14 }],
  ['unit', CLUTCH, [0.67, -0.45, 0]],
  ['ring', [0.15, 0.008], [0.62, -0.45, 0], 'yellow', { axis: 'x', sides: 10, row: [2, [0.1, 0, 0]] }],
  ['box', [0.008, 0.12, 0.022, 0], [0.67, -0.45, 0], 'yellow', { axis: 'x', ring: [6, 0.152] }],
  ['unit', MOTOR, [0.97, -0.45, 0], [0.68, 0.68, 0.68], { turn: [0, 180, 0] }],
  ['unit', MOTOR_PLATE, [0.97, -0.45, 0.182], 0.7],
  ['plate', [[[-0.2, -0.25], [0.2, -0.25], [0.12, -0.12], [-0.12, -0.12]], 0.3], [0.97, -0.45, 0], 'frame', { turn: [0, 90, 0] }],
];
export const purifier3d = ({ tag = '', scale = 1 }: { tag?: string; scale?: number } = {}): Parts => [
  ['unit', PURIFIER, [0, 0, 0], scale],
  ['unit', tagPlate(tag, 0.07 * scale), [0, -0.56 * scale, 0.475 * scale]],
];
