/**
 * The main engine's fuel oil from the settling tanks to the fuel rail. Above: tanks and purifying trains. Below: service
 * tanks, supply pumps, drum, and the heated loop through circulating pumps, filters, heaters and engine back to the drum.
 */
import { costs } from '../../panels/fo-costs';
import { ordersOf } from '../kit/order';
import './fo.css';
import { fmt } from '../../base/format';
import * as fo from '../../panels/fo-panel';
import { heaterTemp } from '../../panels/purifier-temperatures';
import { FO_VALVES, type FuelValve } from '../../plant/fo/fo';
import { ENGINE } from '../../plant/kit/engine';
import { OIL_TANKS } from '../../plant/purifier/oil-tank-tables';
import { classSwitch } from '../kit/dom';
import { box, draw, engineUnit, groupAt, innerSymbol, label, type ValveLook } from '../kit/draw';
import { type Mimic, type MimicPipe, mimic, type ValveRow } from '../kit/mimic';

const order = ordersOf({ ...fo, costs });

type FuelMimic = Mimic<typeof fo>;

const MAIN = 325; // y of the main line, with pumps, flowmeter, drum and filter
const PAIR = 36; // distance of duty and stand-by pump above and below it
const TRAINS = [36, 98, 160]; // y of each purifying train

export const fuelOilDrawing = mimic(926, 446, 'Fuel oil system', fo, m => {
  // The engine comes first, so that its pipes lie over it.
  m.box(576, 12, 338, 134, {
    title:
      'MAIN ENGINE B&W 9S90ME-C9.2 — 43,360 kW × 84.0 rpm at MCR. FO inlet flange F 16K-90A; TIAHL E11, PIAL E12, ECC PI E12.01',
  });
  m.pipes([
    ...SETTLING,
    ...TRAINS.flatMap((_, i) => trainPipes(i)),
    ...CLEAN_AND_SLUDGE,
    ...SERVICE,
    ...SUPPLY,
    ...LOOP,
  ]);
  settlingTanks(m);
  TRAINS.forEach((_, i) => purifyingTrain(m, i));
  sludgeTank(m);
  serviceTanks(m);
  boosterPumps(m, 286, 'supply');
  boosterPumps(m, 564, 'circ');
  meterAndDrum(m);
  filters(m);
  heaters(m);
  engine(m);
});

/* ---- pipes ---- */

type Pipes = readonly MimicPipe<typeof fo>[];

const SETTLING: Pipes = [
  ['fo-set-hfo0', 'M54 82V98', 'fo', 'hfoSettling'],
  ['fo-set-hfo', 'M54 98V120H90', 'fo', 'hfoSettling'],
  ['fo-set-lshfo0', 'M146 82V98', 'fo', 'lshfoSettling'],
  ['fo-set-lshfo', 'M146 98V120H110', 'fo', 'lshfoSettling'],
  ['fo-mt-feed', 'M100 130V160H206', 'fo', 'feed'],
  ['fo-pur-hdr', 'M206 160V98', 'fo', ['feed1', 'feed2']],
];

/**
 * Pipes of one purifying train: suction valve, feed pump, heater and separator are in line; clean oil leaves to the
 * right, sludge below.
 */
function trainPipes(i: number): Pipes {
  const n = (i + 1) as 1 | 2 | 3;
  const y = TRAINS[i];
  const top = i === 0; // the headers begin at the first train
  return [
    [`fo-tr${n}-s`, `M206 ${top ? `98V${y}` : y}H228`, 'fo thin', `feed${n}`],
    [`fo-tr${n}-s2`, `M228 ${y}H267`, 'fo thin', `feed${n}`],
    [`fo-tr${n}-p`, `M297 ${y}H322`, 'fo thin', `feed${n}`],
    [`fo-tr${n}-h`, `M366 ${y}H385`, 'fo thin', `feed${n}`],
    [`fo-tr${n}-c`, `M419 ${y}H448${top ? 'V98' : ''}`, 'fo thin', `clean${n}`],
    [`fo-tr${n}-sl`, `M402 ${y + 17}V${y + 27}H470${top ? 'V125' : ''}`, 'fo thin', `sludge${n}`],
  ];
}

