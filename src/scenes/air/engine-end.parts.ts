/**
 * The main engine with its starting-air system, much smaller than in reality: nine cylinders, each with starting valve, pilot
 * valve and control unit, and the air main that feeds them along the starboard side. Cylinder 1 is the foremost (-x).
 */
import { mirrored } from '../../zaza3r/library/outlines';
import { ALONG_X, type Parts } from '../../zaza3r/library/parts';
import { nameplate } from '../../zaza3r/library/plates.parts';

const PITCH = 0.42, N = 9, FIRST = -1.68, LENGTH = N * PITCH;  // m
const EACH = { row: [N, [PITCH, 0, 0]] } as const;
const MAIN = { y: 2.62, z: 0.98, r: 0.0949 };

const COLUMN = mirrored([[1.02, 0.62], [1.02, 0.72], [0.86, 0.8], [0.62, 1.86]]);
const BED = mirrored([[1.12, 0], [1.12, 0.06], [1.04, 0.1], [1.04, 0.56], [1.1, 0.62]]);

const COVER: Parts = [
  ['lathe', [[0.175, 0], [0.175, 0.05], [0.15, 0.06], [0.15, 0.2], [0.11, 0.24], [0.11, 0.4], [0.08, 0.44], [0, 0.45]], [0, 0, 0], 'plate', { sides: 12 }],
  ['bolts', [4, 0.155, 0.02, 0.08], [0, 0.06, 0], 'bolt'],
];
const STARTING_VALVE: Parts = [
  ['lathe', [[0.035, 0], [0.05, 0.02], [0.05, 0.16], [0.03, 0.18], [0.03, 0.26], [0, 0.27]], [0, 0, 0], 'bronze'],
  ['box', [0.06, 0.11, 0.06, 0], [0, 0.17, -0.1], 'cowl'],
  ['tube', [0.0424, [0, 0.05, 0], [0, 0.05, 0.42]], [0, 0, 0], 'steel'],
  ['lathe', [[0.0424, 0], [0.075, 0], [0.075, 0.03], [0.0424, 0.03]], [0, 0.05, 0.3], 'cast', { axis: 'z' }],
];

/** Reducing station at connection "C": two regulators on one block, one in service and one on stand-by. */
const STATION: Parts = [
  ['box', [0.34, 0.3, 0.2], [0, 0, 0], 'cast'],
  ['cylinder', [0.05, 0.14], [-0.08, 0.22, 0], 'seaGreen', { sides: 10, row: [2, [0.16, 0, 0]] }],
  ['lathe', [[0.066, 0], [0.066, 0.03], [0.02, 0.05], [0, 0.05]], [-0.08, 0.28, 0], 'steel', { sides: 10, row: [2, [0.16, 0, 0]] }],
  ['tube', [0.0168, [0.17, 0.02, 0], [0.26, 0.02, 0], [0.26, 0.02, 0.16]], [0, 0, 0], 'steel'],
  ['box', [0.26, 0.04, 0.2, 0], [0, -0.1, 0.14], 'steel'],  // bracket on the column
  ['unit', nameplate(0.3, 0.13, 'C · 30→7 bar', '25A · DOUBLE UNIT'), [0, 0, -0.103], 1, { turn: [0, 180, 0] }],
];

