import { createLiveScene, type LiveScene } from '../../zaza3r/live/live-scene';
import type { LiveSceneSpec } from '../../zaza3r/live/live-spec';
import type { ShipHolder } from '../../zaza3r/practice';
import { BOARD_HALF_WIDTH, EMCY_RIGHT_X, FLOOR_BESIDE, FRONT, GSP_PARTS } from './gsp-parts';
import { GSP_NAMES, GSP_SCENERY } from './gsp-scenery';
import { GSP_TOURS } from './gsp-tours';

export const GSP_SCENE: LiveSceneSpec = {
  id: 'gsp',
  label: 'scene-gsp',
  narrator: 'gsp',
  home: {
    target: [(EMCY_RIGHT_X - BOARD_HALF_WIDTH) / 2, 1.3, FRONT],
    theta: 0.1,
    phi: 1.4,
    r: 11.6,
    minR: 1.2,
    maxR: 60,
  },
  intro: { ms: 3000, from: { target: [1.4 - BOARD_HALF_WIDTH, 1.2, -1.25], theta: 1.08, phi: 1.34, r: 6.2 } },
  room: {
    floor: { x0: -BOARD_HALF_WIDTH - FLOOR_BESIDE, x1: EMCY_RIGHT_X + FLOOR_BESIDE, z0: -3.4, z1: 2.6 },
    frames: { aft: 24, fwd: 56 },
    frameLabels: [32, 48],
    compass: [-6.47, 1.6],
    locator: { system: '440 V LV MAIN SWITCHBOARD', along: 0.52, deck: 0.3 },
  },
  parts: GSP_PARTS,
  scenery: GSP_SCENERY,
  callouts: { centre: [0, 1.3, -1.5], ringR: 10.5, names: GSP_NAMES },
  tours: GSP_TOURS,
  tapFlies: part => GSP_PARTS.includes(part), // the camera stays when a control on a door is tapped
  tagMatch: 'prefix',
};

export const buildGspScene = (ui: ShipHolder): LiveScene | null => createLiveScene(ui, GSP_SCENE);
