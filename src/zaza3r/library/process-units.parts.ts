/** Filters, heaters and flowmeters in a pipe along x; +z is the front. */
import { dishedEnd } from './outlines';
import { MINUS_X, openBore, type Parts } from './parts';
import { tagPlate } from './plates.parts';

interface Tagged { readonly tag?: string; readonly scale?: number }
const unit = (rows: Parts, { tag = '', scale = 1 }: Tagged, y: number, z: number): Parts => [
  ['unit', rows, [0, 0, 0], scale],
  ['unit', tagPlate(tag, Math.max(0.04, 0.06 * scale)), [0, y * scale, z * scale + 0.004]],
];

/** A strainer pot; its cover opens with swing bolts. */
const POT: Parts = [
  ['lathe', [[0, -0.44], [0.1, -0.43], [0.19, -0.36], [0.21, -0.28], [0.21, 0.38], [0.24, 0.385], [0.24, 0.42]], [0, 0, 0], 'state', { live: 'body', colour: 'cast', sides: 16 }],
  ['lathe', [[0.245, 0], [0.245, 0.035], [0.2, 0.045], [0.1, 0.08], [0, 0.085]], [0, 0.425, 0], 'steel', { sides: 16 }],
  ['bolts', [6, 0.222, 0.02, 0.1], [0, 0.44, 0], 'bolt'],
  ['ring', [0.035, 0.009], [0, 0.53, 0], 'steel', { axis: 'z', sides: 8 }],
  ['lathe', [[0.02, -0.1], [0.035, -0.1], [0.035, 0]], [0, -0.44, 0], 'brass', { sides: 8 }],
];
/** A duplex strainer: one pot can be opened while the other works, and a cock changes over between them. */
const DUPLEX: Parts = [
  ['unit', POT, [-0.28, 0, 0], 1, { live: 'left' }],
  ['unit', POT, [0.28, 0, 0]],
  ['lathe', [[0.1, -0.13], [0.13, -0.11], [0.13, 0.11], [0.1, 0.13]], [0, -0.2, 0.02], 'cast', { sides: 14 }],
  ['tube', [0.085, [-0.3, -0.2, 0.02], [0.3, -0.2, 0.02]], [0, 0, 0], 'cast'],
  ['flange', [0.09], [0, -0.2, 0.2], 'cast', { axis: 'z', sides: 14 }],
  ['lathe', [[0.085, -0.24], [0.085, 0.2]], [0, -0.2, 0], 'cast', { axis: 'z', sides: 12 }],
  ['flange', [0.09], [0, -0.2, -0.22], 'cast', { axis: 'z', sides: 14 }],
  ['lathe', openBore(0.09), [0, -0.2, 0.21], 'cowl', { axis: 'z', sides: 14 }],
  ['lathe', openBore(0.09), [0, -0.2, -0.23], 'cowl', { axis: 'z', turn: [0, 180, 0], sides: 14 }],
  ['cylinder', [0.024, 0.16], [0, -0.02, 0.02], 'steel', { sides: 8 }],
  ['box', [0.34, 0.018, 0.035, 0.004], [0.1, 0.06, 0.02], 'handwheel'],
  ['cylinder', [0.02, 0.1], [0.25, 0.09, 0.02], 'cowl', { sides: 8 }],
  ['box', [0.05, 0.3, 0.05, 0], [-0.28, -0.5, -0.13], 'cast', { row: [2, [0.56, 0, 0]] }],
  ['box', [0.05, 0.3, 0.05, 0], [-0.28, -0.5, 0.13], 'cast', { row: [2, [0.56, 0, 0]] }],
  ['box', [0.8, 0.02, 0.4, 0], [0, -0.65, 0], 'cast'],
];
/** An automatic filter. It flushes one element after the other while the oil keeps flowing. */
const AUTOMATIC: Parts = [
  ['lathe', [[0, -0.5], [0.12, -0.49], [0.24, -0.42], [0.28, -0.32], [0.28, 0.36], [0.33, 0.365], [0.33, 0.405]], [0, 0, 0], 'state', { live: 'body', colour: 'cast', sides: 18 }],
  ['lathe', [[0.335, 0], [0.335, 0.04], [0.27, 0.055], [0.16, 0.11], [0.12, 0.11]], [0, 0.41, 0], 'steel', { sides: 18 }],
  ['bolts', [8, 0.308, 0.02, 0.12], [0, 0.42, 0], 'bolt'],
  ['lathe', [[0.13, 0], [0.13, 0.05], [0.1, 0.07], [0.1, 0.22], [0.085, 0.25], [0, 0.25]], [0, 0.52, 0], 'frame', { sides: 12 }],  // drive of the flushing arm
  ['box', [0.12, 0.1, 0.09], [0.13, 0.64, 0], 'cowl'],
  ['flange', [0.09], [0, -0.2, 0.38], 'cast', { axis: 'z', sides: 14 }],
  ['lathe', openBore(0.09), [0, -0.2, 0.39], 'cowl', { axis: 'z', sides: 14 }],
  ['lathe', openBore(0.09), [0, 0.15, -0.39], 'cowl', { axis: 'z', turn: [0, 180, 0], sides: 14 }],
  ['lathe', [[0.09, 0.24], [0.09, 0.36]], [0, -0.2, 0], 'cast', { axis: 'z', sides: 12 }],
  ['lathe', [[0.09, 0.24], [0.09, 0.36]], [0, 0.15, 0], 'cast', { axis: 'z', turn: [0, 180, 0], sides: 12 }],
  ['flange', [0.09], [0, 0.15, -0.38], 'cast', { axis: 'z', sides: 14 }],
  ['tube', [0.03, [0, -0.48, 0], [0, -0.56, 0], [0.34, -0.56, 0]], [0, 0, 0], 'steel'],  // sludge
  ['flange', [0.03], [0.36, -0.56, 0], 'cast', { axis: 'x' }],
  ['box', [0.05, 0.34, 0.05, 0], [0, -0.55, 0], 'cast', { ring: [3, 0.24] }],
  ['lathe', [[0.33, 0], [0.33, 0.02], [0, 0.02]], [0, -0.73, 0], 'cast', { sides: 20 }],
];
export const filter3d = (kind: string = 'duplex', options: Tagged = {}): Parts =>
  kind === 'duplex' ? unit(DUPLEX, options, 0.2, 0.215) : unit(AUTOMATIC, options, 0.12, 0.285);

