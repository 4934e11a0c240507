/** Air dryers and the main starting valve. y 0 is the floor. */
import { MINUS_X, type Parts } from '../../zaza3r/library/parts';
import { nameplate } from '../../zaza3r/library/plates.parts';
import { GATE_VALVE } from '../../zaza3r/library/valves.parts';

/** One tower of the heatless desiccant dryer, 1.9 m high. The air enters at the bottom and leaves at the top. */
export const DRYER: Parts = [
  ['box', [0.05, 0.3, 0.05, 0], [0, 0.15, 0], 'cast', { ring: [3, 0.2] }],
  ['lathe', [[0, 0.24], [0.17, 0.26], [0.23, 0.32], [0.25, 0.42], [0.25, 1.62], [0.23, 1.72], [0.17, 1.78], [0, 1.8]], [0, 0, 0], 'insul'],
  ['lathe', [[0.256, -0.2], [0.256, 0.2]], [0, 1.05, 0], 'state', { live: 'body' }],
  ['lathe', [[0.25, -0.02], [0.29, -0.02], [0.29, 0.02], [0.25, 0.02]], [0, 0.46, 0], 'cast', { row: [2, [0, 1.12, 0]] }],
  ['bolts', [12, 0.272, 0.014, 0.06], [0, 0.46, 0], 'bolt', { row: [2, [0, 1.12, 0]] }],
  ['cylinder', [0.055, 0.07], [0, 1.83, 0], 'steel'],
  ['box', [0.16, 0.14, 0.14], [0, 0.18, 0], 'bronze'],
  ['lathe', [[0.045, 0], [0.06, 0.02], [0.06, 0.12], [0, 0.14]], [0.1, 0.2, 0.1], 'cowl', { axis: 'z' }],
];
export const DRYER_PORTS = { inlet: [0, 0.18, -0.07], outlet: [0, 1.86, 0] } as const;

const HANDLE: Parts = [
  ['ring', [0.2, 0.016], [0, 0, 0], 'handwheel', { live: 'wheel' }],
  ['box', [0.19, 0.014, 0.02, 0], [0, 0, 0], 'handwheel', { live: 'wheel', ring: [3, 0.1] }],
];
/** A pneumatic ball valve with its slow-turning by-pass, blocking device and non-return valve. The line runs along x at 1.9 m. */
export const STARTING_VALVE: Parts = [
  ['box', [1.5, 0.03, 0.7], [0.2, 0.015, 0], 'cast'],
  ['box', [0.14, 1.56, 0.14, 0.008], [-0.1, 0.8, -0.2], 'cast', { row: [2, [0.62, 0, 0]] }],
  ['box', [0.14, 1.56, 0.14, 0.008], [-0.1, 0.8, 0.2], 'cast', { row: [2, [0.62, 0, 0]] }],
  ['box', [0.9, 0.05, 0.6], [0.2, 1.58, 0], 'cast'],
  ['unit', nameplate(0.56, 0.2, 'MAIN STARTING AIR V/V', 'BALL TYPE · PNEUMATIC', 'SLOW-TURN BY-PASS + N.R.V', 'BLOCKING DEVICE — LOCK AT FWE'), [0.2, 1.49, 0.306]],
  ['lathe', [[0.1, -0.28], [0.17, -0.2], [0.25, -0.1], [0.27, 0], [0.25, 0.1], [0.17, 0.2], [0.1, 0.28]], [0, 1.9, 0], 'state', { axis: 'x', live: 'body' }],
  ['flange', [0.1], [-0.32, 1.9, 0], 'cast', { axis: 'x', row: [3, [0.62, 0, 0]] }],
  ['lathe', [[0.1, -0.2], [0.16, -0.1], [0.16, 0.1], [0.1, 0.2]], [0.62, 1.9, 0], 'cast', { axis: 'x' }],  // non-return valve
  ['lathe', [[0.09, 0], [0.09, 0.07], [0, 0.08]], [0.62, 2.03, 0], 'cast'],
  ['cylinder', [0.05, 0.16], [0, 2.22, 0], 'steel'],
  ['lathe', [[0.16, -0.22], [0.16, 0.22]], [0, 2.38, 0], 'cowl', { axis: 'x' }],                              // actuator
  ['lathe', [[0, 0.22], [0.175, 0.22], [0.175, 0.26], [0, 0.27]], [0, 2.38, 0], 'steel', { axis: 'x' }],
  ['lathe', [[0, 0.22], [0.175, 0.22], [0.175, 0.26], [0, 0.27]], [0, 2.38, 0], 'steel', MINUS_X],
  ['box', [0.13, 0.1, 0.12], [0, 2.55, 0], 'dark'],
  ['cylinder', [0.03, 0.14], [0, 2.66, 0], 'steel'],
  ['unit', HANDLE, [0, 2.74, 0]],
  ['box', [0.3, 0.018, 0.1, 0], [0.05, 2.69, 0], 'yellow'],                                                   // locking plate
  ['tube', [0.045, [-0.52, 1.9, 0], [-0.52, 1.9, 0.36], [0.94, 1.9, 0.36], [0.94, 1.9, 0]], [0, 0, 0], 'steel'],
  ['unit', GATE_VALVE, [0.1, 1.9, 0.36], 0.62, { live: 'by-pass' }],
];
export const STARTING_VALVE_PORTS = { inlet: [-0.6, 1.9, 0], outlet: [1, 1.9, 0] } as const;
