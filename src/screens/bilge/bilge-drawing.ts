/**
 * The engine room seen from the side. At the bottom are the wells in the tank top under the engine, and the bilge main
 * to the two pumps. At the top the water is treated: holding tank, separator, monitor, and the three-way valve that
 * sends it overboard or back.
 */
import { fmt } from '../../base/format';
import { costs } from '../../panels/bilge-costs';
import * as bilge from '../../panels/bilge-panel';
import { BILGE_WELLS } from '../../plant/bilge/bilge-tables';
import { box, draw, groupAt, label } from '../kit/draw';
import { type Mimic, type MimicPipe, mimic } from '../kit/mimic';
import { ordersOf } from '../kit/order';
import { shipSide } from '../kit/ship-side';

const order = ordersOf({ ...bilge, costs });

type BilgeMimic = Mimic<typeof bilge>;
type Pipes = readonly MimicPipe<typeof bilge>[];

const CLEAN = 76; // y of separator and overboard line
const MAIN = 238;
const [NO1, NO2] = [MAIN - 34, MAIN + 34];
const TANK_TOP = 342;
const WELLS = [270, 382, 494, 606]; // x of their left sides
const WELL = { w: 84, h: 48 } as const;
const LOW = 404; // y of the direct suction, which runs under the wells
const RISE = 734; // x at which it rises
const PUMP = 368; // y of the sea-water pump with the emergency suction
const SIDE = 884; // x of the ship's side

export const bilgeDrawing = mimic(926, 416, 'Bilge system', bilge, m => {
  engine(m);
  m.pipes([...PUMPS, ...SUCTIONS, ...TREATMENT, ...SLUDGE, ...OVERFLOW]);
  wells(m);
  pumps(m);
  tanks(m);
  separator(m);
  emergencySuction(m);
});

/* ---- pipes ---- */

const PUMPS: Pipes = [
  ['bfgs-suc', `M226 ${MAIN}H206`, 'bilge', 'pumpSuction'],
  ['bfgs1-s', `M206 ${MAIN}V${NO1}H137`, 'bilge', 'pump1'],
  ['bfgs1-d', `M107 ${NO1}H24`, 'bilge', 'pump1'],
  ['bfgs2-s', `M206 ${MAIN}V${NO2}H137`, 'bilge', 'pump2'],
  ['bfgs2-d', `M107 ${NO2}H24V${NO1}`, 'bilge', 'pump2'],
  ['toHold', `M24 ${NO1}V${CLEAN}H48`, 'sw', 'toHoldingTank'],
];

const SUCTIONS: Pipes = [
  // each section of the main also carries what joins it upstream
  ['main', `M${RISE} ${MAIN}H${WELLS[3] + 42}`, 'bilge wide', 'directSuction'],
  ['main', `M${WELLS[3] + 42} ${MAIN}H${WELLS[2] + 42}`, 'bilge wide', ['directSuction', 'riser4']],
  ['main', `M${WELLS[2] + 42} ${MAIN}H${WELLS[1] + 42}`, 'bilge wide', ['directSuction', 'riser4', 'riser3']],
  ['main', `M${WELLS[1] + 42} ${MAIN}H${WELLS[0] + 42}`, 'bilge wide', ['directSuction', 'riser4', 'riser3', 'riser2']],
  ['main', `M${WELLS[0] + 42} ${MAIN}H226`, 'bilge wide', 'main'],
  ...WELLS.map((x, i): Pipes[number] => [
    `wr${i}`,
    `M${x + 42} ${TANK_TOP}V${MAIN}`,
    'bilge',
    `riser${(i + 1) as 1 | 2 | 3 | 4}`,
  ]),
  ['direct', `M${WELLS[0] + 42} ${LOW}H${RISE}`, 'bilge', ['directSuction', 'emergency']],
  ...WELLS.map((x): Pipes[number] => [
    'direct',
    `M${x + 42} ${TANK_TOP + WELL.h}V${LOW}`,
    'bilge',
    ['directSuction', 'emergency'],
  ]),
  ['direct', `M${RISE} ${LOW}V${PUMP}`, 'bilge', ['directSuction', 'emergency']],
  ['direct', `M${RISE} ${PUMP}V${MAIN}`, 'bilge', 'directSuction'],
  ['emIn', `M${RISE} ${PUMP}H803`, 'bilge wide', 'emergency'],
  ['emOut', `M833 ${PUMP}H${SIDE + 12}`, 'bilge wide', 'emergency'],
];

