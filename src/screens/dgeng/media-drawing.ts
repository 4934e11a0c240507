/**
 * The media systems of a generator engine: lubricating oil, jacket water, LT and nozzle cooling water, fuel, and
 * starting air.
 */
import { clamp } from '../../base/maths';
import type { Simulation } from '../../core/simulation';
import { releaseCosts } from '../../panels/dg-order-checks';
import * as dg from '../../panels/dg-panel';
import { type DgQuantity, DG_SET_POINTS as SP } from '../../panels/dg-readings';
import { DG_DATA } from '../../plant/power/power-tables';
import { el, stateClassWriter } from '../kit/dom';
import { box, draw, groupAt, innerSymbol, label, labelLines, makePressable } from '../kit/draw';
import { type Mimic, type MimicPipe, mimic } from '../kit/mimic';
import { type ScreenPart, together } from '../kit/panel';
import { channelOf, type DgPanel, type DgSelection, dgPanelOf, selectedSet } from './selected-set';

type MediaMimic = Mimic<DgPanel>;
type Pipes = readonly MimicPipe<DgPanel>[];
type Reading = keyof ReturnType<DgPanel['lines']>;

export const mediaDrawing = (selection: DgSelection): ScreenPart =>
  together([
    mimic(926, 492, 'Engine media systems', dgPanelOf(selection), m => {
      frames(m, selection);
      m.pipes([...OIL, ...JACKET_WATER, ...COLD_WATER, ...FUEL, ...STARTING_AIR]);
      oil(m, selection);
      jacketWater(m, selection);
      coldWater(m, selection);
      fuel(m, selection);
      startingAir(m, selection);
    }),
    legend(),
  ]);

/* ---- frames with their readings ---- */

const FRAMES: readonly (readonly [x: number, y: number, w: number, h: number, title: string])[] = [
  [2, 2, 456, 238, 'LUBRICATING OIL — engine circuit · PT22 / TE21 / PDAH21-22'],
  [466, 2, 458, 238, 'HT JACKET COOLING WATER — TE12 alarm 95 / TSH12 trip 98 °C'],
  [2, 248, 304, 242, 'LT CENTRAL COOLING + NOZZLE COOLING'],
  [314, 248, 300, 242, 'FUEL OIL — PT40 / TE40 / PDAH43-40 (34 µm)'],
  [622, 248, 302, 242, 'STARTING AIR — TA014 header · PT70'],
];

const READINGS: readonly (readonly [x: number, y: number, id: string, line: Reading, reads?: DgQuantity])[] = [
  [12, 34, 'dge-m-lop', 'oilPressure', 'lo'],
  [12, 50, 'dge-m-lot', 'oilTemp', 'lot'],
  [232, 34, 'dge-m-lodp', 'oilFilter', 'lodp'],
  [232, 50, 'dge-m-prel', 'priming'],
  [476, 34, 'dge-m-ht', 'jacketTemp', 'ht'],
  [476, 50, 'dge-m-htp', 'jacketPressure'],
  [476, 66, 'dge-m-preheat', 'preheat'],
  [12, 280, 'dge-m-lt', 'lowTemp'],
  [12, 296, 'dge-m-noz', 'nozzle', 'noz'],
  [324, 280, 'dge-m-fop', 'fuelPressure'],
  [324, 296, 'dge-m-fot', 'fuelTemp'],
  [324, 312, 'dge-m-fodp', 'fuelFilter', 'fodp'],
  [632, 280, 'dge-m-air', 'startingAir'],
  [632, 296, 'dge-m-airstate', 'startValve'],
];

function frames(m: MediaMimic, selection: DgSelection): void {
  for (const [x, y, w, h, title] of FRAMES) {
    box(m.svg, x, y, w, h, 3, 'dge-zone');
    m.label(x + 10, y + 15, title, 'start', 'lbl lit');
  }
  for (const [x, y, id, text, reads] of READINGS) {
    const channel = reads && channelOf(selection, reads);
    m.text(x, y, { id, text, look: 'lbl lit dge-read', ...channel }, 'start');
  }
}

/* ---- lubricating oil ---- */

