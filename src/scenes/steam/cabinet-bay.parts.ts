/** The last bay of the boiler's control cabinets, its door open to show what is inside. Origin on the floor. */
import type { Part, Parts } from '../../zaza3r/library/parts';

const [W, H, D] = [0.9, 2, 0.4]; // m, like the other cabinets
const WALL = 0.02; // m
const INSIDE = WALL - D / 2; // z of its back plate

/** A mounting rail with `count` devices in a row. */
const rail = (y: number, paint: 'cowl' | 'cream' | 'blue', count: number, high: number, deep: number): Part[] => {
  const pitch = (W - 0.16) / count;
  return [
    ['box', [W - 0.1, 0.035, 0.012, 0], [0, y, INSIDE + 0.02], 'steel'],
    ['box', [0.82 * pitch, high, deep, 0], [pitch / 2 - (W - 0.16) / 2, y, INSIDE + 0.03 + deep / 2], paint, { row: [count, [pitch, 0, 0]] }],
  ];
};
const DUCTS = [0.28, 0.62, 0.98, 1.34, 1.7];
export const OPEN_BAY: Parts = [
  ['box', [W - 0.06, 0.1, D - 0.06, 0], [0, 0.05, 0], 'dark'],
  ['box', [W, H - 0.1, WALL, 0], [0, H / 2 + 0.05, INSIDE - WALL / 2], 'seaGreen'],
  ['box', [WALL, H - 0.1, D, 0], [(WALL - W) / 2, H / 2 + 0.05, 0], 'seaGreen', { row: [2, [W - WALL, 0, 0]] }],
  ['box', [W, 0.09, D, 0], [0, H - 0.045, 0], 'seaGreen'],
  ['box', [W - 0.05, H - 0.3, 0.01, 0], [0, H / 2, INSIDE + 0.005], 'plate'],
  // two burner controllers, relays, fuses and contactors, with cable ducts between them
  ...rail(1.52, 'cowl', 2, 0.2, 0.13),
  ...rail(1.16, 'blue', 9, 0.09, 0.07),
  ...rail(0.8, 'cream', 11, 0.1, 0.06),
  ...rail(0.45, 'cowl', 5, 0.13, 0.1),
  ...DUCTS.map((y): Part => ['box', [W - 0.1, 0.05, 0.06, 0], [0, y, INSIDE + 0.04], 'steam']),
  ['box', [0.05, H - 0.5, 0.06, 0], [0.05 - W / 2 + 0.02, H / 2, INSIDE + 0.04], 'steam', { row: [2, [W - 0.14, 0, 0]] }],
  ['tube', [0.012, [0, 0, 0], [0, -0.16, 0.04], [0.02, -0.3, 0]], [-0.26, 1.42, INSIDE + 0.12], 'moorRope', { row: [5, [0.13, 0, 0]] }],
  // the door, swung aside
  ['unit', [
    ['box', [W - 0.04, H - 0.24, 0.02, 0.004], [(W - 0.04) / 2, H / 2, 0], 'seaGreen'],
    ['box', [0.5, 0.7, 0.008, 0], [0.44, 1.1, -0.014], 'plate'],  // pocket with the drawings
    ['box', [0.02, 0.12, 0.03, 0], [W - 0.12, 0.84, 0.02], 'cowl'],
  ], [W / 2, 0, D / 2 + 0.01], 1, { turn: [0, -68, 0] }],
];
