/**
 * The library once more, plain: for what stands far from every camera, or in great numbers. Names, options, measures and
 * living parts are those of the full parts, so a scene only changes where it imports from.
 */
import { gauge3d as fullGauge, type GaugeOptions } from './gauges.parts';
import { kinds } from './kinds';
import { BACK, type Flags, type Parts } from './parts';
import type { PumpOptions } from './pumps.parts';
import type { ValveKind, ValveOptions } from './valves.parts';
import { LIQUID } from './vessels.parts';

export { setGauge } from './gauge-reading';
export { LabelAtlas } from './label-atlas';
export { setMachineState } from './machine-state';
export { PAL } from './materials';
export { deckPlate, nozzleRing } from './supports.parts';
export { setTankFill } from './tank-fill';
export { applyValveColorFrac, applyValvePose, setValveAngle, setValveOpen, tickValve } from './valve-motion';

interface Tagged { readonly tag?: string; readonly scale?: number }
const sized = (rows: Parts) => ({ scale = 1 }: Tagged = {}): Parts => [['unit', rows, [0, 0, 0], scale]];
const BODY: Flags = { live: 'body', sides: 10 };

const ROTOR: Parts = [
  ['lathe', [[0.05, -0.15], [0.05, 0.15]], [0, 0, 0], 'handwheel', { axis: 'x', live: 'rotor', sides: 6 }],
  ['box', [0.08, 0.22, 0.05, 0], [0, 0, 0], 'handwheel', { live: 'rotor' }],
];
const MOTOR: Parts = [
  ['lathe', [[0, -0.38], [0.27, -0.38], [0.27, 0.25], [0.12, 0.36]], [0, 0, 0], 'frame', { ...BACK, sides: 12 }],
  ['box', [0.2, 0.14, 0.18, 0], [0, 0.31, 0], 'cowl'],
];
const CASING: Parts = [
  ['lathe', [[0.2, -0.46], [0.2, -0.41], [0.14, -0.4], [0.36, -0.12], [0.36, 0.12], [0.16, 0.2], [0.14, 0.5]], [0, 0, 0], 'state', { ...BODY, axis: 'x' }],
  ['lathe', [[0.11, 0.2], [0.11, 0.61], [0.17, 0.61], [0.17, 0.66], [0, 0.66]], [0, 0, 0], 'state', BODY],
];
const LYING: Parts = [
  ['unit', CASING, [0, 0, 0]], ['unit', ROTOR, [0.61, 0, 0]], ['unit', MOTOR, [1.074, 0, 0]],
  ['box', [1.7, 0.12, 0.5, 0], [0.55, -0.49, 0], 'dark'],
  ['box', [0.5, 0.2, 0.4, 0], [1.074, -0.33, 0], 'dark'],
];
const UPRIGHT: Parts = [
  ['lathe', [[0.44, 0], [0.44, 0.03], [0.25, 0.14]], [0, 0, 0], 'dark', { sides: 12 }],
  ['unit', CASING, [0, 0.5, 0], 1, { turn: [0, 0, 90] }], ['unit', ROTOR, [0, 1.1, 0], 1, { turn: [0, 0, 90] }],
  ['unit', MOTOR, [0, 1.574, 0], 1, { turn: [0, 0, 90] }],
];
export const pumpDetailed3d = ({ scale = 1, vertical, bodyMat = 'body' }: PumpOptions = {}): Parts =>
  [['unit', vertical ? UPRIGHT : LYING, [0, 0, 0], scale, { colour: bodyMat }]];
export const pump3d = ({ scale = 1 }: Tagged = {}): Parts => [['unit', LYING, [0, 0, 0], 1.25 * scale, { colour: 'cast' }]];

const SPOOL = [[0.2, -0.225], [0.2, -0.175], [0.13, -0.17], [0.165, 0], [0.13, 0.17], [0.2, 0.175], [0.2, 0.225]] as const;
const RUN: Parts = [['lathe', SPOOL, [0, 0, 0], 'state', { ...BODY, axis: 'x' }]];
const STEM: Parts = [
  ['ring', [0.155, 0.014], [0, 0, 0], 'handwheel', { live: 'wheel', sides: 8 }],
  ['box', [0.3, 0.012, 0.024, 0], [0, 0, 0], 'handwheel', { live: 'wheel' }],
  ['lathe', [[0.02, -0.45], [0.02, 0.02]], [0, 0, 0], 'handwheel', { live: 'wheel', sides: 5 }],
];
const GATE: Parts = [...RUN, ['lathe', [[0.12, 0.1], [0.12, 0.27], [0.05, 0.36]], [0, 0, 0], 'cast', { sides: 8 }], ['unit', STEM, [0, 0.475, 0]]];
const BUTTERFLY: Parts = [...RUN, ['lathe', [[0.06, 0.1], [0.05, 0.34]], [0, 0, 0], 'cast', { sides: 6 }], ['box', [0.04, 0.03, 0.4, 0], [0, 0.36, 0], 'handwheel', { live: 'lever' }]];
const QUICK_CLOSING: Parts = [...RUN, ['lathe', [[0.08, 0.1], [0.08, 0.36]], [0, 0, 0], 'cast', { sides: 8 }],
  ['lathe', [[0.06, -0.1], [0.19, -0.09], [0.19, 0.08], [0, 0.1]], [0, 0.43, 0], 'frame', { live: 'actuator', sides: 10 }]];
