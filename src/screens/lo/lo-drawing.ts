/**
 * The main engine's lubricating oil. Above: from the sump through pumps, cooler and filters to turbochargers and engine.
 * Below: the purifying plant, which takes oil from sump or settling tank and returns it clean to the same.
 */
import { fmt } from '../../base/format';
import { costs } from '../../panels/lo-costs';
import * as lo from '../../panels/lo-panel';
import { heaterTemp } from '../../panels/purifier-temperatures';
import { ENGINE } from '../../plant/kit/engine';
import type { LubOil } from '../../plant/lo/lo';
import { OIL_TANKS } from '../../plant/purifier/oil-tank-tables';
import { engineUnit, type Side } from '../kit/draw';
import { type Mimic, type MimicPipe, mimic } from '../kit/mimic';
import { ordersOf } from '../kit/order';

const order = ordersOf({ ...lo, costs });

type OilMimic = Mimic<typeof lo>;
type Pipes = readonly MimicPipe<typeof lo>[];

const MAIN = 88; // y of the main line
const [NO1, NO2] = [MAIN - 36, MAIN + 36]; // y of the pumps
const [LEG1, LEG2] = [MAIN - 18, MAIN + 18]; // y of the pipes into the cooler
const [AUTO, BYPASS] = [MAIN - 40, MAIN + 40]; // y of the filters
const TRAINS = [220, 298]; // y of each purifying train
const COCK = 259;

export const lubOilDrawing = mimic(926, 342, 'Lubricating oil system', lo, m => {
  m.box(642, 196, 272, 134); // the engine, drawn first so that its pipes lie over it
  m.pipes([...SERVICE, ...SUCTION, ...TRAINS.flatMap((_, i) => trainPipes(i)), ...RETURN]);
  tanks(m);
  pumps(m);
  cooler(m);
  filters(m);
  consumers(m);
  TRAINS.forEach((_, i) => purifyingTrain(m, i));
  aroundTheTrains(m);
});

/* ---- pipes ---- */

const SERVICE: Pipes = [
  ['lo1', `M130 ${MAIN}H154`, 'lo', 'pumps'],
  ['lo-s1', `M154 ${MAIN}V${NO1}H239`, 'lo', 'pump1'],
  ['lo-s2', `M154 ${MAIN}V${NO2}H239`, 'lo', 'pump2'],
  ['lo2', `M269 ${NO1}H296V${MAIN}`, 'lo', 'pump1'],
  ['lo3', `M269 ${NO2}H296V${MAIN}`, 'lo', 'pump2'],
  ['lo4', `M296 ${MAIN}H322`, 'lo', 'pumps'],
  ['lo4a', `M322 ${MAIN}V${LEG1}H376`, 'lo', 'coolerLeg1'],
  ['lo4b', `M322 ${MAIN}V${LEG2}H376`, 'lo', 'coolerLeg2'],
  ['lo5', `M454 ${MAIN}H475`, 'lo', 'engine'],
  ['lo5b', `M497 ${MAIN}H524`, 'lo', 'engine'],
  ['lo-a1', `M524 ${MAIN}V${AUTO}H576`, 'lo', 'autoFilter'],
  ['lo-a2', `M672 ${AUTO}H724V${MAIN}`, 'lo', 'autoFilter'],
  ['lo-b1', `M524 ${MAIN}V${BYPASS}H576`, 'lo', 'bypassFilter'],
  ['lo-b2', `M672 ${BYPASS}H724V${MAIN}`, 'lo', 'bypassFilter'],
  ['lo6', `M724 ${MAIN}H778M778 ${MAIN}V196`, 'lo', 'engine'],
  ['lo-tc', `M778 ${MAIN}H818`, 'lo-gold', 'engine'],
];

const SUCTION: Pipes = [
  ['lo-purS', `M112 ${MAIN + 35}V200H172V${COCK - 11}`, 'lo', 'sumpToPurifiers'],
  ['lo-purT', `M130 301H172V${COCK + 11}`, 'lo', 'settlingToPurifiers'],
  ['lo-pur3', `M183 ${COCK}H208`, 'lo', 'purifying'],
  ['lo-pur-hdr', `M208 ${COCK}V${TRAINS[0]}`, 'lo', 'train1'],
  ['lo-pur-hdr', `M208 ${COCK}V${TRAINS[1]}`, 'lo', 'train2'],
];