const TREATMENT: Pipes = [
  ['toOws', `M148 ${CLEAN}H205M235 ${CLEAN}H290`, 'sw', 'separator'],
  ['toOcm', `M366 ${CLEAN}H432`, 'sw', 'separator'],
  ['toThree', `M468 ${CLEAN}H552`, 'sw', 'separator'],
  ['toSea', `M552 ${CLEAN}H${SIDE + 12}`, 'clean', 'overboard'],
  ['recirc', `M552 ${CLEAN}V132H98V116`, 'bilge', 'recirculation'],
];

const SLUDGE: Pipes = [
  ['toPri', 'M148 104H190V178H262', 'bilge thin', 'toPrimaryTank'],
  ['toSlg', 'M342 178H385M411 178H452', 'bilge thin', 'toSludgeTank'],
  ['toInc', 'M532 178H580', 'sludge thin', 'toIncinerator'],
];

const OVERFLOW: Pipes = [
  ['ovf-in', 'M720 148V162', 'fo thin', 'overfill'],
  ['ovf-out', 'M760 188H790', 'fo thin', 'overflowReturn'],
];

/* ---- tank top ---- */

/** Draws the main engine behind the pipes, to show where the wells are. */
function engine(m: BilgeMimic): void {
  const frame = groupAt(m.svg, 252, 254, { class: 'engine-above' });
  draw(frame, 'path', { d: 'M6 68V0H450V68M-6 86V68H462V86Z' });
  for (let door = 0; door < 9; door++) draw(frame, 'rect', { x: 17 + 48 * door, y: 12, width: 28, height: 40, rx: 4 });
  label(frame, 228, 81, 'MAIN ENGINE');
  draw(m.svg, 'path', { d: `M232 ${TANK_TOP - 2}H764`, class: 'tank-top' });
}

function wells(m: BilgeMimic): void {
  m.label(226, MAIN - 8, 'BILGE MAIN (ND300)', 'start');
  WELLS.forEach((x, i) => {
    m.tank(x, TANK_TOP, WELL.w, WELL.h, `bilgeWell${i}`, {
      name: i === 3 ? 'B.W (FWD)' : BILGE_WELLS[i].name,
      medium: 'bilge',
      channel: `BLG-W${'PSAF'[i]}`,
      level: s => s.bilge.wells[i].level,
      marks: { 'data-dev': `blg-well${i}` },
      ...order('well', i),
    });
    m.valve(x + 42, 290, `blg-sdnr${i}`, {
      tag: BILGE_WELLS[i].valve,
      title: `${BILGE_WELLS[i].valve} — screw-down non-return suction valve, with a mud box before it`,
      side: 'right',
      upright: true,
      open: s => s.bilge.wells[i].valve,
      alarm: s => bilge.isWellBlocked(s, i),
      ...order('well', i),
    });
  });
  m.valve(RISE, 290, 'blg-directv', {
    tag: 'BG007',
    title: 'BG007 — direct bilge suction, draws all wells',
    side: 'right',
    upright: true,
    open: s => s.bilge.directSuction,
    ...order('direct'),
  });
}

function pumps(m: BilgeMimic): void {
  m.label(116, MAIN + 3.5, '90 / 420 m³/h × 90 / 30 mth');
  for (const n of [1, 2] as const) {
    const [y, side] = n === 1 ? ([NO1, 'above'] as const) : ([NO2, 'below'] as const);
    m.machine(122, y, `blg-bp${n}`, {
      name: `NO.${n} BILGE, FIRE & G/S P.`,
      side,
      leftward: true,
      shows: `pump${n}`,
      line: { id: `blg-bp${n}-st`, text: `pump${n}` },
      ...order('pump', n - 1),
    });
  }
}

/* ---- treatment ---- */

