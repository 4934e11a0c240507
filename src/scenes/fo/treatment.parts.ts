/** Fuel treatment between pumps and engine: de-aerating drum, auto filter with two chambers, pair of heaters. */
import type { Parts } from '../../zaza3r/library/parts';
import { nameplate, tagPlate } from '../../zaza3r/library/plates.parts';
import { portPlaces } from '../../zaza3r/library/ports';
import { filter3d, heater3d } from '../../zaza3r/library/process-units.parts';
import type { Vec3 } from '../../zaza3r/library/shapes';

// ---- de-aerating drum, upright; its foot is the origin

const DRUM_R = 0.33;  // m
/** Oil from the supply pumps enters at −x, return oil from the engine at starboard. The mixture leaves low at +x. */
export const DRUM_PORTS = {
  in: [-DRUM_R - 0.1, 1.55, 0],
  returned: [0, 2.1, DRUM_R + 0.1],
  out: [DRUM_R + 0.1, 0.78, 0],
} as const;
export const DRUM: Parts = [
  ['box', [0.08, 0.5, 0.08, 0], [0, 0.25, 0], 'cast', { ring: [3, 0.29] }],
  ['lathe', [[0, 0.38], [0.18, 0.41], [0.29, 0.48], [DRUM_R, 0.58], [DRUM_R, 2.4], [0.29, 2.5], [0.18, 2.57], [0, 2.6]], [0, 0, 0], 'insul', { sides: 20 }],
  ['lathe', [[DRUM_R + 0.004, -0.015], [DRUM_R + 0.004, 0.015]], [0, 0.65, 0], 'steel', { sides: 20, row: [4, [0, 0.57, 0]] }],
  ['tube', [0.075, [-0.2, DRUM_PORTS.in[1], 0], DRUM_PORTS.in], [0, 0, 0], 'steel'],
  ['tube', [0.075, [0, DRUM_PORTS.returned[1], 0.2], DRUM_PORTS.returned], [0, 0, 0], 'steel'],
  ['tube', [0.075, [0.2, DRUM_PORTS.out[1], 0], DRUM_PORTS.out], [0, 0, 0], 'steel'],
  // relief valve and vent pipe
  ['lathe', [[0.03, 2.55], [0.03, 2.69], [0.06, 2.7], [0.06, 2.84], [0.03, 2.9], [0, 2.91]], [-0.1, 0, 0], 'brass', { sides: 10 }],
  ['tube', [0.022, [0.1, 2.55, 0], [0.1, 2.8, 0], [0.1, 2.8, -0.48], [0.1, 0.3, -0.48]], [0, 0, 0], 'steel'],
  ['unit', nameplate(0.5, 0.18, 'DE-AERATING DRUM', 'RELIEF 8.0 bar'), [0, 1.5, DRUM_R]],
];

// ---- auto filter: one chamber filters while the other is rinsed; its foot is the origin

const CHAMBER = 1.05, APART = 0.52;  // scale; m from the middle to each chamber
const CHAMBERS = { A: [APART, 0.73 * CHAMBER, 0], B: [-APART, 0.73 * CHAMBER, 0] } as const satisfies Record<string, Vec3>;
const [a, b] = [CHAMBERS.A, CHAMBERS.B].map(at => portPlaces('auto', { at, scale: CHAMBER }));
export const FILTER_PORTS = { inA: a.in, outA: a.out, inB: b.in, outB: b.out };
export const AUTO_FILTER: Parts = [
  ...(['A', 'B'] as const).flatMap((chamber): Parts => [
    ['unit', filter3d('auto'), CHAMBERS[chamber], CHAMBER, chamber === 'B' ? { live: 'other' } : undefined],
    ['unit', nameplate(0.17, 0.17, chamber), [CHAMBERS[chamber][0], 0.98, 0.3]],
  ]),
  ['unit', tagPlate('AUTO FILTER', 0.08), [0, 1.5, 0.1]],
  ['box', [1, 0.03, 0.05, 0], [0, 1.44, 0.07], 'cast'],  // joins both heads and carries the control box
  ['box', [0.26, 0.36, 0.14, 0.008], [0, 1.2, -0.02], 'cream'],
  ['cylinder', [0.014, 0.02], [-0.06, 1.29, 0.055], 'brass', { axis: 'z', row: [3, [0.06, 0, 0]] }],
];

// ---- heaters: two shells side by side on one foundation, which is the origin

const HEATER = 1, HEATER_Y = 0.84, HEATER_Z = 0.55;
const SHELLS = { one: [0, HEATER_Y, -HEATER_Z], two: [0, HEATER_Y, HEATER_Z] } as const satisfies Record<string, Vec3>;
const [one, two] = [SHELLS.one, SHELLS.two].map(at => portPlaces('heater3d', { at, scale: HEATER }));
export const HEATER_PORTS = { in1: one.in, out1: one.out, in2: two.in, out2: two.out };
export const HEATERS: Parts = [
  ['unit', heater3d({ tag: 'HEATER No.1' }), SHELLS.one, HEATER, { live: 'other' }],
  ['unit', heater3d({ tag: 'HEATER No.2' }), SHELLS.two, HEATER],
  ['box', [1.1, 0.1, 1.7, 0.01], [0, 0.05, 0], 'cast'],
  ['box', [0.1, 0.29, 1.55, 0], [-0.27, 0.24, 0], 'cast', { row: [2, [0.54, 0, 0]] }],
];

/** Dial behind the pointer of the change-over cock, in the cock's own coordinates: B is forward, A aft. */
export const COCK_DIAL: Parts = [
  ['box', [0.62, 0.17, 0.01, 0], [0, 0.34, 0.14], 'cowl'],
  ['text', [0.14, 0.14, { stencil: 'B' }], [-0.23, 0.34, 0.148], 'text'],
  ['text', [0.14, 0.14, { stencil: 'A' }], [0.23, 0.34, 0.148], 'text'],
];