const CLEAN_AND_SLUDGE: Pipes = [
  ['fo-clean-hdr', 'M448 98V160', 'fo', ['clean1', 'clean2']],
  ['fo-clean', 'M448 160V201H64', 'fo', 'clean'],
  ['fo-clean-hfo', 'M64 201V217', 'fo', 'cleanHfo'],
  ['fo-clean-lshfo', 'M64 201H12V296H24', 'fo', 'cleanLshfo'],
  ['fo-sludge', 'M470 125V187H488', 'fo thin', 'sludge'],
];

const SERVICE: Pipes = [
  ['fo-s-hfo', 'M102 238H152V267', 'fo', 'hfoService'],
  ['fo-s-lshfo', 'M102 296H152V267', 'fo', 'lshfoService'],
  ['fo-hfohdr', 'M152 267H190V315', 'fo', 'heavyFuel'],
  ['fo-s-mgo', 'M102 354H152V373', 'fo thin', 'mgoService'],
  ['fo-s-lsmgo', 'M102 412H152V393', 'fo thin', 'lsmgo'],
  ['fo-s-dist', 'M162 383H190V335', 'fo thin', 'gasOil'],
];

const [NO1, NO2] = [MAIN - PAIR, MAIN + PAIR];
const SUPPLY: Pipes = [
  ['fo-suct-in', `M200 ${MAIN}H221`, 'fo', 'supply'],
  ['fo-sp1', `M221 ${MAIN}H244`, 'fo', 'supply'],
  ['fo-sp1a', `M244 ${MAIN}V${NO1}H271`, 'fo', 'supply1'],
  ['fo-sp2a', `M301 ${NO1}H316V${MAIN}`, 'fo', 'supply1'],
  ['fo-sp1b', `M244 ${MAIN}V${NO2}H271`, 'fo', 'supply2'],
  ['fo-sp2b', `M301 ${NO2}H316V${MAIN}`, 'fo', 'supply2'],
  ['fo-sp3', `M316 ${MAIN}H368`, 'fo', 'supply'],
  ['fo-sp4', `M412 ${MAIN}H432`, 'fo', 'supply'],
  ['fo-fmbyp', `M359 ${MAIN}V364H421V${MAIN}`, 'fo thin', 'meterBypass'],
];

const LOOP: Pipes = [
  ['fo-cp0', `M458 ${MAIN}H522`, 'fo', 'rail'],
  ['fo-cp1a', `M522 ${MAIN}V${NO1}H549`, 'fo', 'circ1'],
  ['fo-cp2a', `M579 ${NO1}H594V${MAIN}`, 'fo', 'circ1'],
  ['fo-cp1b', `M522 ${MAIN}V${NO2}H549`, 'fo', 'circ2'],
  ['fo-cp2b', `M579 ${NO2}H594V${MAIN}`, 'fo', 'circ2'],
  ['fo-cp1', `M594 ${MAIN}H618`, 'fo', 'rail'],
  ['fo-cp2', `M618 ${MAIN}H648`, 'fo', 'rail'],
  ['fo-fp1', `M668 ${MAIN}H692M768 ${MAIN}H776`, 'fo', 'autoFilter'],
  ['fo-byp', `M682 ${MAIN}V385H692`, 'fo thin', 'bypassFilter'],
  ['fo-byp2', `M768 385H776V${MAIN}`, 'fo thin', 'bypassFilter'],
  ['fo-chil-in', `M636 ${MAIN}V422H684`, 'fo thin', 'chiller'],
  ['fo-chil-out', `M776 422H790V${MAIN}`, 'fo thin', 'chiller'],
  ['fo-fp2', `M776 ${MAIN}H806`, 'fo', 'rail'],
  ['fo-htr2-in', `M806 ${MAIN}V389H838V365`, 'fo', 'heaters'],
  ['fo-htr2-out', 'M838 259V226', 'fo', 'heaters'],
  ['fo-htr1-in', 'M838 389H892V365', 'fo', 'heaters'],
  ['fo-htr1-out', 'M892 259V226H838', 'fo', 'heaters'],
  ['fo-htrbyp', `M806 ${MAIN}V226H838`, 'fo thin', 'heaterBypass'],
  ['fo-toeng', 'M838 226V149', 'fo', 'rail'],
  ['fo-rail-main', 'M838 146V110H592V146', 'fo', 'rail'],
  ['fo-return-line', 'M592 149V224H445V277', 'fo', 'return'],
];

