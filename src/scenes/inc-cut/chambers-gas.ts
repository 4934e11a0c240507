/** The flue-gas duct, with the damper that sets the draught. */
import { duct } from '../../zaza3r/library/duct-shapes';
import { ringProfile } from '../../zaza3r/library/outlines';
import type { Part, Parts } from '../../zaza3r/library/parts';
import { sawn } from '../../zaza3r/library/section-cuts';
import type { Studio } from '../../zaza3r/study/studio';
import type { StudyMachine } from '../../zaza3r/study/study-spec';
import { CUT, FLUE_DUCT, HEAD_TOP_Y } from './chambers-shape';
import type { ChambersState } from './chambers-state';

const O = [0, 0, 0] as const;
const { r, y, bend, to, damper, probe } = FLUE_DUCT;
const X = { axis: 'x', sides: 32 } as const;
const flange = (x: number): Parts => [
  ['lathe', ringProfile(r + 0.033, r + 0.11, -0.025, 0.025), [x, y, 0], 'steel', X],
];
const PIPE: Part = [
  'body',
  [
    duct(
      r,
      0.03,
      [
        [0, HEAD_TOP_Y + 0.005, 0],
        [0, y, 0],
        [to, y, 0],
      ],
      bend,
    ),
  ],
  O,
  'cast',
];
const COLLAR: Part = [
  'lathe',
  ringProfile(r + 0.033, r + 0.11, HEAD_TOP_Y + 0.06, HEAD_TOP_Y + 0.11),
  O,
  'steel',
  { sides: 32 },
];
const GAS_DUCT: Parts = [...sawn([PIPE, COLLAR, ...[damper - 0.27, damper + 0.27, to - 0.03].flatMap(flange)], CUT)];
/** Bearing and actuator of the damper, on top of the duct. */
const DRIVE: Parts = [
  ['cylinder', [0.06, 0.12], [0, r + 0.08, 0], 'steel', { sides: 14 }],
  ['box', [0.07, 0.1, 0.2, 0], [0, r + 0.18, 0], 'steel'],
  ['box', [0.24, 0.2, 0.2, 0.015], [0, r + 0.33, 0], 'blue'],
];
const PROBE: Parts = [
  ['cylinder', [0.018, 0.55], [0, r - 0.12, 0], 'steel', { sides: 10 }],
  ['cylinder', [0.05, 0.05], [0, r + 0.05, 0], 'steel', { sides: 12 }],
  ['cylinder', [0.06, 0.11], [0, r + 0.2, 0], 'blue', { sides: 14 }],
];
const FLAP: Parts = [
  ['cylinder', [r - 0.015, 0.02], O, 'plate', { axis: 'x', sides: 32 }],
  ['cylinder', [0.018, 2 * r + 0.16], [0, 0.08, 0], 'steel', { sides: 10 }],
  ['box', [0.05, 0.02, 0.02, 0], [0, r + 0.2, 0], 'yellow'],
];

export function buildGasDuct(studio: Studio): StudyMachine<ChambersState> {
  studio.addFixed(
    builder => {
      builder.add(GAS_DUCT);
      builder.add(DRIVE, [damper, y, 0]);
      builder.add(PROBE, [probe, y, 0]);
    },
    { part: 'gasPath' },
  );
  const flap = studio.addMoving(builder => builder.add(FLAP), { part: 'gasPath' }, [damper, y, 0]);
  return {
    pose(state) {
      flap.rotation.y = ((state.damper / 100) * Math.PI) / 2;
      return false;
    },
  };
}
