/**
 * Plan of the steering flat, forward up. On the left is the rudder stock with its four rams, on the right the power
 * units that drive them, each pair through a valve block; below are the oil tanks and the emergency steering position.
 */
import './steer.css';
import * as steer from '../../panels/steer-panel';
import { label } from '../kit/draw';
import { type Mimic, type MimicPipe, mimic } from '../kit/mimic';
import { emergencyPosition } from './emergency-position';
import { oilSet, TRANSFER_PIPES } from './oil-set';
import { powerUnits, UNIT_ROWS } from './power-units';
import { CYLINDERS, ramGear, TILLER_ARMS } from './ram-gear';
import type { SelectedUnit } from './selected-unit';
import { VALVE_BLOCKS, valveBlocks } from './valve-blocks';

export type SteerMimic = Mimic<typeof steer>;

export const steerDrawing = (selected: SelectedUnit, select: (unit: number) => void) =>
  mimic(926, 486, 'Steering flat', steer, m => {
    label(m.svg, 14, 16, 'STEERING FLAT — PLAN LOOKING DOWN · FWD ▲ · PORT ◄ · STBD ►', 'start');
    m.pipes([...HYDRAULICS, ...TRANSFER_PIPES], 'data-stgpipe');
    ramGear(m);
    valveBlocks(m);
    powerUnits(m, selected, select);
    oilSet(m);
    emergencyPosition(m);
  });

/* ---- oil pipes between units, valve blocks and rams, in the direction of delivery ---- */

const { port, stbd } = TILLER_ARMS;
const { forward, aft, side } = CYLINDERS;
const LANES = [VALVE_BLOCKS.x - 28, VALVE_BLOCKS.x - 14]; // x of the vertical pipes between gear and valve blocks
const OVER = 30; // y of the pipe along the forward bulkhead
const ALONG = aft + 14; // y of the pipe along the after bulkhead

const HYDRAULICS: readonly MimicPipe<typeof steer>[] = [
  ...UNIT_ROWS.middles.map(
    (y, i): MimicPipe<typeof steer> => [
      `u${i}`,
      `M${UNIT_ROWS.stopValve} ${y}H${VALVE_BLOCKS.x + VALVE_BLOCKS.w}`,
      'hyd',
      `unit${(i + 1) as 1 | 2 | 3 | 4}`,
    ],
  ),
  ['s1a', `M${VALVE_BLOCKS.x + 40} ${VALVE_BLOCKS.tops[0]}V${OVER}H${port}V${forward}`, 'hyd', 'system1'],
  ['s1b', `M${VALVE_BLOCKS.x} ${VALVE_BLOCKS.tops[0] + 78}H${LANES[0]}V${aft - 10}H${stbd + side}`, 'hyd', 'system1'],
  [
    's2a',
    `M${VALVE_BLOCKS.x} ${VALVE_BLOCKS.tops[1] + 16}H${LANES[1]}V${forward + 10}H${stbd + side}`,
    'hyd',
    'system2',
  ],
  ['s2b', `M${VALVE_BLOCKS.x + 12} ${VALVE_BLOCKS.tops[1] + VALVE_BLOCKS.h}V${ALONG}H${port}V${aft}`, 'hyd', 'system2'],
];