const THREE_WAY: Parts = [...RUN,
  ['lathe', [[0.2, -0.45], [0.2, -0.4], [0.13, -0.39], [0.13, -0.1]], [0, 0, 0], 'state', BODY],
  ['lathe', [[0.1, 0.1], [0.15, 0.26], [0.15, 0.46], [0, 0.5]], [0, 0, 0], 'frame', { sides: 10 }],
  ['lathe', [[0.165, 0], [0, 0]], [0, 0.34, 0.16], 'dark', { axis: 'z', sides: 12 }],
  ['box', [0.045, 0.13, 0.01, 0], [0, 0.34, 0.17], 'plate', { live: 'pointer' }]];
const VALVES = { gate: GATE, globe: GATE, butterfly: BUTTERFLY, qcv: QUICK_CLOSING, threeway: THREE_WAY } as const;
export const valve3d = (_tag: string, kind: ValveKind = 'gate', { scale = 1 }: ValveOptions = {}): Parts => [['unit', VALVES[kind], [0, 0, 0], scale]];

export const gauge3d = (options: GaugeOptions = {}): Parts => fullGauge({ ...options, noStem: true });

const tank = kinds((w: number, h: number, d: number): Parts => [
  ['box', [w, h, d, 0], [0, 0, 0], 'state', { live: 'body', colour: 'steel' }],
  ['box', [0.16, 0.9 * h, 0.03, 0], [-0.32 * w, 0, d / 2], 'cowl'],
  ['unit', LIQUID, [-0.32 * w, 0, d / 2 + 0.015], [0.11, 0.8 * h, 0.02]],
]);
export const tank3d = (w: number, h: number, d: number): Parts => tank(w, h, d);

const POT: Parts = [['lathe', [[0, -0.45], [0.22, -0.38], [0.22, 0.4], [0.24, 0.4], [0.24, 0.46], [0, 0.52]], [0, 0, 0], 'state', { ...BODY, colour: 'cast' }]];
const DUPLEX: Parts = [['unit', POT, [-0.28, 0, 0], 1, { live: 'left' }], ['unit', POT, [0.28, 0, 0]], ['lathe', [[0.1, -0.2], [0.1, 0.2]], [0, -0.2, 0], 'cast', { axis: 'x', sides: 8 }]];
const SINGLE: Parts = [['unit', POT, [0, 0, 0], 1.2], ['lathe', [[0.1, 0.6], [0.1, 0.8], [0, 0.82]], [0, 0, 0], 'frame', { sides: 8 }]];
export const filter3d = (kind: string = 'duplex', options: Tagged = {}): Parts => sized(kind === 'duplex' ? DUPLEX : SINGLE)(options);

export const heater3d = sized([
  ['lathe', [[0, -0.6], [0.38, -0.5], [0.38, -0.46], [0.34, -0.46], [0.34, 0.46], [0.38, 0.46], [0.38, 0.5], [0, 0.6]], [0, 0, 0], 'state', { ...BODY, axis: 'x', colour: 'insul', sides: 14 }],
  ['lathe', [[0.345, -0.05], [0.345, 0.05]], [0, 0, 0], 'fluid', { axis: 'x', live: 'glow', colour: 'cowl', sides: 14 }],
  ['box', [0.06, 0.2, 0.4, 0], [-0.28, -0.37, 0], 'cast', { row: [2, [0.56, 0, 0]] }],
]);
export const flowmeter3d = sized([
  ['lathe', SPOOL.map(([r, x]) => [r, 1.3 * x] as const), [0, 0, 0], 'state', { ...BODY, axis: 'x', colour: 'cast' }],
  ['lathe', [[0.14, 0], [0, 0]], [0, 0.34, 0.11], 'plate', { axis: 'z', sides: 10 }],
  ['lathe', [[0.15, -0.1], [0.15, 0.11], [0.13, 0.11]], [0, 0.34, 0], 'frame', { axis: 'z', sides: 10 }],
]);
export const purifier3d = sized([
  ['lathe', [[0.56, -0.7], [0.44, -0.5], [0.44, -0.3], [0.5, -0.24]], [0, 0, 0], 'state', { ...BODY, colour: 'frame', sides: 14 }],
  ['lathe', [[0.52, -0.24], [0.47, 0], [0.33, 0.27], [0.12, 0.36], [0.12, 0.7], [0, 0.7]], [0, 0, 0], 'steel', { sides: 14 }],
  ['unit', ROTOR, [0.6, -0.45, 0]],
  ['unit', MOTOR, [0.97, -0.45, 0], 0.68],
]);