/**
 * Pipes of one purifying train: suction valve, feed pump, heater and separator are in line; clean oil leaves to the
 * right, sludge below.
 */
function trainPipes(i: number): Pipes {
  const n = (i + 1) as 1 | 2;
  const y = TRAINS[i];
  return [
    [`lo-tr${n}-s`, `M208 ${y}H236`, 'lo thin', `train${n}`],
    [`lo-tr${n}-s2`, `M236 ${y}H281`, 'lo thin', `train${n}`],
    [`lo-tr${n}-p`, `M311 ${y}H338`, 'lo thin', `train${n}`],
    [`lo-tr${n}-h`, `M382 ${y}H415`, 'lo thin', `train${n}`],
    [`lo-tr${n}-c`, `M449 ${y}H500`, 'lo thin', `clean${n}`],
    [`lo-tr${n}-sl`, `M432 ${y + 17}V${y + 27}H528V286`, 'lo thin', `sludge${n}`],
  ];
}

const RETURN: Pipes = [
  ['lo-purR2', `M500 ${TRAINS[1]}V${TRAINS[0]}`, 'lo thin', 'clean2'],
  ['lo-purR', `M500 ${TRAINS[0]}V178H12`, 'lo', 'clean'],
  ['lo-purR-sump', 'M12 178V70H32', 'lo', 'cleanToSump'],
  ['lo-purR-sett', 'M12 178V303H32', 'lo', 'cleanToSettling'],
  ['lo-sludge', 'M528 286H546', 'lo thin', 'sludge'],
];

/* ---- main line ---- */

function tanks(m: OilMimic): void {
  m.tank(32, MAIN - 35, 98, 70, 'loSump', {
    name: 'ME SYS OIL',
    size: 'SUMP TK 81.3 m³',
    medium: 'lo',
    low: OIL_TANKS.loSump.lal,
    channel: 'LS-SUMP',
    level: s => s.plant.tanks.loSump,
  });
  m.tank(32, 271, 98, 64, 'loSettling', {
    name: 'ME SYS OIL',
    size: 'SETT TK 76.7 m³',
    medium: 'lo',
    channel: 'LS-LOSETT',
    level: s => s.plant.tanks.loSettling,
  });
}

function pumps(m: OilMimic): void {
  m.machine(254, NO1, 'lo-pp1', {
    name: 'LO PUMP 1 · 800 m³/h',
    shows: 'pump1',
    on440V: true,
    ...order('pump1'),
  });
  m.machine(254, NO2, 'lo-pp2', {
    name: 'LO PUMP 2 · standby',
    side: 'below',
    shows: 'pump2',
    on440V: true,
    faultAt: [0, -22, 'middle'],
    ...order('pump2'),
  });
  lineValve(m, 180, NO1, 'lm003');
  lineValve(m, 180, NO2, 'lm004', 'below');
}

function lineValve(m: OilMimic, x: number, y: number, valve: lo.OilValve, side?: Side): void {
  m.valve(x, y, valve, {
    kind: 'gate',
    tag: valve.toUpperCase(),
    side,
    open: s => s.lo.valves[valve],
    alarm: s => lo.shouldBeOpen(s, valve),
    ...order('valve', valve),
  });
}

function cooler(m: OilMimic): void {
  lineValve(m, 348, LEG1, 'lm006');
  lineValve(m, 348, LEG2, 'lm007', 'below');
  m.box(376, MAIN - 33, 78, 66, { text: ['MAIN LO', 'COOLER', '800 m³/h'] });
  m.threeWay(486, MAIN, 'temp', { tag: 'LC · 45°C', angle: s => -90 + 1.8 * s.lo.loTemp3way });
}

function filters(m: OilMimic): void {
  m.box(576, AUTO - 14, 96, 28, { shows: 'autoFilter', text: ['AUTO FILTER 50µ'] });
  m.box(576, BYPASS - 14, 96, 28, { shows: 'bypassFilter', text: ['BY-PASS 50µ'] });
  m.text(624, AUTO + 27, { id: 'lo-adp-v', channel: 'PDS 8140', text: s => `Δp ${fmt(s.lo.autoDp, 2)}` });
  m.text(624, BYPASS - 19, { id: 'lo-bdp-v', channel: 'PDS 8141', text: s => `Δp ${fmt(s.lo.bypassDp, 2)}` });
  filterValve(m, 550, AUTO, 'lm009');
  filterValve(m, 698, AUTO, 'lm101');
  filterValve(m, 550, BYPASS, 'lm010', 'below');
  filterValve(m, 698, BYPASS, 'lm102', 'below');
}

