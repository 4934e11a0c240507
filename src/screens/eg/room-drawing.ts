/**
 * The emergency generator in its room, with the fuel tank above the engine, and batteries and hydraulic starter on
 * either side. On the right are the steps of its start.
 */
import { clamp } from '../../base/maths';
import * as eg from '../../panels/eg-panel';
import { attributeWriter, classSwitch, stateClassWriter } from '../kit/dom';
import { draw, groupAt, label } from '../kit/draw';
import { type Mimic, type MimicPipe, type MimicWire, makeControl, mimic } from '../kit/mimic';
import { isLampTestOn } from './lamp-test';

type Room = Mimic<typeof eg>;

const FLOOR = 306;
const NAMES = FLOOR + 14;
const LADDER = { x: 716, y: 40, step: 23 } as const;

const PIPES: readonly MimicPipe<typeof eg>[] = [
  ['fuel', 'M118 94V130H274V190', 'fo thin', 'fuel'],
  ['cw1', 'M252 222H207', 'jcw', 'coolingWater'],
  ['cw2', 'M207 266H258', 'jcw', 'coolingWater'],
  ['exh', 'M420 176V54H476', 'exh wide', 'exhaust'],
  ['exh2', 'M592 54H660', 'exh wide', 'exhaust'],
  ['hyd', 'M635 184V152H444V224', 'hyd thin', 'hydraulic'],
];
const CABLES: readonly MimicWire<typeof eg>[] = [
  ['dc0', 'M79 212V262', 'dc', 'charger', 'charger'],
  ['dc', 'M118 290H300', 'dc', 'battery', 'starter'],
];

export const roomDrawing = mimic(926, 330, 'Emergency generator room', eg, m => {
  draw(m.svg, 'path', { d: `M14 ${FLOOR}H680`, class: 'eg-floor' });
  m.pipes(PIPES);
  m.wires(CABLES);
  feedTank(m);
  batteries(m);
  exhaust(m);
  bedplate(m);
  radiator(m);
  engine(m);
  alternator(m);
  hydraulicStarter(m);
  cabinet(m);
  sequence(m);
  ramp(m);
});

function feedTank(m: Room): void {
  draw(m.svg, 'path', { d: `M30 94V${FLOOR}M128 94V${FLOOR}`, class: 'eg-legs' });
  m.tank(24, 26, 110, 68, 'eg-feed', {
    name: 'MGO FEED TANK',
    size: '2.5 m³',
    medium: 'fo',
    low: 10,
    level: s => 100 * eg.fills(s).tank.share,
    tone: s => (eg.fills(s).tank.tone === 'good' ? '' : eg.fills(s).tank.tone),
    figure: { id: 'm-fuel', text: s => `${(s.plant.eg.fuelLiters / 1000).toFixed(2)} m³` },
    press: eg.orders.refill,
    idle: eg.idle.refill,
    title: 'MGO feed tank — click to refill (2.5 m³ ≈ 18 h at emergency load)',
    marks: { 'data-eghot': 'fuel' },
  });
  m.label(196, 124, 'GRAVITY HEAD');
}

function batteries(m: Room): void {
  m.machineBox(46, 174, 66, 38, 'eg-chg', {
    text: ['BATT.', 'CHARGER'],
    shows: 'charger',
    marks: { id: 'eg-charger' },
  });
  for (const x of [42, 80]) {
    const block = groupAt(m.svg, x, 262, { class: 'eg-battery' });
    draw(block, 'path', { d: 'M0 6H36V40H0ZM6 6V1H12V6M24 6V1H30V6' });
    draw(block, 'path', { d: 'M0 16H36', class: 'lid' });
    label(block, 18, 32, '12 V', 'middle', 'lbl lit');
  }
  m.label(79, NAMES, '24 V BATTERIES');
}

function exhaust(m: Room): void {
  const g = groupAt(m.svg, 476, 38);
  draw(g, 'path', { d: 'M10 0H106Q116 0 116 16T106 32H10Q0 32 0 16T10 0Z', class: 'eg-steel' });
  draw(g, 'path', { d: 'M30 4V22M50 10V28M70 4V22M90 10V28', class: 'eg-lines' });
  m.label(534, 84, 'SILENCER');
  m.label(626, 42, 'TO FUNNEL');
  const puffs = groupAt(m.svg, 666, 52, { class: 'hidden', 'data-egpuff': '' });
  for (const late of [0, 0.6, 1.2])
    draw(puffs, 'circle', { r: 4, class: 'eg-puff', style: `animation-delay:-${late}s` });
  const cold = classSwitch(puffs, 'hidden');
  m.onRefresh(({ plant }) => cold(!eg.fired(plant.eg)));
}