const END: readonly (readonly [number, number])[] = [[0.3, 0], [0.385, 0], [0.385, 0.035], [0.3, 0.035], ...dishedEnd(0.3, 1).map(([r, y]) => [r, 0.04 + 0.55 * y] as const)];
/** A shell-and-tube heater under lagging. The band round its middle glows while it heats. */
const HEATER: Parts = [
  ['lathe', [[0.3, -0.46], [0.335, -0.45], [0.34, -0.44], [0.34, 0.44], [0.335, 0.45], [0.3, 0.46]], [0, 0, 0], 'state', { axis: 'x', live: 'body', colour: 'insul', sides: 20 }],
  ['lathe', [[0.343, -0.015], [0.343, 0.015]], [-0.36, 0, 0], 'steel', { axis: 'x', sides: 20, row: [4, [0.24, 0, 0]] }],
  ['lathe', [[0.345, -0.05], [0.345, 0.05]], [0, 0, 0], 'fluid', { axis: 'x', live: 'glow', colour: 'cowl', sides: 20 }],
  ['lathe', END, [0.46, 0, 0], 'cast', { axis: 'x', sides: 20 }],
  ['lathe', END, [-0.46, 0, 0], 'cast', { ...MINUS_X, sides: 20 }],
  ['bolts', [8, 0.355, 0.02, 0.06], [0.48, 0, 0], 'bolt', { axis: 'x' }],
  ['bolts', [8, 0.355, 0.02, 0.06], [-0.48, 0, 0], 'bolt', { axis: 'x' }],
  ['lathe', [[0.06, 0], [0.06, 0.14]], [-0.4, 0.28, 0], 'steel', { row: [2, [0.8, 0, 0]] }],
  ['flange', [0.06], [-0.4, 0.42, 0], 'cast', { row: [2, [0.8, 0, 0]] }],
  ['lathe', openBore(0.06), [-0.4, 0.43, 0], 'cowl', { row: [2, [0.8, 0, 0]] }],
  ['plate', [[[-0.24, -0.46], [0.24, -0.46], [0.27, -0.18], [0.18, -0.3], [0, -0.345], [-0.18, -0.3], [-0.27, -0.18]], 0.06], [-0.28, 0, 0], 'cast', { turn: [0, 90, 0], row: [2, [0.56, 0, 0]] }],
  ['box', [0.14, 0.016, 0.54, 0], [-0.28, -0.465, 0], 'cast', { row: [2, [0.56, 0, 0]] }],
];
export const heater3d = (options: Tagged = {}): Parts => unit(HEATER, options, 0, 0.345);

const FLOWMETER: Parts = [
  ['lathe', [[0.12, -0.26], [0.13, -0.2], [0.19, -0.14], [0.2, -0.1], [0.2, 0.1], [0.19, 0.14], [0.13, 0.2], [0.12, 0.26]], [0, 0, 0], 'state', { axis: 'x', live: 'body', colour: 'cast', sides: 16 }],
  ['flange', [0.12], [-0.28, 0, 0], 'cast', { axis: 'x', sides: 16, row: [2, [0.56, 0, 0]] }],
  ['lathe', openBore(0.12), [0.3, 0, 0], 'cowl', { axis: 'x', sides: 16 }],
  ['lathe', openBore(0.12), [-0.3, 0, 0], 'cowl', { ...MINUS_X, sides: 16 }],
  ['lathe', [[0.1, 0.15], [0.1, 0.2], [0.07, 0.21], [0.07, 0.26]], [0, 0, 0], 'cast', { sides: 12 }],
  ['lathe', [[0, -0.1], [0.12, -0.1], [0.14, -0.08], [0.14, 0.08], [0.155, 0.085], [0.155, 0.11], [0.11, 0.115]], [0, 0.34, 0], 'frame', { axis: 'z', sides: 18 }],
  ['text', [0.24, 0.24, { picture: 'counter', paint: counter }], [0, 0.34, 0.117], 'text'],
  ['cylinder', [0.025, 0.08], [0.17, 0.34, 0], 'bolt', { axis: 'x', sides: 6 }],
];
/** Paints a roller counter without digits: the reading is on the machine's card. */
function counter(pen: CanvasRenderingContext2D, w: number): void {
  const r = w / 2;
  pen.fillStyle = '#f4f2ec';
  pen.beginPath();
  pen.arc(r, r, 0.96 * r, 0, 7);
  pen.fill();
  pen.fillStyle = '#14181d';
  pen.fillRect(0.45 * r, 0.55 * r, 1.1 * r, 0.34 * r);
  pen.font = `700 ${Math.round(0.2 * r)}px Arial, sans-serif`;
  pen.fillText('m³', r, 1.12 * r);
  pen.fillText('FLOW', r, 1.5 * r);
}
export const flowmeter3d = (options: Tagged = {}): Parts => unit(FLOWMETER, options, -0.12, 0.2);
