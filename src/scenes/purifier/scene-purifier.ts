/** The purifier room: three heavy-fuel and two system-oil separators, each with its own feed train. */
import type { Simulation } from '../../core/simulation';
import { machineFlows } from '../../panels/purifier-panel';
import { createLiveScene, type LiveScene } from '../../zaza3r/live/live-scene';
import type { LiveEffect, LiveSceneSpec } from '../../zaza3r/live/live-spec';
import type { ShipHolder } from '../../zaza3r/practice';
import { FEED_TRAINS_Z, FLOOR, heaterAt, SEPARATORS, separatorAt } from './purifier-layout';
import { PUR_PARTS } from './purifier-parts';
import { purifierFlows, RUNS } from './purifier-pipes';
import { PUR_SCENERY } from './purifier-scenery';
import { PUR_TOURS } from './purifier-tours';

const HOME = { target: [-0.2, 0.6, 0.2], theta: 0.7, phi: 0.9, r: 19 } as const;
const SLUDGE = 0x70502a;

/** Sludge at every bowl that discharges, and rising warmth over every heater that has steam. */
const effects = SEPARATORS.flatMap((machine): LiveEffect[] => {
  const { which, i } = machine;
  const [[x, , z], [hx, hy]] = [separatorAt(machine), heaterAt(machine)];
  const shoots = ({ plant }: Simulation): boolean => plant.purAgg(which).discharging && plant.purSets(which)[i].run;
  return [
    { effect: 'smoke', at: [[x - 0.2, 0.75, z + 0.55], [x - 0.2, 0.25, z + 1]], width: 0.7, colour: SLUDGE, level: shoots }, // biome-ignore format: a row
    { effect: 'wisp', at: [[hx - 0.05, hy + 0.46, FEED_TRAINS_Z], [hx - 0.05, hy + 1, FEED_TRAINS_Z]], level: ship => machineFlows(ship, which, i).steam > 0 }, // biome-ignore format: a row
  ];
});

export const PUR_SCENE: LiveSceneSpec = {
  id: 'purroom',
  label: 'scene-purifier',
  narrator: 'pur',
  home: { ...HOME, minR: 4, maxR: 110 },
  intro: { ms: 2800, from: { target: [-2.4, 1.6, -1], theta: HOME.theta - 0.95, phi: 0.74, r: 30 } },
  room: {
    floor: FLOOR,
    frames: { aft: 30, fwd: 62 },
    frameLabels: [46],
    compass: [7.7, -4.2],
    locator: { system: 'FO / LO SEPARATORS', along: 0.45, deck: 0.42 },
  },
  parts: PUR_PARTS,
  scenery: PUR_SCENERY,
  pipes: { medium: 'fuel', flows: purifierFlows, runs: RUNS },
  effects,
  tours: PUR_TOURS,
  onSelectCallouts: 'part',
};

export const buildPurifierScene = (ui: ShipHolder): LiveScene | null => createLiveScene(ui, PUR_SCENE);
