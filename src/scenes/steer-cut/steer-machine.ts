/** Builds the 3D model of the steering flat and poses it for a state. */
import type { Vector3 } from 'three';
import { clamp } from '../../base/maths';
import { OilFlow, oilColour } from '../../zaza3r/study/oil';
import type { Studio } from '../../zaza3r/study/studio';
import type { StudyMachine } from '../../zaza3r/study/study-spec';
import { buildSteeringGear } from './steer-gear';
import {
  MAIN_PIPE_RADIUS,
  oilLineName,
  POWER_UNITS,
  PRESSURE_PIPES,
  pipeFlow,
  THIN_PIPE_RADIUS,
  THIN_PIPES,
} from './steer-pipes';
import { type PosedGroup, pressesOnStops } from './steer-pose';
import { buildConsole, buildStarters, buildTanks, buildValveBlocks, STARTERS_X } from './steer-services';
import type { SteerState } from './steer-state';
import { buildPowerUnits } from './steer-units';
import * as flat from './steering-flat.parts';

const TILT = 5; // 1/s, rate at which a swashplate approaches its ordered tilt

export interface SteerMachine extends StudyMachine<SteerState> {
  /** Degrees that each pump has turned. */
  turned(): number[];
}

export function buildSteerMachine(studio: Studio): SteerMachine {
  buildFlat(studio);
  const units = buildPowerUnits(studio);
  const others = [buildSteeringGear, buildValveBlocks, buildTanks, buildStarters, buildConsole, buildPipes];
  const all = [units, ...others.map(stand => stand(studio))];
  const stroke = [0, 0, 0, 0];
  const tilt = (wanted: readonly number[], dt: number): boolean => {
    let tilting = false;
    wanted.forEach((to, i) => {
      const off = to - stroke[i];
      stroke[i] = Math.abs(off) < 0.01 || !dt ? to : stroke[i] + off * Math.min(1, TILT * dt);
      tilting ||= stroke[i] !== to;
    });
    return tilting;
  };
  return {
    turned: units.turned,
    pose(state, dt) {
      let moving = tilt(state.stroke, dt);
      for (const part of all) moving = part.pose(state, stroke, dt) || moving;
      return moving;
    },
    points: Object.assign({}, ...all.map(({ points }) => points)) as Record<string, () => Vector3>,
  };
}

const FENCE = { x: 4.15, z: 1.95 } as const; // m from the stock to the guard rails; the starboard side is left open as the way in
const UPPER_EDGE = -4.7; // z, m
function buildFlat(studio: Studio): void {
  studio.addFixed(builder => builder.add(flat.PLATING));
  studio.addFixed(builder => {
    builder.add(flat.grating(9, 0.45, 0.06), [0, 0, 3.78]);
    builder.add(flat.grating(3.6, 0.6, 0.14), [0, 0, -4.25]);
    builder.add(flat.guardRail(2 * FENCE.x), [-FENCE.x, 0, -FENCE.z]);
    builder.add(flat.UPPER_FLAT, [0, 0, UPPER_EDGE]);
    builder.add(flat.cableTray(STARTERS_X), [0, 0, -5.05]);
    for (const x of [-FENCE.x, FENCE.x]) builder.add(flat.guardRail(2 * FENCE.z), [x, 0, FENCE.z], [0, 90, 0]);
  });
}

function buildPipes(studio: Studio): PosedGroup {
  for (const { id, line, path } of PRESSURE_PIPES) studio.addPipe(id, MAIN_PIPE_RADIUS, path, line);
  for (const { id, line, path } of THIN_PIPES) studio.addPipe(id, THIN_PIPE_RADIUS, path, line);
  studio.addFixed(builder => {
    for (const x of [-3.1, -1.5, 1.5, 3]) builder.add(flat.pipeFoot(0.05), [x, 0, 2.1]);
    for (const x of [-3.1, -1.5, 1.5, 3]) builder.add(flat.pipeFoot(0.21), [x, 0, 1.8]);
    for (const x of [1.2, 2.8]) builder.add(flat.pipeFoot(0.05), [x, 0, -2.35]);
    for (const x of [-1.2, -2.8]) builder.add(flat.pipeFoot(0.21), [x, 0, -2.35]);
  });
  const flow = new OilFlow(PRESSURE_PIPES, MAIN_PIPE_RADIUS);
  studio.add(flow.mesh);
  return {
    pose(state, stroke, dt) {
      const blocked = pressesOnStops(state);
      const mains = clamp(
        stroke.reduce((sum, one) => sum + one, 0),
        -1,
        1,
      );
      studio.tints.paint('A', oilColour(mains));
      studio.tints.paint('B', oilColour(-mains));
      POWER_UNITS.forEach((_, i) => {
        studio.tints.paint(oilLineName('A', i), oilColour(stroke[i]));
        studio.tints.paint(oilLineName('B', i), oilColour(-stroke[i]));
      });
      return flow.advance(id => (blocked ? 0 : pipeFlow(id, stroke)), dt);
    },
  };
}
