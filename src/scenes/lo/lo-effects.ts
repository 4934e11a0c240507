/** Visible oil in the lubricating-oil room: the engine's return to the sump, and the leak at the aft seal. */
import { flows } from '../../panels/lo-panel';
import { PAL } from '../../zaza3r/library/materials';
import type { LiveEffect } from '../../zaza3r/live/live-spec';
import { SHAFT_Y, STERN_TUBE_AT } from './lo-layout';
import { ENGINE_DRAIN_AT } from './lo-pipes';
import { AFT_SEAL_X } from './stern-tube.parts';
import { SUMP_DEPTH } from './sump.parts';

const [x, y, z] = ENGINE_DRAIN_AT;
const seal = STERN_TUBE_AT.at[0] + AFT_SEAL_X[1];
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
      [seal, SHAFT_Y - 0.3, 0.15],
      [seal, 0.02, 0.15],
    ],
    width: 0.12,
    colour: PAL.oil,
    level: ({ faults, stern }) => !!faults.sternSealLeak && stern.headTank > 0,
  },
];
