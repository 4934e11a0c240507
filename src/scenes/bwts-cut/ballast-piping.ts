/** Builds the pipes between sea, filter, reactor and tanks, with their water and valves. */
import { blend } from '../../zaza3r/library/colours';
import type { Parts } from '../../zaza3r/library/parts';
import { matrix } from '../../zaza3r/library/row-geometry';
import type { Vec3 } from '../../zaza3r/library/shapes';
import type { Studio } from '../../zaza3r/study/studio';
import type { StudyMachine } from '../../zaza3r/study/study-spec';
import {
  FILTER,
  FILTERED_PIPE,
  FLUSH_PIPE,
  pointInReactor,
  RAW_PIPE,
  REACTOR_FEED_PIPE,
  REACTOR_OUTLET_PIPE,
} from './ballast-shape';
import { type BallastState, rinsedSector, seaWaterColour, TONE_COLOURS, WATER_COLOURS } from './ballast-state';
import * as pipes from './sawn-piping.parts';
import { CIP_BRANCHES, COOLING_BRANCHES, FLOOR_COLLAR } from './sawn-reactor.parts';

const TURNS = 4; // 1/s, rate at which a disc follows the state of its valve
const DRIVE = { open: TONE_COLOURS.good, shut: 0x46525f } as const;
const DEEP = 0.32; // share of black in the colour of the water, which would be too bright in a whole pipe
const darkened = (colour: number): number => blend(colour, 0x0c1a22, DEEP);
const STILL = { flush: 0x7d8790, cip: 0x9a9068, cooling: 0x6f93a8 } as const;
const VALVES = Object.entries(pipes.VALVES) as [pipes.ValveId, (typeof pipes.VALVES)[pipes.ValveId]][];

export function buildPiping(studio: Studio): StudyMachine<BallastState> {
  const lines: readonly (readonly [way: readonly Vec3[], tint: string, part: string, fittings: Parts])[] = [
    [RAW_PIPE, 'raw', 'tubeplate', pipes.RAW_FITTINGS],
    [FILTERED_PIPE, 'filtered', 'filter', pipes.FILTERED_FITTINGS],
    [REACTOR_FEED_PIPE, 'feed', 'reactor', pipes.FEED_FITTINGS],
    [REACTOR_OUTLET_PIPE, 'out', 'reactor', pipes.OUT_FITTINGS],
  ];
  for (const [way, tint, part, fittings] of lines) {
    studio.addFixed(builder => builder.add(pipes.openPipe(way)), { part });
    studio.addFixed(builder => builder.add(fittings), { part });
    studio.addFixed(builder => builder.add(pipes.waterInPipe(way)), { tint });
  }
  studio.addFixed(builder => builder.add(pipes.PAST_FILTER), { part: 'reactor' });
  studio.addFixed(builder => builder.add(pipes.PAST_DRIVE), { tint: 'past drive' });

  const [x, , z] = FILTER.at;
  const down: readonly Vec3[] = [
    [x, FILTER.bottom - 0.05, z],
    [x, FLUSH_PIPE.y, z],
    [FLUSH_PIPE.to, FLUSH_PIPE.y, z],
  ];
  studio.addPipe('V309-1', FLUSH_PIPE.r, down, 'flush', true);
  for (const [name, tint, radius, branches] of [
    ['CIP', 'cip', 0.06, CIP_BRANCHES],
    ['COOLING WATER', 'cooling', 0.045, COOLING_BRANCHES],
  ] as const) {
    for (const [i, branch] of branches.entries()) {
      const way = branch.way.map(pointInReactor);
      const auditName = `${name} ${i ? 'OUT' : 'IN'}`;
      studio.addPipe(auditName, radius, way, tint);
      studio.addFixed(builder => builder.add(FLOOR_COLLAR, way[way.length - 1]), { auditName });
    }
  }

  const discs = studio.addCopies(pipes.DISC, VALVES.length, { part: 'reactor' });
  const stands = VALVES.map((): number | undefined => undefined);
  /** Turns the valve discs: across the pipe when shut, along it when open. True while any moves. */
  const turn = (state: BallastState, dt: number): boolean => {
    let moving = false;
    VALVES.forEach(([id, { at, axis }], i) => {
      const off = state[id] - (stands[i] ?? state[id]);
      const there = !dt || Math.abs(off) < 0.01;
      const now = there ? state[id] : state[id] - off * (1 - Math.min(1, TURNS * dt));
      stands[i] = now;
      moving ||= !there;
      discs(i, matrix([...at], axis === 'x' ? [0, 0, 90 - 82 * now] : [0, 0, 82 * now]));
    });
    return moving;
  };
  return {
    pose(state, dt) {
      const { tints } = studio;
      const cleans = state.cip > 0.05 && state.rFills > -0.5;
      tints.paint('raw', darkened(WATER_COLOURS.raw));
      tints.paint('filtered', darkened(WATER_COLOURS.clean));
      tints.paint('feed', darkened(seaWaterColour(state)));
      tints.paint('out', darkened(seaWaterColour(state)));
      tints.paint('flush', rinsedSector(state) >= 0 ? WATER_COLOURS.flushed : STILL.flush);
      tints.paint('cip', !cleans ? STILL.cip : state.acid > 0.5 ? WATER_COLOURS.acid : WATER_COLOURS.fresh);
      tints.paint('cooling', state.cooling > 0.05 ? 0x3fa9d6 : STILL.cooling);
      tints.paint('past drive', state.v9 > 0.5 ? DRIVE.open : DRIVE.shut);
      return turn(state, dt);
    },
  };
}
