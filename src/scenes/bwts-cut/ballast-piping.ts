/** Builds the pipes between sea, filter, reactor and tanks, with their water and valves. */
import { blend } from '../../zaza3r/library/colours';
import type { Parts } from '../../zaza3r/library/parts';
import { matrix } from '../../zaza3r/library/row-geometry';
import type { Vec3 } from '../../zaza3r/library/shapes';
import type { Studio } from '../../zaza3r/study/studio';
import type { StudyMachine } from '../../zaza3r/study/study-spec';
import { FEED, FILTER, FILTERED, FLUSH, inReactor, OUT, RAW } from './ballast-shape';
import { type BallastState, cleaned, seaWater, TONE, WATERS } from './ballast-state';
import * as pipes from './sawn-piping.parts';
import { CIP, COOLING, SOCKET } from './sawn-reactor.parts';

const TURNS = 4; // 1/s, rate at which a disc follows the state of its valve
const DRIVE = { open: TONE.good, shut: 0x46525f } as const;
const DEEP = 0.32; // share of black in the colour of the water, which would be too bright in a whole pipe
const deep = (colour: number): number => blend(colour, 0x0c1a22, DEEP);
const STILL = { flush: 0x7d8790, cip: 0x9a9068, cooling: 0x6f93a8 } as const;
const VALVES = Object.entries(pipes.VALVES) as [pipes.ValveId, (typeof pipes.VALVES)[pipes.ValveId]][];

export function standPiping(studio: Studio): StudyMachine<BallastState> {
  const lines: readonly (readonly [way: readonly Vec3[], oil: string, part: string, fittings: Parts])[] = [
    [RAW, 'raw', 'tubeplate', pipes.RAW_FITTINGS],
    [FILTERED, 'filtered', 'filter', pipes.FILTERED_FITTINGS],
    [FEED, 'feed', 'reactor', pipes.FEED_FITTINGS],
    [OUT, 'out', 'reactor', pipes.OUT_FITTINGS],
  ];
  for (const [way, oil, part, fittings] of lines) {
    studio.addFixed(builder => builder.add(pipes.pipeOf(way)), { part });
    studio.addFixed(builder => builder.add(fittings), { part });
    studio.addFixed(builder => builder.add(pipes.waterOf(way)), { oil });
  }
  studio.addFixed(builder => builder.add(pipes.PAST_FILTER), { part: 'reactor' });
  studio.addFixed(builder => builder.add(pipes.PAST_DRIVE), { oil: 'past drive' });

  const [x, , z] = FILTER.at;
  const down: readonly Vec3[] = [
    [x, FILTER.bottom - 0.05, z],
    [x, FLUSH.y, z],
    [FLUSH.to, FLUSH.y, z],
  ];
  studio.addPipe('V309-1', FLUSH.r, down, 'flush', true);
  for (const [name, oil, radius, branches] of [
    ['CIP', 'cip', 0.06, CIP],
    ['COOLING WATER', 'cooling', 0.045, COOLING],
  ] as const) {
    for (const [i, branch] of branches.entries()) {
      const way = branch.way.map(inReactor);
      const auditName = `${name} ${i ? 'OUT' : 'IN'}`;
      studio.addPipe(auditName, radius, way, oil);
      studio.addFixed(builder => builder.add(SOCKET, way[way.length - 1]), { auditName });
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
      const { oil } = studio;
      const cleans = state.cip > 0.05 && state.rFills > -0.5;
      oil.paint('raw', deep(WATERS.raw));
      oil.paint('filtered', deep(WATERS.clean));
      oil.paint('feed', deep(seaWater(state)));
      oil.paint('out', deep(seaWater(state)));
      oil.paint('flush', cleaned(state) >= 0 ? WATERS.flushed : STILL.flush);
      oil.paint('cip', !cleans ? STILL.cip : state.acid > 0.5 ? WATERS.acid : WATERS.fresh);
      oil.paint('cooling', state.cooling > 0.05 ? 0x3fa9d6 : STILL.cooling);
      oil.paint('past drive', state.v9 > 0.5 ? DRIVE.open : DRIVE.shut);
      return turn(state, dt);
    },
  };
}