/* ---- purifying plant ---- */

function settlingTanks(m: FuelMimic): void {
  const low = OIL_TANKS.hfoSettling.lal;
  m.tank(14, 12, 80, 70, 'hfoSett', {
    name: 'HFO SETT(P)',
    size: '266.9',
    low,
    channel: 'LS-SETT, LS-SETT-H',
    level: s => s.plant.tanks.hfoSettling,
  });
  m.tank(106, 12, 80, 70, 'lshfoSett', {
    name: 'LSHFO SETT(P)',
    size: '157.9',
    low,
    channel: 'LS-LSSETT',
    level: s => s.plant.tanks.lshfoSettling,
  });
  tankValve(m, 54, 99, 'fo-qcv-hfosett', 'OF903', 'hfoSettling', { side: 'left', upright: true });
  tankValve(m, 146, 99, 'fo-qcv-lshfosett', 'OF906', 'lshfoSettling', { side: 'right', upright: true });
  m.threeWay(100, 120, 'fo-pur-suct', {
    tag: 'MT',
    side: 'above',
    motor: true,
    mark: 'data-dev',
    angle: s => (s.plant.foPur.suction === 'LSHFO' ? 90 : -90),
    ...order('settlingTank'),
    title:
      'MT — 3-way change-over / mixing valve at the purifier feed — selects which settling tank the feed pumps draw from, and so which service tank gets refilled. Feed-pump suction header OP101/102/103-JABAX-65A',
  });
  m.label(153, 153, 'OP101/102/103 65A');
}

function tankValve(
  m: FuelMimic,
  x: number,
  y: number,
  id: string,
  tag: string,
  tank: fo.FuelTank,
  look: ValveLook = {},
): void {
  m.valve(x, y, id, {
    tag,
    title: tag,
    quick: true,
    open: s => s.plant.foQcv[tank],
    ...order('tankValve', tank),
    ...look,
  });
}

function purifyingTrain(m: FuelMimic, i: number): void {
  const n = (i + 1) as 1 | 2 | 3;
  const y = TRAINS[i];
  m.valve(228, y, `fo-pur-suc${n}`, {
    tag: `OP10${n}`,
    title: `OP10${n}`,
    open: s => s.plant.foPurSets[i].suc,
    ...order('feedValve', i),
  });
  m.machine(282, y, `fo-purfeed${n}`, {
    name: `NO.${n} FEED P.`,
    shows: `feedPump${n}`,
    faultAt: null,
    ...order('feedPump', i),
  });
  m.text(282, y + 27, { id: `fo-pur${n}-st`, text: `train${n}`, look: 'lbl' });
  m.label(344, y - 17, 'HTR');
  m.box(322, y - 12, 44, 24, {
    title: `NO.${n} HFO PURIFIER HEATER — 8.3 m³/h, 60→100 °C, safety valve SET 5.9 BAR`,
    shows: `feedHeater${n}`,
    heated: true,
    text: [{ id: `fo-pur${n}-t`, text: s => heaterTemp(s, s.plant.foPurSets[i]) }],
  });
  m.machine(402, y, `fo-purifier${n}`, {
    name: `NO.${n} PURIFIER`,
    kind: 'separator',
    r: 17,
    shows: `separator${n}`,
    faultAt: null,
    ...order('separator', i),
    title: `HFO PURIFIER NO.${n} — Alfa Laval, 8,300 L/h; XS run-interlock, ZS butterfly interlock. Feed pump NO.${n}: 8.3 m³/h × 1.5 bar (relief 2.5 bar). Click to START / STOP this machine.`,
  });
}

