/** Visible oil in the lubricating-oil room: the engine's return to the sump, and the leak at the aft seal. */
import { flows } from '../../panels/lo-panel';
import { PAL } from '../../zaza3r/library/materials';
import type { LiveEffect } from '../../zaza3r/live/live-spec';
import { SHAFT, STERN_TUBE_AT } from './lo-layout';
import { HOME } from './lo-pipes';
import { AFT_SEAL } from './stern-tube.parts';
import { SUMP_DEPTH } from './sump.parts';

const [x, y, z] = HOME;
const seal = STERN_TUBE_AT.at[0] + AFT_SEAL[1];
export const LO_EFFECTS: readonly LiveEffect[] = [
  {
    effect: 'drops',
    at: [
      [x, y - 0.1, z],
      [x, SUMP_DEPTH.mouth, z],
    ],
    width: 0.22,
    colour: PAL.oil,
    level: ship => flows(ship).engine > 0,
  },
  {
    effect: 'drops',
    at: [
      [seal, SHAFT - 0.3, 0.15],
      [seal, 0.02, 0.15],
    ],
    width: 0.12,
    colour: PAL.oil,
    level: ({ faults, stern }) => !!faults.sternSealLeak && stern.headTank > 0,
  },
];
