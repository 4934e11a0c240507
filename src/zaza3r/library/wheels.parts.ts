/** Handwheels. All valves use the same kind, so that all wheels of a room are one draw call. */
import type { Parts } from './parts';

/** Radius 0.17, with its stem below it. */
export const HANDWHEEL: Parts = [
  ['ring', [0.155, 0.014], [0, 0, 0], 'handwheel', { live: 'wheel', sides: 12 }],
  ['box', [0.3, 0.012, 0.024, 0], [0, 0, 0], 'handwheel', { live: 'wheel' }],
  ['box', [0.024, 0.012, 0.3, 0], [0, 0, 0], 'handwheel', { live: 'wheel' }],
  ['cylinder', [0.02, 0.48], [0, -0.21, 0], 'handwheel', { live: 'wheel', sides: 6 }],
];