const OIL: Pipes = [
  ['dge-lo-suc', 'M96 196H123', 'lo', 'oil'],
  ['dge-lo-psuc', 'M52 176V116H123', 'lo thin', 'priming'],
  ['dge-lo-pd', 'M153 116H180V196', 'lo thin', 'priming'],
  ['dge-lo-d', 'M153 196H206', 'lo', 'oil'],
  ['dge-lo-c', 'M254 196H276', 'lo', 'oil'],
  ['dge-lo-t', 'M296 196H326', 'lo', 'oil'],
  ['dge-lo-out', 'M372 196H444', 'lo', 'oil'],
];

function oil(m: MediaMimic, selection: DgSelection): void {
  m.box(12, 176, 84, 40, { text: ['SUMP / OIL PAN'] });
  m.label(54, 230, 'crankcase drain');
  m.machine(138, 116, 'dge-prelube', { name: 'PRE-LO PUMP\nPAL25 ≥0.3 bar', shows: 'primingPump' });
  m.machine(138, 196, 'dge-lopump', { name: 'ENGINE LO PUMP\nengine driven', side: 'below', shows: 'oilPump' });
  m.box(206, 180, 48, 32);
  innerSymbol(m.svg, 230, 196, 'cooler');
  labelLines(m.svg, 230, 162, ['LHE PLATE', 'LO COOLER']);
  m.threeWay(286, 196, 'dge-lo3w', {
    mark: 'data-dev',
    motor: true,
    tag: '3-WAY TE21',
    angle: s => 90 * clamp((selectedSet(s, selection).loTemp - 45) / 30, 0, 1) - 45,
  });
  duplex(m, 326, 196, 'dge-lofilter', {
    name: 'LO DUPLEX FILTER',
    title: 'GE LO duplex filter — changeover cock (PDAH21-22, 4-element)',
    serving: s => selectedSet(s, selection).loFilterSel,
    dirty: s => selectedSet(s, selection).loFilterDp > DG_DATA.loDpAlarm,
    press: s => dg.orders.oilFilter(s, selection.set),
  });
  m.label(349, 230, 'PDAH21-22');
  m.label(416, 186, 'TO ENGINE →');
}

interface Duplex {
  readonly name: string;
  readonly title: string;
  readonly serving: (sim: Simulation) => 'A' | 'B';
  readonly dirty: (sim: Simulation) => boolean;
  readonly press: (sim: Simulation) => void;
}

/** A duplex filter: two chambers with a cock between them. The chamber in service is lit; a click changes over. */
function duplex(m: MediaMimic, x: number, y: number, id: string, row: Duplex): void {
  const g = groupAt(m.svg, x, y, { class: 'dge-duplex', 'data-dev': id });
  draw(g, 'title', {}, row.title);
  for (const [i, chamber] of (['A', 'B'] as const).entries()) {
    const side = groupAt(g, 24 * i, -20);
    box(side, 0, 0, 22, 40, 5, 'dge-chamber');
    label(side, 11, 24, chamber, 'middle', 'mlbl word');
    const state = stateClassWriter<'serves' | 'dirty'>(side);
    m.onRefresh(s => state(row.serving(s) !== chamber ? '' : row.dirty(s) ? 'dirty' : 'serves'));
  }
  draw(g, 'rect', { x: -2, y: -22, width: 50, height: 44, class: 'hit' });
  makePressable(g, row.name, () => row.press(m.sim));
  m.label(x + 23, y - 26, row.name);
}

/* ---- jacket water ---- */

const JACKET_WATER: Pipes = [
  ['dge-ht-d', 'M537 200H560', 'jcw', 'jacketWater'],
  ['dge-ht-o', 'M664 200H740', 'jcw', 'jacketWater'],
  ['dge-ht-r', 'M788 200H812V230H478V200H507', 'jcw', 'jacketWater'],
  ['dge-ht-ph0', 'M478 200V122H507', 'jcw thin', 'preheat'],
  ['dge-ht-ph1', 'M537 122H560', 'jcw thin', 'preheat'],
  ['dge-ht-ph2', 'M600 122H622V174', 'jcw thin', 'preheat'],
  ['dge-ht-exp', 'M860 138V230H812', 'jcw thin', 'expansion'],
];