function sludgeTank(m: FuelMimic): void {
  m.box(488, 165, 78, 46, {
    shows: 'sludgeTank',
    title:
      'FO SLUDGE TK (P) 22.2 m³, level alarm 85 % (LAH D20) — fed by the sludge header OP413/414/415-JABAX-125A from all three separator bowls',
    text: [
      'FO SLUDGE TK',
      '22.2',
      {
        id: 'fo-sludge-v',
        channel: 'LS-SLDG',
        text: s => `${fmt(s.plant.tanks.sludge, 0)} %`,
      },
    ],
  });
}

/* ---- service tanks and change-over ---- */

const SERVICE_TANKS = [
  ['fo-serv-fill', 'HFO SERV(P)', 'hfoService', 'fo-qcv-hfoserv', 'OM903', fo.SERVICE_TANK_ALARMS.hfoService],
  ['lshfoServ', 'LSHFO SERV(P)', 'lshfoService', 'fo-qcv-lshfoserv', 'OM901', fo.SERVICE_TANK_ALARMS.lshfoService],
  ['mgoServ', 'MGO SERV(S)', 'mgoService', 'fo-qcv-mgoserv', 'OM905', { channel: 'LS-MGOSERV' }],
  ['lsmgo', 'LSMGO(S)', 'lsmgo', 'fo-qcv-lsmgo', 'OM906', {}],
] as const;

function serviceTanks(m: FuelMimic): void {
  m.label(440, 214, 'CLEAN OIL → SERV TK — the ONLY fill path', 'end');
  m.label(220, 214, 'OP213-JABAL-100A', 'end');
  SERVICE_TANKS.forEach(([id, name, tank, valve, tag, alarms], i) => {
    const { lal } = OIL_TANKS[tank] as { lal?: number };
    m.tank(24, 217 + 58 * i, 78, 42, id, { name, low: lal, ...alarms, level: s => s.plant.tanks[tank] });
    tankValve(m, 126, 238 + 58 * i, valve, tag, tank, { side: tank === 'lsmgo' ? 'below' : 'above' });
  });
  m.label(161, 241, 'OM002-JABAL-100A', 'start');
  m.threeWay(152, 383, 'fo-mgosel', {
    tag: 'OM403',
    side: 'left',
    mark: 'data-dev',
    angle: s => (s.fo.mgoSel === 'MGO' ? 0 : 180),
    ...order('gasOilTank'),
    title:
      'OM403 — 3-way BALL valve with position switches ZS "MGO USE" / ZS "LSMGO USE" (readout to the E.C.C) — selects which distillate tank feeds the changeover unit. Distillate header OM402/OM401-JABAX-80A',
  });
  m.threeWay(190, MAIN, 'fo-mode', {
    motor: true,
    mark: 'data-dev',
    angle: s => (s.fo.mode === 'HFO' ? 0 : 180),
    ...order('mode'),
    title: 'OM021 (M)',
  });
  m.label(176, 314, 'CHANGE-OVER', 'end');
  m.label(176, 326, 'OM021 (M)', 'end');
}

/* ---- booster: a duty and a stand-by pump on parallel branches, each behind its strainer ---- */

function boosterPumps(m: FuelMimic, x: number, group: 'supply' | 'circ'): void {
  const [key, name, pump] =
    group === 'supply' ? (['sup', 'SUPPLY', 'supplyPump'] as const) : (['circ', 'CIRC.', 'circPump'] as const);
  for (const n of [1, 2] as const) {
    const y = n === 1 ? NO1 : NO2;
    m.box(x - 35, y - 6, 12, 12);
    innerSymbol(m.svg, x - 29, y, 'filter', 0.6);
    m.machine(x, y, `fo-p-${key}${n}`, {
      name: `NO.${n} ${name} P.`,
      side: n === 1 ? 'above' : 'below',
      shows: `${group}${n}`,
      line: { id: `fo-${key}${n}-st`, text: `${group}${n}` },
      ...order(pump, n - 1),
    });
  }
  m.label(x - 26, NO1 + 18, '32M');
}

