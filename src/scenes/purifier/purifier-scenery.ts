/** Scenery of the purifier room: the working steps in front of the separators, and the plinths of the feed pumps. */

import { cachedParts } from '../../zaza3r/library/cached-parts';
import type { Parts } from '../../zaza3r/library/parts';
import type { Scenery } from '../../zaza3r/live/live-spec';
import { pumpStand, SEPARATORS } from './purifier-layout';

const step = cachedParts(
  (long: number): Parts => [
    ['box', [long, 0.1, 0.8, 0], [0, 0.05, 0], 'cast'],
    ['box', [long, 0.012, 0.05, 0], [0, 0.104, 0.375], 'yellow', { row: [2, [0, 0, -0.75]] }],
  ],
);
const PLINTH: Parts = [['box', [1.05, 0.104, 0.38, 0.01], [0.265, 0.052, 0], 'cast']];

export const PUR_SCENERY: readonly Scenery[] = [
  { shape: step(7.6), at: [-3.4, 0, 0.1] },
  { shape: step(4.4), at: [4.6, 0, 0.1] },
  ...SEPARATORS.map(pumpStand).map(({ at: [x, , z] }) => ({ shape: PLINTH, at: [x, 0, z] as const })),
];
