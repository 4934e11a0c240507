/** Everything in the bilge room that is not in the parts drawer: wells, mud boxes, the sludge pump and the ship's side. */
import { limitOf } from '../../core/alarms/limits';
import type { Simulation } from '../../core/simulation';
import { states, WELL_WARNING_LEVEL } from '../../panels/bilge-panel';
import { PAL } from '../../zaza3r/library/materials';
import { pumpDetailed3d } from '../../zaza3r/library/pumps.parts';
import { valve3d } from '../../zaza3r/library/valves.parts';
import type { Scenery } from '../../zaza3r/live/live-spec';
import { stateOf } from '../../zaza3r/live/plant-state';
import {
  bilgeWell,
  mudBox,
  PADLOCK,
  SAMPLE_COCK,
  STRAINER,
  shipSide,
  THREE_WAY_SOLENOIDS,
  WELL_SIZE,
} from './bilge.parts';
import * as at from './bilge-layout';
import { BILGE_WATER, WELL_ALARMS } from './bilge-parts';
import { BILGE_PLATES } from './bilge-plates';

const NAMES = ['BILGE WELL (P)', 'BILGE WELL (S)', 'BILGE WELL (AFT)', 'BILGE WELL (FWD)'];

const MUD_BOXES = ['BG004', 'BG004', 'BG015 / BG016', 'BG017'];

const wells = at.WELLS.flatMap(({ x }, i): Scenery[] => {
  const level = ({ bilge }: Simulation): number => bilge.wells[i].level;
  return [
    {
      kind: 'tank',
      shape: bilgeWell(NAMES[i], `LAH ${limitOf(WELL_ALARMS[i], 'hi')} %`),
      at: [x, -WELL_SIZE.h, at.WELL_Z],
      fill: level,
      liquid: ship => (level(ship) > WELL_WARNING_LEVEL ? PAL.warn : BILGE_WATER),
      channel: WELL_ALARMS[i],
    },
    { kind: 'filter', shape: mudBox(MUD_BOXES[i]), at: at.mudBoxAt(i) },
  ];
});

const SIDE = (at.FLOOR.x0 + at.FLOOR.x1) / 2; // x of the middle of the ship's side
const side: Scenery = {
  shape: shipSide(
    at.FLOOR.x1 - at.FLOOR.x0,
    at.SEA.y,
    [at.OVERBOARD_X, at.EMERGENCY_SUCTION.out].map(x => x - SIDE),
    5.9 - SIDE,
  ),
  at: [SIDE, 0, at.SHIP_SIDE_Z],
  colours: {
    'water 1': ({ bilge }) => (bilge.marpolBreach ? PAL.bilge : PAL.blue),
    'water 2': ({ bilge }) => (bilge.emActive ? PAL.bilge : PAL.blue),
  },
};
const [lockX, lockY, lockZ] = at.BYPASS_VALVE.at;

export const BILGE_SCENERY: readonly Scenery[] = [
  ...wells,
  { kind: 'filter', shape: STRAINER, at: at.STRAINER_AT },
  {
    kind: 'pump',
    shape: pumpDetailed3d({ tag: 'SLUDGE P.' }),
    ...at.SLUDGE_PUMP,
    state: stateOf(states)('sludgePump'),
    turns: { when: ship => states(ship).sludgePump === 'run', speed: 11 },
  },
  { shape: valve3d('BG301', 'gate', { static: true }), ...at.BYPASS_VALVE },
  { shape: PADLOCK, at: [lockX, lockY + 0.19, lockZ] },
  side,
  { shape: SAMPLE_COCK, at: [-0.15, at.CLEAN_WATER_Y, at.SEPARATOR_LINE_Z] },
  {
    shape: THREE_WAY_SOLENOIDS,
    at: [at.THREE_WAY.at[0], at.CLEAN_WATER_Y + 0.51 * at.THREE_WAY.scale, at.SEPARATOR_LINE_Z],
  },
  ...BILGE_PLATES,
];