function meterAndDrum(m: FuelMimic): void {
  lineValve(
    m,
    [221, MAIN],
    'fo-supsuct',
    'supSuction',
    'ME FO supply-pump suction valve on the common suction header OM001-JABAL-100A, with the 32-MESH strainer (OM007/8/9/10). Also the tie "3" to the HFO transfer pump',
  );
  lineValve(
    m,
    [339, MAIN],
    'fo-supdisch',
    'supDisch',
    'ME FO supply-pump discharge valve — discharge header OM101/OM102-JABAL-80A, 5.0 bar / 80 °C, insulated and steam-traced',
  );
  m.label(390, MAIN - 18, 'FM / OMT01');
  m.box(368, MAIN - 13, 44, 26, {
    title: 'ME FO FLOWMETER — FM + OMT01 (TI), on the supply-pump discharge; discharge header OM104-JABBL-125A',
    text: [{ id: 'fo-fm-v', text: 'meter' }],
  });
  lineValve(m, [390, 364], 'fo-fmbypass', 'fmBypass', '', { side: 'below' });
  m.box(432, 277, 26, 96, {
    rx: 12,
    title: 'DE-AERATING DRUM / section of return pipe — supply + ME return mix and vent here; relief valve SET 8.0 bar',
  });
  m.label(445, 386, 'DE-AER.');
  lineValve(
    m,
    [489, MAIN],
    'fo-circsuct',
    'circSuction',
    'ME FO circ-pump suction valve, off the de-aerating drum (OM104-JABBL-125A header). Stencil OM111/112 [ESTIMATE — not numbered on DA700M001-5]',
    { tag: 'OM111/112' },
  );
  lineValve(
    m,
    [618, MAIN],
    'fo-circdisch',
    'circDisch',
    'ME FO circ-pump discharge valve OM113/OM114 → OM201-JABCL-100A; the standby-start pressure switch PS E03.06 sits on this discharge',
  );
}

/** A valve that the operator opens and shuts. Its tag and its order follow from its name in the simulation. */
function lineValve(
  m: FuelMimic,
  [x, y]: readonly [number, number],
  id: string,
  valve: FuelValve,
  what: string,
  look: Partial<ValveRow> = {},
): void {
  const { tag } = FO_VALVES[valve];
  m.valve(x, y, id, {
    tag,
    title: what ? `${tag} — ${what}` : tag,
    open: s => s.fo[valve],
    ...order('valve', valve),
    ...look,
  });
}

/* ---- the heated loop ---- */

function filters(m: FuelMimic): void {
  m.threeWay(658, MAIN, 'fo-filco', {
    tag: 'C/O',
    motor: true,
    mark: 'data-dev',
    angle: s => (s.fo.filterSel === 'A' ? 90 : -90),
    ...order('changeFilter'),
    title:
      'C/O — ME FO auto-filter change-over A/B — puts the standby chamber in service and relieves Δp (limit switches to the filter control box)',
  });
  m.box(689, 301, 82, 48, {
    shows: 'autoFilter',
    title:
      'ME FO AUTO FILTER — ABS. 50 µ, self-cleaning; DPAH E07 differential-pressure high alarm, DPS/DPI. Discharges to OM207-JABCL-100A',
    text: [
      'AUTO FILTER',
      { id: 'fo-dp-v', channel: 'PDT 8003', text: s => `Δp ${fmt(s.fo.filterDp, 2)}` },
      { id: 'fo-fbias', channel: 'PDT 8003', hit: fo.isElementFull, text: 'element', look: 'lbl' },
    ],
  });
  m.valve(682, 362, 'fo-bypass', {
    tag: 'B/P V/V',
    side: 'right',
    upright: true,
    open: s => s.fo.bypassOpen,
    ...order('bypassFilter'),
    title:
      'B/P V/V — ME FO by-pass (duplex) filter valve — open puts the manual duplex on load in parallel with the auto filter',
  });
  m.box(692, 375, 76, 20, {
    title: 'ME FO BY-PASS FILTER — manual duplex, NOR. 50 µ (DET "A"), parallel to the auto filter',
    text: ['BY-PASS 50µ'],
  });
  m.box(684, 406, 92, 32, {
    title: 'ME LSMGO CHILLER UNIT — chills the distillate in MGO mode (leak detector, OM120 to the control panel)',
    heated: s => s.fo.mode !== 'HFO' && s.mgo.compressors.some(({ running }) => running),
    text: ['LSMGO CHILLER', { id: 'fo-chil-v', text: 'chiller', look: 'lbl' }],
  });
}