/** A valve of the filters. All four are operated together. */
const filterValve = (m: OilMimic, x: number, y: number, valve: keyof LubOil['valves'], side?: Side): void =>
  m.valve(x, y, valve, {
    kind: 'gate',
    tag: valve.toUpperCase(),
    side,
    open: s => s.lo.valves[valve],
    ...order('changeFilter'),
  });

function consumers(m: OilMimic): void {
  m.box(818, MAIN - 18, 96, 36, {
    text: ['T/C LO', { id: 'lo-tcp-v', channel: 'PT 8103, PT 8103S', text: s => `${fmt(s.lo.tcPressure, 2)} bar` }],
  });
  m.label(778, 214, 'ENGINE — bearings · piston cooling · camless HCU');
  for (let n = 1; n <= ENGINE.cylinders; n++) engineUnit(m.svg, 643 + 27 * n, 278, n);
  m.text(710, 304, {
    id: 'lo-p-v',
    channel: 'PT 8108, PT 8109',
    text: s => fmt(s.lo.pressure, 2),
    look: 'val big',
  });
  m.label(710, 318, 'PT8108 bar');
  m.text(846, 304, {
    id: 'lo-thr-v',
    channel: 'TE 8106, TE 8107',
    text: s => fmt(s.lo.thrustSegTemp, 0),
    look: 'val big',
  });
  m.label(846, 318, 'Thrust segment °C');
}

/* ---- purifying plant ---- */

function purifyingTrain(m: OilMimic, i: number): void {
  const n = (i + 1) as 1 | 2;
  const y = TRAINS[i];
  m.valve(236, y, `lp01${n}`, {
    kind: 'gate',
    tag: `LP01${n}`,
    open: s => s.plant.loPurSets[i].suc,
    alarm: s => s.plant.loPurSets[i].feed && !s.plant.loPurSets[i].suc,
    ...order('feedValve', i),
  });
  m.machine(296, y, `lo-purfeed${n}`, {
    name: `NO.${n} FEED P.`,
    shows: `feedPump${n}`,
    faultAt: null,
    ...order('feedPump', i),
  });
  m.text(296, y + 27, { id: `lo-pur${n}-st`, text: `train${n}`, look: 'lbl' });
  m.label(360, y - 17, 'HTR');
  m.box(338, y - 12, 44, 24, {
    title: `ME LO PURI. HEATER NO.${n} — 7.1 m³/h, 45→90 °C, TIC-controlled, safety valve SET 7 bar`,
    shows: `feedHeater${n}`,
    heated: true,
    text: [{ id: `lo-pur${n}-t`, text: s => heaterTemp(s, s.plant.loPurSets[i]) }],
  });
  m.machine(432, y, `lo-purifier${n}`, {
    name: `NO.${n} ME LO PURIFIER`,
    kind: 'separator',
    r: 17,
    shows: `separator${n}`,
    faultAt: null,
    ...order('separator', i),
    title: `ME LO PURIFIER NO.${n} — 7,100 L/h; XS/ZS interlocks, TIAHL I05/I06/I07. Feed pump NO.${n}: 7.1 m³/h × 2.5 bar. Click to START / STOP this machine.`,
  });
}

function aroundTheTrains(m: OilMimic): void {
  m.threeWay(172, COCK, 'pursuc', {
    tag: 'LP · SUC',
    side: 'left',
    angle: s => (s.plant.loPur.suction === 'SUMP' ? 0 : 180),
    ...order('purifyOther'),
  });
  m.label(214, COCK + 3, 'LF116/LF107 common suction header', 'start');
  m.label(490, 172, 'LP219 clean oil → SUMP TK (far from puri. suction)', 'end');
  m.box(546, 264, 80, 44, {
    text: [
      'LO SLUDGE TK',
      '22.2',
      { id: 'lo-sludge-v', channel: 'LS-SLDG', text: s => `${fmt(s.plant.tanks.sludge, 0)} %` },
    ],
  });
}