/** The bedplate, with a coloured stripe that shows the state of the set. */
function bedplate(m: Room): void {
  draw(m.svg, 'path', { d: `M158 284H598V298H582V${FLOOR}H560V298H196V${FLOOR}H174V298H158Z`, class: 'eg-steel' });
  const band = draw(m.svg, 'rect', { x: 158, y: 280, width: 440, height: 4, class: 'eg-band', 'data-egband': '' });
  const paint = stateClassWriter<string>(band);
  m.onRefresh(s => {
    const { state } = s.plant.eg;
    const failed = state === 'TRIPPED' || state === 'FAILED';
    paint(failed ? 'alarm' : eg.running(s.plant.eg) ? 'good' : eg.spinning(s.plant.eg) ? 'warn' : '');
  });
}

/** The radiator glows as the cooling water warms: not at all up to 50 °C, brightest from 105 °C, just above its alarm. */
function radiator(m: Room): void {
  const g = groupAt(m.svg, 166, 148);
  draw(g, 'path', { d: 'M-2 0H42V10H-2ZM-2 122H42V132H-2ZM0 10H40V122H0Z', class: 'eg-steel' });
  draw(g, 'path', { d: 'M6 14V118M12 14V118M18 14V118M24 14V118M30 14V118M36 14V118', class: 'eg-lines' });
  const glow = attributeWriter(draw(g, 'rect', { y: 10, width: 40, height: 112, class: 'eg-heat' }), 'style');
  m.onRefresh(({ plant }) => {
    glow(`fill-opacity:${(0.3 * clamp((plant.eg.cfwTemp - 50) / 55, 0, 1)).toFixed(2)}`);
  });
  m.machine(186, 210, 'eg-fan', { kind: 'fan', shows: 'fan' });
  m.label(186, NAMES, 'RADIATOR & FAN');
}

function engine(m: Room): void {
  const g = groupAt(m.svg, 252, 0, { class: 'mch', 'data-dev': 'eg-engine' });
  const covers = [0, 1, 2, 3].map(i => `M${10 + 42 * i} 212v-16q0 -6 6 -6h22q6 0 6 6v16z`).join('');
  draw(g, 'path', { d: `${covers}M0 212H186V254L176 270H160V280H26V270H8L0 254Z`, class: 'machine' });
  draw(g, 'path', { d: 'M16 184H178V190H16ZM44 184V174M168 184A11 11 0 1 1 168 183', class: 'eg-steel' });
  draw(g, 'circle', { cx: 44, cy: 162, r: 13, class: 'eg-steel' });
  draw(g, 'path', { d: 'M6 232H180M26 270H160M52 212V232M94 212V232M136 212V232', class: 'seams' });
  draw(g, 'rect', { x: 0, y: 150, width: 186, height: 130, class: 'hit' });
  m.label(314, 165, 'AIR CLEANER', 'start');
  shows(m, g, 'engine');
  makeControl(g, m.sim, {
    press: eg.orders.engine,
    idle: eg.idle.engine,
    refusal: eg.refusals.engine,
    title:
      'Doosan AD158TIS V-8 — click to START / STOP the set, or RESET it once the cause of a trip is cleared (local panel)',
    marks: { 'data-eghot': 'engine' },
  });
  m.label(345, NAMES, 'AD158TIS V-8 · 353 kW');
}

function alternator(m: Room): void {
  const g = groupAt(m.svg, 438, 0, { class: 'mch', 'data-dev': 'eg-alternator' });
  draw(g, 'path', {
    d: 'M0 218L16 208V280H0ZM16 204H134Q144 204 144 214V270Q144 280 134 280H16ZM46 188H106V204H46Z',
    class: 'machine',
  });
  draw(g, 'path', { d: 'M24 262H64M24 268H64M24 274H64M96 262H136M96 268H136M96 274H136M16 208V280', class: 'seams' });
  const field = draw(g, 'circle', { cx: 80, cy: 238, r: 15, class: 'eg-field hidden', 'data-egexc': '' });
  const dead = classSwitch(field, 'hidden');
  m.onRefresh(({ plant }) => dead(plant.eg.volts <= 40));
  draw(g, 'circle', { cx: 80, cy: 238, r: 15, class: 'eg-placard' });
  label(g, 80, 242.5, 'G', 'middle', 'mlbl');
  shows(m, g, 'alternator');
  makeControl(g, m.sim, {
    title: 'Leroy Somer LSA M47.2 VS2 — 300 kW / 375 kVA, 450 V, AREP + R450 AVR',
    marks: { 'data-eghot': 'alt' },
  });
  m.label(516, NAMES, 'ALTERNATOR 375 kVA');
}

