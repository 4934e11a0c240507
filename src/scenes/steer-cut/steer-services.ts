/** Valve blocks, tanks, starters and the console for emergency steering. */
import { type Group, Matrix4, Vector3 } from 'three';
import { STG_DATA } from '../../plant/steer/steer-tables';
import type { LivePiece } from '../../zaza3r/library/machine';
import { PAL } from '../../zaza3r/library/materials';
import { matrix } from '../../zaza3r/library/row-geometry';
import { HALF, sawn } from '../../zaza3r/library/section-cuts';
import { rad, type Vec3 } from '../../zaza3r/library/shapes';
import { oilColour } from '../../zaza3r/study/oil';
import { pointOn } from '../../zaza3r/study/point-on-body';
import type { Studio } from '../../zaza3r/study/studio';
import { VALVE_BLOCKS_AT } from './steer-pipes';
import { type PosedGroup, pressesOnStops } from './steer-pose';
import { tripLamp } from './steer-state';
import * as flat from './steering-flat.parts';
import * as block from './valve-block.parts';

const PROUD = 0.015; // m by which oil stands out of the cut steel that it covers, so that no joints show through it
const DARK = 0x1d2a3a; // colour of a lamp that is off

export function buildValveBlocks(studio: Studio): PosedGroup {
  const levers: LivePiece[][] = [];
  const valves: { body: Group; way: 1 | -1; seat: number }[] = [];
  VALVE_BLOCKS_AT.forEach((at, i) => {
    const [x, y, z] = at;
    const n = (i + 1) as 1 | 2;
    studio.addFixed(
      builder => {
        builder.add(block.BLOCK_STOOL, at);
        builder.add(sawn(block.BLOCK, HALF), at);
        builder.add(block.ISOLATING_COCK, [x + 0.3, y + 0.29, z - 0.1]);
        builder.add(block.blockPlate(n), [x, y - 0.43, z + 0.01]);
      },
      { part: 'valveblk', auditName: `No.${n} VALVE BLOCK` },
    );
    for (const main of ['A', 'B'] as const) {
      studio.addFixed(builder => builder.add(sawn(block.BLOCK_OIL[main], [[0, 0, 1, PROUD]]), at), { tint: main });
    }
    for (const way of [1, -1] as const) {
      const seat = y - 0.06 * way;
      const body = studio.addMoving(builder => builder.add(block.SAFETY_VALVE), { part: 'relief' }, [
        x + block.SAFETY_VALVE_X * way,
        seat,
        z,
      ]);
      body.rotation.z = way > 0 ? Math.PI : 0;
      valves.push({ body, way, seat });
    }
  });
  studio.addMoving(
    builder => {
      for (const [x, y, z] of VALVE_BLOCKS_AT) {
        const lever = builder.add(block.ISOLATING_LEVER, [x + 0.3, y + 0.32, z - 0.1]);
        levers.push([lever.get('lever') as LivePiece, lever.get('grip') as LivePiece]);
      }
    },
    { part: 'valveblk' },
  );
  let labelled = valves[1];
  return {
    pose(state, stroke) {
      const presses = Math.sign(stroke.reduce((sum, one) => sum + one, 0) || state.rudder);
      labelled = valves[state.relief > 0 && presses > 0 ? 0 : 1]; // the label points at the valve that lifts
      for (const { body, way, seat } of valves) {
        // The valve of the main under pressure opens towards the other main.
        const lifts = presses === way ? state.relief : 0;
        body.position.y = seat - way * 0.035 * lifts;
      }
      levers.forEach((lever, i) => {
        const shut = !state.open[2 * i] && !state.open[2 * i + 1];
        for (const piece of lever) piece.move(shut ? LAID : UPRIGHT);
      });
      return pressesOnStops(state);
    },
    points: { relief: () => pointOn(labelled.body, 0, 0.2, 0.03)() },
  };
}
const UPRIGHT = new Matrix4();
const LAID = matrix(undefined, [0, 0, -69]);

// ---- oil

/** Side by side, so that their levels can be compared. */
const SUMPS: readonly Vec3[] = [
  [-5, 0, -4.9],
  [-3.3, 0, -4.9],
];
const STORE: Vec3 = [5.1, 0, -3.7];
const TRANSFER: Vec3 = [5.2, 0, -2.3];
const LOW = PAL.fault;