function heaters(m: FuelMimic): void {
  for (const [x, n] of [
    [838, 2],
    [892, 1],
  ]) {
    m.box(x - 22, 259, 44, 106, {
      shows: 'heater',
      heated: fo.isFuelHeated,
      title: `ME FO HEATER NO.${n} — 21.3 m³/h, 100→150 °C, steam, safety valve SET 15.4 bar`,
    });
    innerSymbol(m.svg, x, 343, 'heater');
    m.label(x, 275, 'HEATER');
    m.label(x, 287, `NO.${n}`);
  }
  m.text(838, 313, { id: 'fo-heat-v', channel: 'MGO-TEMP, TE 8005', text: s => `${fmt(s.fo.temp, 0)} °C` });
  lineValve(
    m,
    [806, 285],
    'fo-heaterbyp',
    'heaterBypass',
    'ME FO heater by-pass valve — open sends cold fuel straight to the engine (viscosity runs away). Heater discharge to the ME is the 150 °C insulated + steam-traced line OM201-JABCL-100A',
    { side: 'left', upright: true },
  );
  m.signal('M790 208H831M845 208H865V219M865 233V325M860 325H870');
  m.box(690, 190, 100, 36, {
    title:
      'ME FO VISC. CONTROLLER — VT transmitter, VIC (ECC E03), VIAHL E05.01: trims heater steam to hold the injection viscosity',
    text: ['VISC. CTRL VT/VIC', { id: 'fo-visc-v', channel: 'VT 8004', text: s => `${fmt(s.fo.viscosity)} cSt` }],
  });
}

/* ---- the engine: one fuel rail past nine units, and back to the drum ---- */

function engine(m: FuelMimic): void {
  m.label(588, 29, 'MAIN ENGINE 9S90ME-C9.2', 'start');
  for (let n = 1; n <= ENGINE.cylinders; n++) {
    draw(engineUnit(m.svg, 585 + 26 * n, 92, n), 'path', { d: 'M0 16V0', class: 'pipe-bed fo thin' });
  }
  m.text(876, 72, { id: 'fo-rail', channel: 'PT 8001', text: s => fmt(s.fo.pressure), look: 'val big' });
  m.label(876, 86, 'PT8001 bar');
  leakBox(m);
  lineValve(
    m,
    [490, 224],
    'fo-return',
    'returnValve',
    'N.O spill-back / return valve OM302-JABBL-100A — returns hot fuel from the engine to the de-aerating drum, where it mixes with fresh supply',
    { side: 'below' },
  );
  m.label(602, 168, 'OM301-JABBL-100A', 'start');
  m.label(602, 180, 'FO RETURN → DE-AERATING DRUM', 'start');
}

/** The box that collects leakage from the jackets of the high-pressure pipes, with its float switch. */
function leakBox(m: FuelMimic): void {
  const leak = groupAt(m.svg, 636, 120, { class: 'leak-box fo' });
  box(leak, 0, 0, 120, 18);
  draw(leak, 'rect', { x: 2, y: 2, width: 116, height: 14, class: 'level' });
  label(leak, 60, 12.5, 'HP LEAK BOX\u00a0 LAH E13', 'middle', 'lbl lit');
  const float = draw(leak, 'circle', { cx: 134, cy: 9, r: 5, class: 'float' });
  draw(float, 'title', {}, LEAK_FLOAT);
  label(leak, 144, 12.5, 'LS 8006', 'start');
  const leaks = classSwitch(leak, 'leak-on');
  m.onRefresh(s => leaks(s.faults.foLeakHP));
}
const LEAK_FLOAT =
  'LS 8006 — leakage from HP pipes, level high. Float switch in the ME drain box (LAH E13); the alarm means a high-pressure fuel pipe is leaking into its jacket';