function jacketWater(m: MediaMimic, selection: DgSelection): void {
  m.machine(522, 200, 'dge-htpump', { name: 'HT CIRC. PUMP\nengine driven', shows: 'jacketPump' });
  m.machine(522, 122, 'dge-preheat', {
    name: 'DESMI PVLN\npreheat pump',
    shows: 'preheater',
    title: 'DESMI PVLN — preheat pump, keeps the standby jacket warm',
    press: s => dg.orders.preheat(s, selection.set),
  });
  m.box(560, 110, 40, 24, { heated: s => dg.flows(s, selection.set).preheat });
  innerSymbol(m.svg, 580, 122, 'heater', 0.8);
  m.box(560, 174, 104, 52, {
    text: [
      'ENGINE HT JACKETS',
      '8 liners + heads',
      { id: 'dge-m-htje', text: 'jacketOut', ...channelOf(selection, 'ht') },
    ],
  });
  const probe = draw(m.svg, 'circle', { cx: 702, cy: 200, r: 5, class: 'dge-probe' });
  const heat = stateClassWriter<'warn' | 'alarm'>(probe);
  m.onRefresh(s => {
    const { htTemp } = selectedSet(s, selection);
    heat(htTemp > DG_DATA.htTrip ? 'alarm' : htTemp > DG_DATA.htAlarm ? 'warn' : '');
  });
  m.label(702, 188, 'TE12 / TSH12');
  m.box(740, 184, 48, 32);
  innerSymbol(m.svg, 764, 200, 'cooler');
  labelLines(m.svg, 764, 166, ['HT ↔ LT COOLER', '+ HT stage of CAC']);
  m.tank(800, 98, 116, 40, 'dge-exptank', { name: 'HT EXPANSION TANK', medium: 'jcw', ...WATER });
}
/** The level of these tanks is not simulated: it is fixed and has no figure. */
const WATER = { level: () => 60, figure: { id: 'dge-water', text: () => '' } };

/* ---- LT water and nozzle cooling ---- */

const COLD_WATER: Pipes = [
  ['dge-lt-in', 'M12 330H200', 'lt', 'lowTemp'],
  ['dge-lt-cac', 'M200 330V362', 'lt', 'lowTemp'],
  ['dge-lt-out', 'M200 362H12', 'lt', 'lowTemp'],
  ['dge-noz-s', 'M88 424H123', 'lt thin', 'nozzle'],
  ['dge-noz-d', 'M153 424H190', 'lt thin', 'nozzle'],
  ['dge-noz-r', 'M244 450V468H50V444', 'lt thin', 'nozzle'],
];

function coldWater(m: MediaMimic, selection: DgSelection): void {
  m.label(12, 320, 'LT SUPPLY from the central cooler', 'start');
  m.label(12, 350, '→ CAC LT stage · LO cooler', 'start');
  m.label(12, 377, 'LT RETURN to the central cooler', 'start');
  m.tank(12, 404, 76, 40, 'dge-noztank', { name: 'NOZZLE CW', size: 'TANK', medium: 'lt', ...WATER });
  m.machine(138, 424, 'dge-nozzlepump', { name: 'GRUNDFOS CR 3-4\nnozzle CW pump', shows: 'nozzlePump' });
  m.box(190, 398, 106, 52, {
    text: [
      'INJECTION VALVES',
      '8 × nozzle jackets',
      { id: 'dge-m-nozt', text: 'nozzleOut', ...channelOf(selection, 'noz') },
    ],
  });
  m.label(150, 483, `return ~${SP.nozzleNorm} °C · alarm ${DG_DATA.nozzleAlarm} °C`);
}

/* ---- fuel ---- */

const FUEL: Pipes = [
  ['dge-fo-in', 'M322 384H350', 'fo', 'fuel'],
  ['dge-fo-in2', 'M350 384H392', 'fo', 'fuel'],
  ['dge-fo-f', 'M438 384H486', 'fo', 'fuel'],
  ['dge-fo-hp', 'M590 356V330', 'fo thin', 'injection'],
  ['dge-fo-ret', 'M546 412V446H334V384', 'fo thin', 'fuel'],
];