export function buildTanks(studio: Studio): PosedGroup {
  const levels = SUMPS.map((at, i) => {
    const n = (i + 1) as 1 | 2;
    const [x, y, z] = at;
    studio.addFixed(
      builder => {
        builder.add(sawn(flat.SUMP, [[0, 0, 1, flat.SUMP_SIZE.d / 2 - 0.03]]), at);
        builder.add(flat.sumpPlate(n), [x, y + flat.SUMP_SIZE.foot - 0.12, z + 0.4]);
      },
      { part: 'sumps', auditName: `No.${n} SUMP TANK` },
    );
    const floor: Vec3 = [x, y + flat.SUMP_FLOOR_Y, z];
    return studio.addMoving(builder => builder.add(flat.SUMP_OIL), { tint: `sump ${n}` }, floor);
  });
  studio.addFixed(builder => builder.add(flat.STORAGE_TANK, STORE), { part: 'store', auditName: 'HYD. OIL STOR TK' });
  studio.addFixed(builder => builder.add(flat.TRANSFER_PUMP, TRANSFER), { part: 'store', auditName: 'ELEC-HYD PUMP' });
  studio.addFixed(builder => builder.add(flat.GREASE_SET, [5.1, 0, -0.6]), {
    part: 'grease',
    auditName: 'GREASING SET',
  });
  const [x, y, z] = TRANSFER;
  const coupling = studio.addMoving(builder => builder.add(flat.COUPLING), { part: 'store' }, [x - 0.15, y + 0.24, z]);
  return {
    pose({ tank, filling }, _, dt) {
      levels.forEach((level, i) => {
        level.scale.y = Math.max(0.001, tank[i] / 100);
        studio.tints.paint(`sump ${i + 1}`, tank[i] < STG_DATA.tankLow ? LOW : oilColour(0));
      });
      const runs = filling.some(Boolean);
      if (runs) coupling.rotation.x += 6 * dt;
      return runs;
    },
  };
}

// ---- starters

export const STARTERS_X = [-1.35, -0.45, 0.45, 1.35] as const;
export function buildStarters(studio: Studio): PosedGroup {
  const lamps: LivePiece[][] = [0, 1, 2, 3].map(() => []);
  const at = (i: number): Vec3 => [STARTERS_X[i], 0, -5];
  for (const i of [0, 1, 2, 3]) {
    studio.addFixed(builder => builder.add(flat.starterPanel(i), at(i)), {
      part: 'starter',
      auditName: `STARTER No.${i + 1}`,
    });
  }
  studio.addMoving(builder => {
    for (const i of [0, 1, 2, 3]) {
      const [x, , z] = at(i);
      for (const dx of flat.LAMPS_X)
        lamps[i].push(builder.add(flat.LAMP, [x + dx, 1.02, z + 0.18]).get('lamp') as LivePiece);
    }
  });
  return {
    pose(state) {
      const { run, ready } = state;
      lamps.forEach(([running, fit, trip], i) => {
        running.paint(run[i] ? PAL.run : DARK);
        fit.paint(run[i] && ready[i] ? PAL.run : DARK);
        trip.paint(tripLamp(state, i) ? PAL.fault : DARK);
      });
      return false;
    },
  };
}

// ---- emergency steering position

const CONSOLE: Vec3 = [5.1, 0, 1.3];

export function buildConsole(studio: Studio): PosedGroup {
  studio.addFixed(builder => builder.add(flat.CONSOLE, CONSOLE), { part: 'emerg', auditName: 'EMERGENCY STEERING' });
  const there = ([x, y, z]: Vec3): Vec3 => [CONSOLE[0] + x, CONSOLE[1] + y, CONSOLE[2] + z];
  const of = { part: 'emerg' };
  const needle = studio.addMoving(builder => builder.add(flat.NEEDLE), of, there(flat.REPEATER_AT));
  const lever = studio.addMoving(builder => builder.add(flat.HAND_LEVER), of, there(flat.LEVER_AT));
  const knob = studio.addMoving(builder => builder.add(flat.KNOB), of, there(flat.KNOB_AT));
  return {
    pose(state) {
      needle.rotation.z = -2 * state.rudder * rad; // the scale shows every angle twice as large
      lever.rotation.z = -(state.lever / STG_DATA.workMax) * 32 * rad;
      knob.rotation.y = (state.local ? -40 : 40) * rad;
      return false;
    },
    points: { emerg: () => new Vector3(...there([-0.36, 1.3, -0.05])) },
  };
}
