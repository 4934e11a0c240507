/** Everything in the starting-air room that cannot be tapped: intake filters, signs, floor markings. */
import type { Parts } from '../../zaza3r/library/parts';
import { destinationSign } from '../../zaza3r/library/pipe-fittings.parts';
import { nameplate, tagPlate } from '../../zaza3r/library/plates.parts';
import type { Vec3 } from '../../zaza3r/library/shapes';
import type { PlacedMachine } from '../../zaza3r/live/live-spec';
import { COMPRESSORS, DRYERS, MASTER_PANEL_AT, portAt, RECEIVERS, STOP_VALVES_X } from './air-layout';
import {
  CROSS_VALVE_AT,
  DRYER_PIPE_Y,
  drainValveAt,
  isolatingValveAt,
  TA118_AT,
  VALVE_30_TO_7_AT,
  VALVE_30_TO_8_AT,
} from './air-pipes';
import { COMPRESSOR_PORTS, INTAKE_FILTER } from './compressor.parts';
import { RECEIVER_PORTS } from './receiver.parts';

const stand = (shape: Parts, ...at: Vec3): PlacedMachine => ({ shape, at });

/** Sign on the engine, at the end of the line to the turbochargers. */
const blast = stand(destinationSign('AP → T/C SOFT BLAST'), 7.4, 1.55, 1.47);

const filters = COMPRESSORS.map(({ at, scale }): PlacedMachine => {
  const [x, y, z] = portAt(at, COMPRESSOR_PORTS.intake, scale);
  return { shape: INTAKE_FILTER, at: [x, y + 0.43, z], scale };
});

/** Nameplate on the pipe that joins the two dryer towers. */
const dryers = stand(
  [
    [
      'unit',
      nameplate(
        0.62,
        0.17,
        'CONTROL AIR DRYER No.1 / No.2',
        '250 m³/h EACH · TWIN TOWER',
        'HEATLESS DESICCANT · DPA 0.5 bar',
      ),
      [0, -0.15, 0.05],
    ],
    ['box', [0.02, 0.12, 0.008, 0], [-0.25, -0.07, 0.046], 'steel', { row: [2, [0.5, 0, 0]] }],
  ],
  (DRYERS.A[0] + DRYERS.B[0]) / 2,
  DRYER_PIPE_Y,
  DRYERS.A[2],
);

/** Yellow lines between the machines and the walkway to starboard. */
const walkway = stand(
  [
    ['box', [18.6, 0.002, 0.07, 0], [0, 0.001, 0], 'yellow'],
    ['box', [0.07, 0.002, 6.4, 0], [-5.35, 0.001, -3.2], 'yellow'],
  ],
  -0.9,
  0,
  5.3,
);

/** Valve tags, read from starboard: on the bonnet or, in a rising pipe, on the pipe below the valve. */
const onBonnet = (tag: string, [x, y, z]: Vec3, scale: number): PlacedMachine =>
  stand(tagPlate(tag, 0.07), x, y + 0.25 * scale, z + 0.055 * scale);
const onRiser = (tag: string, [x, y, z]: Vec3): PlacedMachine => stand(tagPlate(tag, 0.07), x, y - 0.26, z + 0.065);
const tags: readonly PlacedMachine[] = [
  ...COMPRESSORS.map(({ at, scale }, i) => {
    const [, y, z] = portAt(at, COMPRESSOR_PORTS.delivery, scale);
    return onBonnet(`TA00${i + 1}`, [STOP_VALVES_X, y, z], 0.62);
  }),
  ...RECEIVERS.flatMap((at, i) => [
    onRiser(`ISO ${i + 1} · ${['TA050', 'TA011'][i]}`, isolatingValveAt(at)),
    onBonnet(`DRN ${i + 1} · ${['TA058', 'TA208'][i]}`, drainValveAt(at), 0.5),
  ]),
  onBonnet('TA005/TA011', CROSS_VALVE_AT, 0.85),
  onBonnet('TA020 · 30→7', VALVE_30_TO_7_AT, 0.62),
  onBonnet('TA056 · 30→8', VALVE_30_TO_8_AT, 0.62),
  onBonnet('TA118', TA118_AT, 0.66),
];

const lettered = (title: string, w: number, h: number, ...at: Vec3): PlacedMachine =>
  stand(nameplate(w, h, title), ...at);
const stencils: readonly PlacedMachine[] = [
  lettered('AIR PLANT CONTROL', 0.62, 0.13, MASTER_PANEL_AT[0], 1.68, MASTER_PANEL_AT[2] + 0.23),
  ...RECEIVERS.map(at => {
    const [x, , z] = portAt(at, RECEIVER_PORTS.vent);
    return lettered('TA205 → SAFE AREA', 0.46, 0.12, x, 3.2, z + 0.455);
  }),
];

export const AIR_SCENERY: readonly PlacedMachine[] = [...filters, blast, dryers, walkway, ...tags, ...stencils];