function shows(m: Room, symbol: Element, machine: 'engine' | 'alternator'): void {
  const state = stateClassWriter(symbol, 'mch-');
  m.onRefresh(s => state(eg.states(s)[machine]));
}

function hydraulicStarter(m: Room): void {
  m.tank(614, 184, 42, 104, 'eg-acc', {
    name: '',
    medium: 'hyd',
    rx: 18,
    channel: 'EG-HYD-LOW',
    level: s => 100 * eg.fills(s).accumulator.share,
    tone: s => (eg.fills(s).accumulator.tone === 'good' ? '' : 'warn'),
    figure: { id: 'm-hyd', text: s => String(Math.round(s.plant.eg.hydBar)) },
    press: eg.orders.pumpAccumulator,
    idle: eg.idle.pumpAccumulator,
    title: 'Prestolite B50G53 Handraulic — click to hand-pump the accumulator 20 strokes',
    marks: { 'data-eghot': 'hyd' },
  });
  draw(m.svg, 'path', {
    d: `M622 288V${FLOOR}M648 288V${FLOOR}M656 276H670M666 282V262H678V282ZM672 262L688 226`,
    class: 'eg-legs',
  });
  m.label(640, NAMES, 'HYDRAULIC STARTER');
}

/** The local panel on the bulkhead. Its front is drawn large further down the screen. */
function cabinet(m: Room): void {
  const g = groupAt(m.svg, 466, 96);
  draw(g, 'path', { d: 'M0 0H96V34H0Z', class: 'eg-steel' });
  draw(g, 'path', { d: 'M6 6H40V28H6Z', class: 'eg-window' });
  draw(g, 'path', { d: 'M48 22h7v5h-7zM59 22h7v5h-7zM70 22h7v5h-7zM81 22h7v5h-7z', class: 'eg-keys' });
  const lamp = (x: number, id: string, look: 'good' | 'alarm', lit: (s: typeof m.sim) => boolean): void =>
    m.lamp(x, 110, id, { lit: s => (isLampTestOn() || lit(s) ? look : '') });
  lamp(519, 'ecms-auto', 'good', ({ plant }) => plant.eg.mode === 'AUTO' && !eg.running(plant.eg));
  lamp(533, 'ecms-run', 'good', ({ plant }) => eg.running(plant.eg));
  lamp(547, 'ecms-alm', 'alarm', s => eg.states(s).engine === 'flt');
  m.label(514, 144, 'ECMS-850EH LOCAL PANEL');
}

function sequence(m: Room): void {
  const { x, y, step } = LADDER;
  m.label(x - 6, y - 18, 'START SEQUENCE', 'start', 'lbl lit');
  draw(m.svg, 'path', { d: `M${x} ${y}V${y + 5 * step}`, class: 'eg-ladder' });
  eg.SEQUENCE.forEach(({ id, caption, lit }, i) => {
    m.lamp(x, y + i * step, `seq-${id}`, {
      name: caption,
      lit: s => (isLampTestOn() || lit(s.plant.eg) ? 'good' : ''),
    });
  });
}

const RAMP_CHANNELS: Readonly<Record<string, string>> = { rpm: 'EG-OSP, EG-OSP-SAFETY', hz: 'EG-HZ', v: 'EG-V' };

function ramp(m: Room): void {
  const width = 196;
  eg.RAMP.forEach(({ id, caption, dec, rated, reads }, i) => {
    const y = LADDER.y + 5 * LADDER.step + 34 + 31 * i;
    m.label(LADDER.x - 6, y, caption, 'start');
    const text = (s: typeof m.sim): string => (reads(s.plant.eg) || 0).toFixed(dec);
    m.text(LADDER.x - 6 + width, y, { id: `r-${id}`, channel: RAMP_CHANNELS[id], text }, 'end');
    const track = groupAt(m.svg, LADDER.x - 6, y + 5);
    draw(track, 'rect', { width, height: 5, class: 'eg-track' });
    const bar = draw(track, 'rect', { width, height: 5, class: 'eg-fill', 'data-egramp': id });
    const length = attributeWriter(bar, 'style');
    const paint = stateClassWriter<string>(bar);
    m.onRefresh(s => {
      const share = clamp(reads(s.plant.eg) / rated || 0, 0, 1);
      length(`transform:scaleX(${share.toFixed(3)})`);
      paint(id !== 'kw' && share > 0.98 ? 'good' : '');
    });
  });
}