const ENGINE: Parts = [
  ['plate', [BED, LENGTH + 0.3, 0.012], [0, 0, 0], 'frame', ALONG_X],
  ['plate', [COLUMN, LENGTH + 0.1, 0.008], [0, 0, 0], 'frameLo', ALONG_X],
  ['plate', [COLUMN, 0.07, 0.006], [FIRST - PITCH / 2, 0.004, 0], 'frame', { ...ALONG_X, row: [N + 1, [PITCH, 0, 0]] }],
  ['box', [0.28, 0.5, 0.03, 0.012], [FIRST, 1.12, 0.825], 'frame', { turn: [-12.8, 0, 0], ...EACH }],   // crankcase doors
  ['bolts', [1, 0, 0.018], [FIRST - 0.1, 1.32, 0.8], 'bolt', { axis: 'z', ...EACH }],
  ['bolts', [1, 0, 0.018], [FIRST + 0.1, 1.32, 0.8], 'bolt', { axis: 'z', ...EACH }],
  ['box', [LENGTH + 0.12, 0.46, 1.3, 0.02], [0, 2.1, 0], 'state', { live: 'body' }],                     // cylinder frame
  ['box', [0.03, 0.4, 1.34, 0], [FIRST - PITCH / 2, 2.1, 0], 'frame', { row: [N + 1, [PITCH, 0, 0]] }],
  ['box', [LENGTH + 0.2, 0.04, 1.42], [0, 2.35, 0], 'cast'],
  ['unit', COVER, [FIRST, 2.37, 0], 1, EACH],
  ['unit', STARTING_VALVE, [FIRST, 2.57, 0.56], 1, EACH],
  ['tube', [MAIN.r, [-LENGTH / 2 - 0.2, 0, 0], [LENGTH / 2 + 0.05, 0, 0]], [0, MAIN.y, MAIN.z], 'steel'],
  ['lathe', [[0, -0.03], [0.165, -0.03], [0.165, 0.03], [MAIN.r, 0.03]], [-LENGTH / 2 - 0.2, MAIN.y, MAIN.z], 'cast', { axis: 'x' }],
  ['lathe', [[MAIN.r, -0.03], [0.165, -0.03], [0.165, 0.03], [0, 0.03]], [LENGTH / 2 + 0.05, MAIN.y, MAIN.z], 'cast', { axis: 'x' }],
  ['box', [0.05, 0.03, 0.42, 0], [FIRST - PITCH / 2, MAIN.y - 0.12, 0.85], 'cast', { row: [4, [LENGTH / 3, 0, 0]] }],
  // port side: control units and the 7 bar reducing station
  ['box', [0.2, 0.26, 0.11], [FIRST, 2.02, -0.72], 'insul', EACH],
  ['box', [LENGTH, 0.04, 0.12, 0], [0, 1.84, -0.72], 'steel'],
  ['unit', STATION, [LENGTH / 2 - 0.22, 1.42, -0.84]],
  // gallery along the starboard side
  ['box', [LENGTH + 0.3, 0.025, 0.42, 0], [0, 1.86, 1.04], 'grating'],
  ['tube', [0.015, [-LENGTH / 2 - 0.15, 0, 0], [LENGTH / 2 + 0.15, 0, 0]], [0, 2.36, 1.25], 'yellow', { row: [2, [0, -0.25, 0]] }],
  ['tube', [0.015, [0, 0, 0], [0, 0.5, 0]], [-LENGTH / 2 - 0.15, 1.86, 1.25], 'yellow', { row: [6, [(LENGTH + 0.3) / 5, 0, 0]] }],
  ['box', [0.03, 0.03, 0.44, 0], [-LENGTH / 2 - 0.1, 1.83, 1.02], 'cast', { row: [6, [(LENGTH + 0.2) / 5, 0, 0]] }],
];

export const ENGINE_PORTS = { inlet: [-LENGTH / 2 - 0.23, MAIN.y, MAIN.z], control: [-LENGTH / 2 - 0.15, 0.3, 0.7] } as const;

export const engineEnd: Parts = [
  ['unit', ENGINE, [0, 0, 0]],
  ['unit', nameplate(0.66, 0.24, 'A · STARTING AIR INLET', '200A · JIS 30K RF', 'EXHAUST (STBD) SIDE', '9 × CYL START V/V · ZV 1120 PILOTS'), [FIRST + 0.1, 0.36, 1.05]],
  ['text', [0.5, 0.14, { stencil: 'CYL 1 · FORE', ink: '#e6c675' }], [-LENGTH / 2 - 0.156, 0.36, 0], 'text', { turn: [0, -90, 0] }],
];
