/** Fittings of the generator room that belong to no machine: step platforms, boards for gauges and signs, walkways. */

import { cachedParts } from '../../zaza3r/library/cached-parts';
import { drawText } from '../../zaza3r/library/face-drawing';
import { PAL } from '../../zaza3r/library/materials';
import type { Part, Parts } from '../../zaza3r/library/parts';
import type { Picture } from '../../zaza3r/library/printed-faces';
import { MEDIA } from '../../zaza3r/pipes';
import type { MainPipe } from './dg-pipes';

/** A platform beside an engine: `w` long, `d` deep and `h` high, with its step on the port side and rails fore and aft. */
export const stepPlatform = cachedParts((w: number, d: number, h: number): Parts => {
  const post = (postX: number, postZ: number): Part => ['box', [0.035, 0.95, 0.035, 0], [postX, h + 0.475, postZ], 'yellow'];
  const [x, z] = [w / 2 - 0.03, d / 2 - 0.03];
  const ends = [x, -x].flatMap((at): Part[] => [
    post(at, z),
    post(at, -z),
    ['box', [0.03, 0.03, d, 0], [at, h + 0.5, 0], 'yellow', { row: [2, [0, 0.45, 0]] }],
  ]);
  return [
    ['box', [w, 0.04, d, 0], [0, h - 0.02, 0], 'deck'],
    ['box', [0.05, h, 0.05, 0], [-x, h / 2, z], 'cast', { row: [2, [2 * x, 0, 0]] }],
    ['box', [0.05, h, 0.05, 0], [-x, h / 2, -z], 'cast', { row: [2, [2 * x, 0, 0]] }],
    ['box', [0.62, 0.03, 0.24, 0], [0, h / 2, -d / 2 - 0.12], 'deck'],
    ['box', [0.02, h / 2, 0.24, 0], [-0.3, h / 4, -d / 2 - 0.12], 'cast', { row: [2, [0.6, 0, 0]] }],
    ...ends,
  ];
});

/** Board for the four dials of a set. The origin is its middle. */
export const gaugeBoard = cachedParts((name: string, height: number): Parts => [
  ['box', [1.02, 1, 0.04, 0.01], [0, 0, -0.05], 'cast'],
  ['box', [0.09, height - 0.48, 0.07, 0], [0, -height / 2 - 0.24, -0.1], 'frame'],
  ['box', [0.34, 0.03, 0.26, 0], [0, 0.015 - height, -0.1], 'frame'],
  ['text', [0.5, 0.075, { label: name, ground: '#0d1626', ink: '#ffd98a', size: 0.8 }], [0, 0.45, -0.028], 'text'],
]);

/** Nameplate on the switch of a turning gear. */
export const GEAR_PLATE: Parts = [
  ['text', [0.3, 0.1, { label: 'TURNING GEAR\nZS75', ground: '#f0c420', ink: '#1a1a12', edge: '#a58612', size: 0.8 }], [0, 0, 0.002], 'text'],
  ['box', [0.32, 0.12, 0.012, 0], [0, 0, -0.008], 'cast'],
];

/** z of the middle of each walkway: outside the sets and between them. */
const WAYS = [-12.5, -6.45, -0.25, 5.95, 11.8] as const;
const HALF = 0.45; // m, half the width of a walkway
const EDGE = 0.08; // m, width of the line along it
const ARROW = [[0.4, 0], [0.05, 0.24], [0.05, 0.07], [-0.38, 0.07], [-0.38, -0.07], [0.05, -0.07], [0.05, -0.24]] as const;
export const WALKWAYS: Parts = [
  ['text', [4.2, 0.42, { stencil: 'GENERATOR FLAT', ink: '#d9dfdc' }], [-0.9, 0.004, -13.5], 'text', { turn: [-90, 0, 180] }],
  ['box', [EDGE, 0.004, 25.2, 0], [-9, 0.002, 0], 'yellow', { row: [2, [0.95, 0, 0]] }],
  ...WAYS.flatMap((z): Part[] => [
    ['box', [6.5, 0.004, EDGE, 0], [0.45, 0.002, z - HALF], 'yellow', { row: [2, [0, 0, 2 * HALF]] }],
    ['plate', [ARROW, 0.004], [3.1, 0.002, z], 'yellow', { turn: [-90, 0, 0] }],
  ]),
];

/** A frame that carries the mains at these heights. Its post stands forward of them. */
export const mainsFrame = cachedParts((...heights: readonly number[]): Parts => [
  ['box', [0.24, 0.02, 0.24, 0], [-0.2, 0.01, 0], 'cast'],
  ['box', [0.07, Math.max(...heights), 0.07, 0], [-0.2, Math.max(...heights) / 2, 0], 'cast'],
  ...heights.map((y): Part => ['box', [0.26, 0.02, 0.05, 0], [-0.06, y, 0], 'cast']),
]);

const BOARD = { wide: 1.25, low: 0.6, high: 2.3 };
/** Sign board at the port ends of the mains. It names each at its own height and in its own colour, to be read from aft. */
export const mainsBoard = (lines: readonly MainPipe[]): Parts => {
  const { wide, low, high } = BOARD;
  const [tall, middle] = [high - low, (high + low) / 2];
  const names: Picture = {
    picture: 'mains',
    density: 1000,
    paint(pen, w, h) {
      pen.fillStyle = '#0d1626';
      pen.fillRect(0, 0, w, h);
      for (const { y, medium, sign } of lines) {
        const row = ((high - y) / tall) * h;
        const size = 0.084 * (h / tall);
        pen.fillStyle = `#${PAL[MEDIA[medium]].toString(16).padStart(6, '0')}`;
        pen.fillRect(0.02 * w, row - size / 2, 0.1 * w, size);
        drawText(pen, sign, 0.15 * w, row, 0.86 * size, '#f4f5f1', { bold: true, align: 'left', room: 0.83 * w });
      }
    },
  };
  return [
    ['box', [0.04, tall + 0.04, wide + 0.04, 0.004], [-0.022, middle, -wide / 2], 'cast'],
    ['text', [wide, tall, names], [0, middle, -wide / 2], 'text', { turn: [0, 90, 0] }],
    ['box', [0.06, high, 0.06, 0], [-0.075, high / 2, -0.12], 'cast', { row: [2, [0, 0, 0.24 - wide]] }],
  ];
};
