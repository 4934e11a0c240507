/** Screw compressors in their canopies, and the air-cooled emergency compressor. +z is the operating side. */

import { MOTOR } from '../../zaza3r/library/motors.parts';
import { arc, mirrored } from '../../zaza3r/library/outlines';
import { ALONG_X, MINUS_X, type Parts } from '../../zaza3r/library/parts';
import { nameplate } from '../../zaza3r/library/plates.parts';
import type { Vec2 } from '../../zaza3r/library/shapes';

const FAN: Parts = [
  ['lathe', [[0.07, -0.02], [0.07, 0.03], [0, 0.04]], [0, 0, 0], 'handwheel', { live: 'rotor' }],
  ['box', [0.2, 0.012, 0.09, 0], [0, 0, 0], 'handwheel', { live: 'rotor', ring: [5, 0.16] }],
];

/** Screw compressor, 250 to 300 m3/h at 8 bar, 53 kW: 1.5 m long, 1.3 m high. */
const SCREW: Parts = [
  ['box', [1.56, 0.1, 0.98], [0, 0.09, 0], 'dark'],
  ['box', [0.1, 0.04, 0.1, 0], [-0.66, 0.02, -0.4], 'cowl', { row: [2, [1.32, 0, 0]] }],
  ['box', [0.1, 0.04, 0.1, 0], [-0.66, 0.02, 0.4], 'cowl', { row: [2, [1.32, 0, 0]] }],
  ['box', [1.5, 0.42, 0.92, 0.02], [0, 0.35, 0], 'insul'],
  ['box', [1.508, 0.26, 0.928, 0.02], [0, 0.69, 0], 'state', { live: 'body' }],
  ['box', [1.5, 0.42, 0.92, 0.02], [0, 1.03, 0], 'insul'],
  ['box', [0.6, 0.34, 0.012, 0.004], [0.38, 1.03, 0.462], 'plate'],
  ['box', [0.56, 0.02, 0.012, 0], [0.38, 0.89, 0.468], 'cowl', { row: [8, [0, 0.04, 0]] }],
  ['box', [0.012, 0.02, 0.7, 0], [0.756, 0.24, 0], 'cowl', { row: [7, [0, 0.035, 0]] }],
  ['box', [0.015, 0.12, 0.025, 0], [-0.02, 0.4, 0.47], 'cowl'],
  // the cooler's fan blows upwards through its guard
  ['lathe', [[0.31, 0], [0.31, 0.07], [0.28, 0.07], [0.28, 0]], [0.38, 1.24, 0], 'cast'],
  ['unit', FAN, [0.38, 1.28, 0]],
  ['ring', [0.09, 0.005], [0.38, 1.315, 0], 'steel'],
  ['ring', [0.19, 0.005], [0.38, 1.315, 0], 'steel'],
  ['box', [0.58, 0.006, 0.008, 0], [0.38, 1.315, 0], 'steel', { ring: [2, 0] }],
  // control box and delivery
  ['box', [0.34, 0.26, 0.06], [-0.44, 1.04, 0.485], 'dark'],
  ['box', [0.16, 0.09, 0.01, 0], [-0.47, 1.08, 0.518], 'lamp'],
  ['cylinder', [0.022, 0.03], [-0.35, 0.97, 0.52], 'yellow', { axis: 'z' }],
  ['lathe', [[0.045, 0], [0.08, 0], [0.08, 0.03], [0.045, 0.03]], [0.752, 0.78, 0], 'cast', { axis: 'x' }],
];
export const SCREW_PORT = [0.78, 0.78, 0] as const;
export const screwCompressor = (title: string, ...rows: string[]): Parts => [
  ['unit', SCREW, [0, 0, 0]],
  ['unit', nameplate(0.62, 0.18, title, ...rows), [-0.4, 0.36, 0.462]],
];

const finned = (r: number, h: number, fins: number): readonly Vec2[] => [
  ...Array.from({ length: fins }, (_, i) => (i * h) / fins).flatMap((y): Vec2[] =>
    [[r, y], [1.35 * r, y + 0.004], [1.35 * r, y + 0.012], [r, y + 0.016]]),
  [r, h], [0, h],
];
const HOUSING = mirrored([[0.2, 0], [0.2, 0.03], [0.15, 0.06], [0.15, 0.24], [0.1, 0.3]]);
const GUARD = mirrored([[0.25, -0.2], [0.254, -0.2], ...arc(0.254, 0, 90, 5)]).concat(arc(0.25, 180, 0, 10));

/** Emergency compressor, 25 m3/h at 30 bar: two air-cooled cylinders on a skid. */
const EMERGENCY: Parts = [
  ['box', [1.5, 0.08, 0.07], [0, 0.04, -0.24], 'dark', { row: [2, [0, 0, 0.48]] }],
  ['box', [1.5, 0.02, 0.56], [0, 0.09, 0], 'cast'],
  ['plate', [HOUSING, 0.42, 0.008], [-0.38, 0.1, 0], 'state', { ...ALONG_X, live: 'body' }],
  ['lathe', finned(0.085, 0.2, 7), [-0.48, 0.38, 0], 'steel'],
  ['lathe', finned(0.062, 0.2, 7), [-0.27, 0.38, 0], 'steel'],
  ['cylinder', [0.1, 0.05], [-0.48, 0.6, 0], 'cast'],
  ['cylinder', [0.075, 0.05], [-0.27, 0.6, 0], 'cast'],
  ['cylinder', [0.06, 0.09], [-0.48, 0.69, 0], 'cowl'],
  ['tube', [0.014, [-0.27, 0.62, 0], [-0.27, 0.7, 0], [-0.08, 0.7, 0], [-0.08, 0.5, -0.2], [0.7, 0.5, -0.2]], [0, 0, 0], 'bronze'],
  ['box', [0.03, 0.4, 0.03, 0], [0.64, 0.3, -0.2], 'cast'],
  // flywheel with fan blades, in a cage
  ['lathe', [[0, -0.03], [0.06, -0.03], [0.06, -0.01], [0.17, -0.01], [0.17, -0.03], [0.21, -0.03], [0.21, 0.03], [0, 0.03]], [-0.06, 0.31, 0], 'handwheel', { axis: 'x', live: 'rotor' }],
  ['box', [0.02, 0.05, 0.035, 0], [-0.06, 0.31, 0], 'handwheel', { axis: 'x', live: 'rotor', ring: [6, 0.215] }],
  ['plate', [GUARD, 0.02], [-0.13, 0.31, 0], 'yellow', { ...ALONG_X, row: [2, [0.14, 0, 0]] }],
  ...arc(0.252, 0, 180, 8).map(([z, y]) => ['box', [0.15, 0.005, 0.005, 0], [-0.06, 0.31 + y, z], 'yellow'] as const),
  ['unit', MOTOR, [0.36, 0.31, 0], 0.66, { turn: [0, 180, 0] }],
  ['box', [0.3, 0.1, 0.3], [0.36, 0.14, 0], 'frame'],
  ['lathe', [[0.05, 0], [0.05, 0.05], [0, 0.05]], [-0.62, 0.24, 0], 'cast', MINUS_X],
];
export const EMERGENCY_PORT = [0.7, 0.5, -0.2] as const;
export const emergencyCompressor = (title: string, ...rows: string[]): Parts => [
  ['unit', EMERGENCY, [0, 0, 0]],
  ['unit', nameplate(0.62, 0.17, title, ...rows), [0.2, 0.28, 0.3], 1, { turn: [-10, 0, 0] }],
];