function fuel(m: MediaMimic, selection: DgSelection): void {
  m.label(324, 332, 'FROM G/E FO HEADER', 'start');
  engineValve(m, selection, 350, 384, 'dge-fo-inv', 'inlet cock', 'fuelInlet', 'above');
  duplex(m, 392, 384, 'dge-fofilter', {
    name: 'FO DUPLEX FILTER 34 µm',
    title: 'Engine-mounted FO duplex filter, 34 µm — changeover cock (PDAH43-40)',
    serving: s => selectedSet(s, selection).foFilterSel,
    dirty: s => selectedSet(s, selection).foFilterDp > DG_DATA.foDpAlarm,
    press: s => dg.orders.fuelFilter(s, selection.set),
  });
  m.box(486, 356, 120, 56, { text: ['INJECTION PUMPS', '8 × VIT-controlled', 'HP pipes ↑ injectors'] });
  m.label(437, 462, 'LEAK-OFF / RETURN to the header');
}

/** A valve that only shows its state: no order operates it. */
function engineValve(
  m: MediaMimic,
  selection: DgSelection,
  x: number,
  y: number,
  id: string,
  tag: string,
  valve: keyof ReturnType<typeof dg.valves>,
  side: 'above' | 'below',
): void {
  const shows = (state: 'open' | 'alarm') => (s: Simulation) => dg.valves(s, selection.set)[valve] === state;
  m.valve(x, y, id, { tag, side, open: shows('open'), alarm: shows('alarm') });
}

/* ---- starting air and turning gear ---- */

const STARTING_AIR: Pipes = [
  ['dge-air-h', 'M632 346H712', 'air', 'airHeader'],
  ['dge-air-m', 'M712 346H805', 'air', 'startingAir'],
  ['dge-air-j', 'M660 346V410H712', 'air thin', 'startingAir'],
  ['dge-air-j2', 'M712 410H790', 'air thin', 'jetAssist'],
];

function startingAir(m: MediaMimic, selection: DgSelection): void {
  m.label(632, 332, 'FROM MAIN RECEIVERS 2 × 16 m³', 'start');
  engineValve(m, selection, 712, 346, 'dge-startvalve', 'MAIN START VALVE', 'startingAir', 'below');
  m.machine(820, 346, 'dge-airmotor', {
    name: 'AIR STARTER MOTOR\nturns the flywheel',
    side: 'below',
    shows: 'airMotor',
  });
  engineValve(m, selection, 712, 410, 'dge-jetassist', 'JET ASSIST', 'jetAssist', 'above');
  m.label(796, 413.5, 'to T/C compressor', 'start');
  m.machineBox(640, 444, 52, 30, 'dge-turning', {
    text: ['ZS75'],
    shows: 'turningGear',
    title: 'TURNING GEAR (ZS75) — engage / disengage',
    press: s => dg.orders.turningGear(s, selection.set),
    costs: s => releaseCosts.turningGear(s, selection.set),
  });
  m.label(700, 456, 'TURNING GEAR (ZS75)', 'start');
  m.text(700, 471, { id: 'dge-m-turning', text: 'turningGear' }, 'start');
}

/* ---- notes on each circuit ---- */

const LEGEND = [
  [
    'LO',
    'duplex filter PDAH21-22 — 4-element with a centrifugal by-pass; the outlet feeds the main, crankpin and camshaft bearings and the piston cooling.',
  ],
  [
    'HT',
    `DESMI PVLN preheating pump holds the standby jacket at ${DG_DATA.preheatTarget} °C (alarm below ${DG_DATA.preheatLoAlarm} °C).`,
  ],
  [
    'LT / nozzle',
    `Grundfos CR 3-4 returns at about ${SP.nozzleNorm} °C — ${DG_DATA.nozzleAlarm} °C means the injector tips are coking.`,
  ],
  [
    'FO',
    'supply from the G/E header OE208 through the engine-mounted 34 µm duplex filter; the leak-off returns through the back-pressure regulator.',
  ],
  [
    'Starting air',
    `PAL70 ${DG_DATA.startAirMin} bar — below that the 30 bar header cannot turn the engine, and jet assist has nothing to give the turbocharger.`,
  ],
  ['ZS75', 'the turning-gear limit switch blocks every start order, from the LOP and from the PMS alike.'],
] as const;

const legend = (): Node =>
  el('p', { class: 'note' }, ...LEGEND.flatMap(([lead, text]) => [el('b', {}, lead), ` ${text} `]));
