/** The bilge room: wells, pumps, tanks, the oily-water separator and all outlets through which water leaves the ship. */
import { flows } from '../../panels/bilge-panel';
import { createLiveScene, type LiveScene } from '../../zaza3r/live/live-scene';
import type { LiveEffect, LiveSceneSpec } from '../../zaza3r/live/live-spec';
import type { ShipHolder } from '../../zaza3r/practice';
import {
  CLEAN_WATER_Y,
  EMERGENCY_SUCTION,
  FLOOR,
  OVERBOARD_X,
  SEA,
  SHIP_SIDE_Z,
  WELL_PITS,
  WELLS,
} from './bilge-layout';
import { BILGE_PARTS } from './bilge-parts';
import { RUNS } from './bilge-pipes';
import { BILGE_SCENERY } from './bilge-scenery';

const CLEAN = 0xdcf0fb;
const OILY = 0x5a4020;
const OUTLETS: readonly LiveEffect[] = [
  {
    effect: 'spray',
    at: [
      [OVERBOARD_X, CLEAN_WATER_Y, SHIP_SIDE_Z - 0.08],
      [OVERBOARD_X, SEA.y, SEA.z],
    ],
    width: 0.55,
    level: ({ bilge }) => bilge.discharging,
    colour: ({ bilge }) => (bilge.marpolBreach ? OILY : CLEAN),
  },
  {
    effect: 'spray',
    at: [
      [EMERGENCY_SUCTION.out, EMERGENCY_SUCTION.high, SHIP_SIDE_Z - 0.08],
      [EMERGENCY_SUCTION.out, SEA.y, SEA.z],
    ],
    width: 0.9,
    level: ({ bilge }) => bilge.emActive,
    colour: OILY,
  },
];

export const BILGE_SCENE: LiveSceneSpec = {
  id: 'bilge',
  label: 'scene-bilge',
  home: { target: [0, 0.9, 0.4], theta: 0.4, phi: 0.95, r: 15.6, minR: 4, maxR: 85 },
  room: {
    floor: FLOOR,
    pits: WELL_PITS,
    frames: { aft: 22, fwd: 58 },
    frameLabels: [40],
    compass: [3.9, 0.6],
    locator: { system: 'BILGE / OWS', along: 0.5, deck: 0.05 },
  },
  parts: BILGE_PARTS,
  scenery: BILGE_SCENERY,
  pipes: { medium: 'bilge', flows, runs: RUNS },
  effects: OUTLETS,
  callouts: {
    max: 7,
    names: [{ text: 'BILGE WELLS P/S/AFT/FWD', at: [WELLS[0].x, 0.1, FLOOR.z1 - 0.3], hero: true }],
  },
};

export const buildBilgeScene = (ui: ShipHolder): LiveScene | null => createLiveScene(ui, BILGE_SCENE);