function tanks(m: BilgeMimic): void {
  m.tank(48, 36, 100, 80, 'bilgeHolding', {
    name: 'HOLDING',
    size: 'TK 107.6m³',
    medium: 'sw',
    channel: 'BLG-HOLD',
    level: s => s.bilge.holdingLevel,
    marks: { 'data-dev': 'blg-holdtk' },
  });
  m.tank(262, 152, 80, 52, 'bilgePrimary', {
    name: 'PRIMARY',
    size: 'TK 2.0m³',
    medium: 'bilge',
    channel: 'BLG-PRIM',
    level: s => s.bilge.primaryLevel,
    marks: { 'data-dev': 'blg-pritk' },
  });
  m.machine(398, 178, 'blg-slgpump', {
    name: 'SLUDGE P.',
    r: 13,
    shows: 'sludgePump',
    on440V: true,
    ...order('sludgePump'),
  });
  m.tank(452, 152, 80, 52, 'bilgeSludge', {
    name: 'SLUDGE',
    size: 'TANK',
    medium: 'sludge',
    level: s => s.bilge.sludgeLevel,
    tone: s => (s.bilge.sludgeLevel > 85 ? 'warn' : ''),
    marks: { 'data-dev': 'blg-slgtk' },
    ...order('sludgePump'),
  });
  m.label(588, 181.5, '→ INCINERATOR', 'start');
  m.label(720, 142, 'F.O OVERFILL');
  m.tank(680, 162, 80, 42, 'foOverflow', {
    name: 'FO OVERFLOW',
    channel: 'BLG-OVF',
    level: s => s.bilge.overflowLevel,
  });
  m.label(796, 191.5, '→ SERV TK', 'start');
}

/**
 * The separator: oil rises through the coalescer and collects under the dome. The monitor measures the water that
 * leaves below.
 */
function separator(m: BilgeMimic): void {
  m.machine(220, CLEAN, 'blg-owsfeed', {
    name: 'FEED P.',
    shows: 'feedPump',
    on440V: true,
    ...order('separator'),
  });
  const vessel = m.vessel(290, 16, 'blg-owsdev', 'M0 14Q0 0 38 0Q76 0 76 14V92Q76 106 38 106Q0 106 0 92Z', {
    name: 'OWS 5 m³/h 15 ppm',
    title: 'OWS — press to start or stop the separator',
    shows: 'separator',
    ...order('separator'),
  });
  draw(vessel.svg, 'path', { d: 'M2 22V14Q2 2 38 2Q74 2 74 14V22Z', class: 'oil' });
  draw(vessel.svg, 'path', {
    d: 'M8 30l10 8M24 30l10 8M40 30l10 8M56 30l10 8M8 40l10 8M24 40l10 8M40 40l10 8M56 40l10 8',
    class: 'coalescer',
  });
  for (const [i, line] of ['OWS', '5 m³/h', '15 ppm'].entries())
    label(vessel.svg, 38, 66 + 12 * i, line, 'middle', i ? 'lbl' : 'lbl lit');
  const monitor = groupAt(m.svg, 450, CLEAN);
  box(monitor, -18, -13, 36, 26);
  m.label(450, CLEAN - 18, 'O.C.M');
  m.text(450, CLEAN + 4, {
    id: 'blg-ocm',
    channel: 'BLG-OCM',
    text: s => fmt(s.bilge.ppm, 0),
    tone: s => (bilge.states(s).oilMonitor === 'off' ? 'dim' : 'good'),
  });
  m.label(450, CLEAN + 26, 'ppm');
  m.threeWay(552, CLEAN, 'blg-3way', {
    tag: '3-WAY CV371',
    title: '3-WAY CV371 — obeys the oil content monitor, never the operator',
    motor: true,
    mark: 'data-dev',
    side: 'above',
    angle: s => (s.bilge.threeWay === 'OVBD' ? 90 : 180),
    alarm: s => bilge.states(s).threeWay === 'flt',
  });
  m.valve(690, CLEAN, 'blg-ovbdv', {
    tag: 'SHIP-SIDE VALVE',
    open: s => s.bilge.ovbdValve,
    alarm: s => s.bilge.marpolBreach,
    ...order('overboardValve'),
  });
  m.label(330, 146, 'RECIRC → HOLDING TK');
  shipSide(m, SIDE, CLEAN, 'overboard');
}

function emergencySuction(m: BilgeMimic): void {
  m.valve(770, PUMP, 'blg-emv', {
    tag: 'BG025',
    open: s => s.bilge.emValve,
    alarm: s => s.bilge.emActive,
    ...order('emergencyValve'),
  });
  m.machine(818, PUMP, 'blg-emdev', {
    name: "No.1 S.W. PUMP\nEM'CY SUCTION",
    side: 'below',
    shows: 'seaWaterPump',
    faultAt: [0, -20, 'middle'],
    ...order('emergencyValve'),
  });
  shipSide(m, SIDE, PUMP, 'emergencyOverboard');
}
