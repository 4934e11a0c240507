/** The ash door, and the sluice, which is cut along its middle to show both doors and the charge between them. */
import { clamp } from '../../base/maths';
import { LAMP_COLOURS } from '../../zaza3r/library/board.parts';
import type { Machine } from '../../zaza3r/library/machine';
import { PAL } from '../../zaza3r/library/materials';
import { matrix } from '../../zaza3r/library/row-geometry';
import { sawn } from '../../zaza3r/library/section-cuts';
import { atBearing, rad, type Vec3 } from '../../zaza3r/library/shapes';
import type { Studio } from '../../zaza3r/study/studio';
import type { StudyMachine } from '../../zaza3r/study/study-spec';
import { ASH_DOORWAY, ASHES, BOLT_TRAVEL, DOOR_SWING } from '../inc/doors.parts';
import { ASH_DOOR_Y, PRIMARY_CHAMBER, SLUICE_Y } from '../inc/incinerator-shape';
import * as sluice from '../inc/sluice.parts';
import { PORT_LINING } from './chamber.parts';
import { CUT_BEARINGS, FLOOR_Y } from './chambers-shape';
import type { ChambersState } from './chambers-state';

const AT: Vec3 = atBearing(CUT_BEARINGS.sluice, PRIMARY_CHAMBER.skin, SLUICE_Y);
const TURN: Vec3 = [0, CUT_BEARINGS.sluice, 0];
const { half } = sluice.SLUICE_CHANNEL;
/** Sectioned sluice, without the side that would hide the doors. */
const SAWN = [...sawn(sluice.CHANNEL, [[1, 0, 0]]), ...sawn(sluice.GATES, [[1, 0, 0, 0.07]]), ...PORT_LINING];

const rest = sluice.SLUICE_TABLE.y + 0.21;
/** Path of a bag from the table through both doors, over the edge and onto the bed: z and y by progress. */
const WAY: readonly (readonly [progress: number, z: number, y: number])[] = [
  [0, sluice.SLUICE_TABLE.z, rest],
  [0.4, 0.56, sluice.channelFloorY(0.56) + 0.22],
  [0.72, -0.5, sluice.channelFloorY(-0.5) + 0.22],
  [1, -1.05, PRIMARY_CHAMBER.hearth - SLUICE_Y + 0.45],
];
export function wasteBagAt(progress: number): Vec3 {
  const i = Math.max(
    1,
    WAY.findIndex(([at], n) => progress <= at || n === WAY.length - 1),
  );
  const [[from, z0, y0], [to, z1, y1]] = [WAY[i - 1], WAY[i]];
  const share = clamp((progress - from) / (to - from), 0, 1);
  const falls = i === WAY.length - 1 ? share ** 2 : share;
  return [0, y0 + (y1 - y0) * falls, z0 + (z1 - z0) * share];
}
const LANDS = 0.97; // progress at which a bag becomes part of the bed

export function buildDoors(studio: Studio): StudyMachine<ChambersState> {
  studio.addFixed(
    builder => {
      builder.add(SAWN, AT, TURN);
      builder.add(
        sluice.CHANNEL_SIDE,
        atBearing(
          CUT_BEARINGS.sluice - 90,
          half + 0.015,
          SLUICE_Y,
          atBearing(CUT_BEARINGS.sluice, PRIMARY_CHAMBER.skin, 0),
        ),
        TURN,
      );
      builder.add(sluice.sluiceTable(SLUICE_Y - FLOOR_Y), AT, TURN);
    },
    { part: 'sluice' },
  );
  const on = studio.addMoving(() => {}, {}, AT);
  on.rotation.y = CUT_BEARINGS.sluice * rad;
  on.updateMatrixWorld();
  const body = (parts: typeof sluice.WASTE_BAG, at: Vec3 = [0, 0, 0]) =>
    studio.addMoving(builder => builder.add(parts), { part: 'sluice', on }, at);
  const feeding = body(sluice.FEEDING_LEAF);
  const inside = body(sluice.INSIDE_LEAF);
  const bag = body(sluice.WASTE_BAG);
  const [doorAt, doorTurn] = [
    atBearing(CUT_BEARINGS.ashDoor, PRIMARY_CHAMBER.skin, ASH_DOOR_Y),
    [0, CUT_BEARINGS.ashDoor, 0],
  ] as const;
  let door: Machine | undefined;
  studio.addFixed(builder => void (door = builder.add(ASH_DOORWAY, doorAt, doorTurn)), { part: 'ashDoor' });
  const ashes = studio.addMoving(builder => builder.add(ASHES, [0, 0.21, 0], doorTurn), {}, [
    doorAt[0],
    doorAt[1] - 0.21,
    doorAt[2],
  ]);
  return {
    pose({ ash, ashDoor, ashLock, charge, chargeY, feedDoor, insideDoor }) {
      const [fx, fy, fz] = sluice.leafAt('feeding');
      feeding.position.set(fx, fy + feedDoor * sluice.SLUICE_DOOR_LIFT.feeding, fz);
      const [ix, iy, iz] = sluice.leafAt('inside');
      inside.position.set(ix, iy + insideDoor * sluice.SLUICE_DOOR_LIFT.inside, iz);
      bag.visible = !charge || chargeY < LANDS;
      bag.position.set(...wasteBagAt(charge ? chargeY : 0));
      const locked = ashLock > 0.5;
      door?.get('body')?.paint(PAL.steel);
      door?.get('body')?.turn(-DOOR_SWING * ashDoor);
      door?.get('bolt')?.move(matrix([0, locked ? 0 : BOLT_TRAVEL, 0]));
      door?.get('lamp')?.paint(LAMP_COLOURS.red[locked ? 1 : 0]);
      ashes.visible = ash > 0.02;
      ashes.scale.y = Math.max(0.01, Math.min(1, 1.6 * ash));
      return false;
    },
  };
}
