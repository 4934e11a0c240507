/**
 * Longitudinal section of the main engine to scale, seen from the manoeuvring side, fore to the left. Turbochargers,
 * coolers and blowers, which stand on the exhaust side, are drawn to the right of it.
 */
import { fmt } from '../../base/format';
import { crossheadDescent, localOf, pulse } from '../../core/engine/crank-angle';
import type { Simulation } from '../../core/simulation';
import * as engine from '../../panels/engine-panel';
import { ENGINE } from '../../plant/kit/engine';
import { attributeWriter, classSwitch, stateClassWriter, textWriter } from '../kit/dom';
import { box, draw, groupAt, label, labelLines, makePressable, svgEl } from '../kit/draw';
import { type Mimic, type MimicPipe, mimic } from '../kit/mimic';
import type { ScreenPart } from '../kit/panel';
import { NCYL, TC } from './cylinder-timing';
import { BORE, HEIGHT, PITCH, PORTS, roundToTenth, STROKE, scaledDrawing, THROW } from './engine-dimensions';
import { drawExhaustSide, EXHAUST_SIDE_PIPES, warmthStyle } from './engine-exhaust-side';
import { turbineInletTemp } from './engine-readings';

type EngineMimic = Mimic<typeof engine>;
const { SP } = engine;

const SHAFT = 428; // y of the crankshaft
const P = scaledDrawing(28, 50, SHAFT); // cylinder 1 stands above x = 50
const FORE = -1;
const AFT = (NCYL - 1) * PITCH + 1;
const unitAt = (i: number): number => P.x(i * PITCH);

/** Functions that the drawing calls, or that it gives to its screen. */
export interface ElevationLinks {
  readonly select: (unit: number) => void;
  readonly toHcu: (unit: number) => void;
  /** Called for each frame, with the crank angle. */
  readonly moving: ((sim: Simulation, crank: number) => void)[];
}

export const engineElevation = (links: ElevationLinks): ScreenPart =>
  mimic(926, 530, 'Main engine, elevation', engine, m => {
    draw(m.svg, 'defs').append(cutHatch());
    m.label(12, 12, 'FORE ◄', 'start');
    m.label(914, 511, '► AFT · exhaust-side group folded out (T/C at 4.5 / 12.2 m from cyl 1)', 'end');
    receivers(m);
    bedplateAndColumns(m);
    m.pipes([...EXHAUST_SIDE_PIPES, ['en-shaft', `M618 ${SHAFT}H914`, 'shafting', 'shaft']]);
    const units = Array.from({ length: NCYL }, (_, i) => cylinder(m, i, links));
    m.pipes(units.map((_, i) => branch(i)));
    units.forEach((_, i) => exhaustBeat(m, i, links));
    hydraulicUnits(m, links);
    oilMistDetector(m);
    afterEnd(m, links);
    drawExhaustSide(m, links.moving);
    notes(m);
  });

/** Diagonal lines over a cylinder that is cut out. */
function cutHatch(): SVGElement {
  const hatch = svgEl('pattern', {
    id: 'engCutHatch',
    width: 8,
    height: 8,
    patternUnits: 'userSpaceOnUse',
    patternTransform: 'rotate(45)',
  });
  draw(hatch, 'rect', { width: 8, height: 8 });
  draw(hatch, 'path', { d: 'M0 0V8' });
  return hatch;
}

/** The exhaust gas and scavenge air receivers run along the whole engine, behind the cylinders. */
function receivers(m: EngineMimic): void {
  const gas = groupAt(m.svg, 0, 0, { 'data-dev': 'en-exhrcv' });
  box(gas, 22, 20, 414, 66, 20);
  m.label(33, 34, 'EXHAUST GAS RECEIVER — Ø2.3 m, insulated', 'start');
  m.text(
    428,
    34,
    {
      id: 'en-m-exhrcv',
      channel: 'TC 8701',
      look: 'lbl lit',
      text: s => `${fmt(turbineInletTemp(s), 0)} °C before turbine · TC 8701 AL ${SP.tcInHi}`,
    },
    'end',
  );
  const air = groupAt(m.svg, 0, 0, { 'data-dev': 'en-scavrcv' });
  box(air, 22, 200, 586, 84, 20);
  labelLines(m.svg, 522, 222, ['SCAVENGE AIR', 'RECEIVER — Ø3.0 m']);
  m.text(522, 254, {
    id: 'en-m-scav',
    channel: 'TE 8609',
    text: ({ scav }) => `${fmt(scav.pressure, 2)} bar · ${fmt(scav.receiverTemp, 0)} °C  TE 8609`,
  });
}

/** Gas pipe from a cylinder's exhaust valve to the receiver. */
const branch = (i: number): MimicPipe<typeof engine> => [
  `en-br${i}`,
  `M${unitAt(i)} ${P.y(HEIGHT.cover) - 1}V66`,
  'exh thin',
  'gas',
];

/**
 * Brightens a cylinder's gas pipe while its exhaust valve is open, so the pulses run along the receiver in firing
 * order.
 */
function exhaustBeat(m: EngineMimic, i: number, { moving }: ElevationLinks): void {
  const pipe = m.svg.querySelector(`[data-pipe="en-br${i}"]`);
  const beats = [pipe, pipe?.previousElementSibling ?? null].map(node => attributeWriter(node, 'style'));
  moving.push((sim, crank) => {
    const { tdcAbs, evo, cut } = TC[i];
    const strength = 0.35 + 0.65 * pulse(localOf(crank, tdcAbs), evo - 6, evo + 40);
    for (const beat of beats) beat(Math.abs(sim.rpm) > 0.05 && !cut ? `opacity:${strength.toFixed(2)}` : '');
  });
}

/* ---- bedplate and columns, open towards the viewer ---- */

function bedplateAndColumns(m: EngineMimic): void {
  const g = draw(m.svg, 'g');
  const rect = (from: number, to: number, low: number, high: number, look: string, attrs = {}): SVGRectElement =>
    draw(g, 'rect', {
      x: P.x(from),
      y: P.y(high),
      width: roundToTenth((to - from) * P.scale),
      height: roundToTenth((high - low) * P.scale),
      class: look,
      ...attrs,
    });
  rect(FORE, AFT, HEIGHT.foot, HEIGHT.bedplate, 'cast');
  rect(FORE, AFT, HEIGHT.bedplate, HEIGHT.frameTop, 'cast');
  rect(FORE, AFT, -0.34, 0.34, 'rod'); // main journals
  for (let i = 0; i < NCYL; i++) {
    const x = i * PITCH;
    draw(g, 'path', { class: 'hollow', d: P.turned(x, [0.56, -1.95], [0.62, -1.2], [0.62, 5.3], [0.5, 5.8]) });
    const pad = rect(x - PITCH / 2 - 0.16, x - PITCH / 2 + 0.16, -0.5, 0.5, 'pad', { 'data-mbrg': i });
    const warm = attributeWriter(pad, 'style');
    m.onRefresh(({ cyl }) => warm(warmthStyle(cyl[i].mainBrgTemp, 45, SP.brgHi)));
  }
}

/* ---- a cylinder and its running gear ---- */

const R = BORE / 2;
const U = scaledDrawing(P.scale, 0, SHAFT); // each unit is drawn around its own centreline

// biome-ignore format: outlines read by their lines
const CYLINDER = {
  valve: U.turned(0, [0.3, 11.6], [0.3, 11.8], [0.2, 11.95], [0.2, 12.45], [0.27, 12.5], [0.27, 12.95], [0.13, 13], [0.13, HEIGHT.valve]),
  injectors: [-0.5, 0, 0.5].map(x => U.turned(x, [0.07, HEIGHT.cover], [0.07, 11.95], [0.04, 12.05])).join(''),
  cover: U.turned(0, [0.64, HEIGHT.liner], [0.7, 11.05], [0.7, 11.5], [0.56, HEIGHT.cover]),
  liner: (side: number) => U.outline([side * R, HEIGHT.linerFoot], [side * 0.6, HEIGHT.linerFoot], [side * 0.6, 9.7], [side * 0.7, 9.9], [side * 0.7, HEIGHT.liner], [side * R, HEIGHT.liner]),
  port: (side: number) => U.outline([side * R, PORTS.foot], [side * 0.6, PORTS.foot], [side * 0.6, PORTS.top], [side * R, PORTS.top]),
  bore: U.turned(0, [R, HEIGHT.linerFoot], [R, HEIGHT.liner]),
  webs: 'M-12.9 0h5v1h-5zM7.9 0h5v1h-5z',
  shank: 'M-4 0H4V1H-4Z',
  bigEnd: U.turned(0, [0.2, -0.42], [0.25, -0.36], [0.25, 0.36], [0.15, 0.5]),
  pistonRod: U.turned(0, [0.13, HEIGHT.crosshead], [0.13, 10.2]),
  crosshead: U.turned(0, [0.24, HEIGHT.crosshead - 0.75], [0.34, HEIGHT.crosshead - 0.65], [0.34, HEIGHT.crosshead - 0.3], [0.5, HEIGHT.crosshead - 0.25], [0.5, HEIGHT.crosshead + 0.25], [0.22, HEIGHT.crosshead + 0.35]),
  piston: U.turned(0, [R - 0.02, HEIGHT.crown - 0.75], [R - 0.02, HEIGHT.crown - 0.06], [R - 0.1, HEIGHT.crown]),
  rings: [0.18, 0.3].map(y => `M${U.x(0.02 - R)} ${U.y(HEIGHT.crown - y)}H${U.x(R - 0.02)}`).join(''),
} as const;

function cylinder(m: EngineMimic, i: number, { select, moving }: ElevationLinks): void {
  const g = groupAt(m.svg, unitAt(i), 0, { class: 'eng-cyl devbtn', 'data-cyl': i });
  const part = (look: string, d: string, into: Element = g, attrs = {}): SVGPathElement =>
    draw(into, 'path', { class: look, d, ...attrs });
  draw(
    g,
    'title',
    {},
    `Cylinder ${i + 1} — click to put the cross-section, the indicator diagram and the chart on this unit`,
  );
  part('cast', CYLINDER.valve);
  part('cast', CYLINDER.injectors);
  part('hollow', CYLINDER.bore);
  const webs = part('rod unit', CYLINDER.webs);
  const shank = part('rod unit', CYLINDER.shank);
  const bigEnd = part('rod', CYLINDER.bigEnd);
  const piston = draw(g, 'g', { 'data-pist': '' });
  part('rod', CYLINDER.pistonRod, piston);
  part('bright', CYLINDER.crosshead, piston);
  part('bright', CYLINDER.piston, piston);
  part('groove', CYLINDER.rings, piston);
  for (const side of [-1, 1]) {
    part('cast', CYLINDER.liner(side), g, { 'data-liner': '' });
    part('port', CYLINDER.port(side));
  }
  const cover = part('cast', CYLINDER.cover, g, { 'data-cylhead': '' });
  cutMark(m, g, i);
  makePressable(g, `Cylinder ${i + 1}`, () => select(i));

  const slide = attributeWriter(piston, 'transform');
  const turn = attributeWriter(webs, 'transform');
  const stretch = attributeWriter(shank, 'transform');
  const follow = attributeWriter(bigEnd, 'transform');
  const lit = classSwitch(cover, 'lit');
  moving.push((_, crank) => {
    const timing = TC[i];
    const angle = localOf(crank, timing.tdcAbs);
    const down = STROKE * crossheadDescent(angle);
    const pin = THROW * Math.cos((angle * Math.PI) / 180);
    slide(`translate(0 ${roundToTenth(down * P.scale)})`);
    follow(`translate(0 ${roundToTenth(-pin * P.scale)})`);
    stretch(between(pin, HEIGHT.crosshead - down));
    turn(between(Math.min(pin - 0.4, -0.75), Math.max(pin + 0.4, 0.75))); // as long as the crank throw appears at this angle
    lit(timing.firing && angle >= -2 && angle <= 16);
  });
}

/** Returns the transform that stretches a part one unit high between two heights in metres. */
const between = (low: number, high: number): string =>
  `translate(0 ${U.y(high)}) scale(1 ${roundToTenth((high - low) * P.scale)})`;

function cutMark(m: EngineMimic, g: Element, i: number): void {
  const mark = draw(g, 'g', { class: 'cut-mark' });
  draw(mark, 'path', {
    d: U.turned(0, [0.7, PORTS.foot - 0.05], [0.7, HEIGHT.cover]),
    fill: 'url(#engCutHatch)',
  });
  const badge = draw(mark, 'text', { 'text-anchor': 'middle' });
  const words = [150, 162].map(y => textWriter(draw(badge, 'tspan', { x: 0, y })));
  const shown = classSwitch(mark, 'shown');
  m.onRefresh(({ cyl }) => {
    shown(cyl[i].cutOut);
    words[0](TC[i].ccuDead ? 'CCU ' : 'CUT ');
    words[1](TC[i].ccuDead ? 'DEAD' : 'OUT');
  });
}

/* ---- the cylinder frame, with each cylinder's hydraulic unit in front of it ---- */

function hydraulicUnits(m: EngineMimic, { toHcu }: ElevationLinks): void {
  const top = P.y(PORTS.foot - 0.06);
  const height = P.y(HEIGHT.frameTop - 0.25) - top;
  box(m.svg, 19, top, 420, height, 1, 'cast');
  for (let i = 0; i < NCYL; i++) {
    const g = groupAt(m.svg, unitAt(i), top, { class: 'eng-hcu devbtn', 'data-hcu': i });
    draw(g, 'title', {}, `HCU ${i + 1} — click to open the FIVA / hydraulic cylinder unit on the ME CONTROL screen`);
    draw(g, 'rect', { x: -18, y: 4, width: 36, height: height - 8, rx: 2, 'data-hcubody': '' });
    draw(g, 'rect', { x: -14, y: 9, width: 5, height: height - 18, 'data-fiva': '' });
    label(g, 4, height / 2 + 4, String(i + 1), 'middle', 'val');
    const state = stateClassWriter<engine.UnitState>(g, 'hcu-');
    m.onRefresh(() => state(engine.unitState(TC[i])));
    makePressable(g, `HCU ${i + 1}`, () => toHcu(i));
    m.text(unitAt(i), 49, {
      id: `en-m-exh${i}`,
      channel: `TC 8702 #${i + 1}, TC 8702D #${i + 1}`,
      text: ({ cyl }) => fmt(cyl[i].exhTemp, 0),
    });
  }
}

/** The oil mist detector, which samples the air of all crankcase compartments. */
function oilMistDetector(m: EngineMimic): void {
  const g = groupAt(m.svg, 440, 291);
  draw(g, 'path', { d: 'M-4 5H0', class: 'leader' });
  const alarm = classSwitch(draw(g, 'rect', { width: 16, height: 11, rx: 2, class: 'omd', 'data-omd': '' }), 'alarm');
  label(g, 21, 9.5, 'OMD 8140', 'start');
  m.onRefresh(({ cyl, faults }) => alarm(faults.omdFail || cyl.some(({ oilMist }) => oilMist)));
}

/* ---- the after end: chain, thrust bearing, flywheel, and the hydraulic pumps ---- */

function afterEnd(m: EngineMimic, { moving }: ElevationLinks): void {
  const chain = groupAt(m.svg, 0, 0, { 'data-dev': 'en-chain' });
  box(chain, 438, 312, 40, 144, 2, 'cast');
  m.label(458, 330, 'CHAIN');
  m.label(458, 342, 'DRIVE');

  const thrust = groupAt(m.svg, 0, 0, { 'data-dev': 'en-thrustbrg' });
  draw(thrust, 'rect', { x: 478, y: SHAFT - 9, width: 140, height: 18, class: 'rod' });
  box(thrust, 484, SHAFT - 28, 48, 56, 2, 'cast');
  m.label(504, 470, 'THRUST BRG TE 8106');
  m.text(504, 484, {
    id: 'en-m-thrust',
    channel: 'TE 8106, TE 8107',
    text: ({ lo }) => `${fmt(lo.thrustSegTemp, 0)} °C`,
  });

  const wheel = groupAt(m.svg, 588, SHAFT, { 'data-dev': 'en-flywheel' });
  draw(wheel, 'circle', { r: 29, class: 'cast' });
  const spokes = draw(wheel, 'path', { d: 'M-25 0H25M0 -25V25', class: 'spokes', 'data-fw': '' });
  draw(wheel, 'circle', { r: 7, class: 'rod' });
  m.label(588, 470, 'FLYWHEEL');
  const turn = attributeWriter(spokes, 'transform');
  moving.push((_, crank) => turn(`rotate(${crank.toFixed(1)})`));

  const pumps = groupAt(m.svg, 0, 0, { 'data-dev': 'en-hps' });
  box(pumps, 484, 314, 148, 70);
  m.label(558, 328, 'HPS SKID · PT 1201');
  m.machine(504, 352, 'en-hpsp1', { r: 12, shows: 'pump1' });
  m.machine(536, 352, 'en-hpsp2', { r: 12, shows: 'pump2' });
  m.text(592, 356, {
    id: 'en-m-hps',
    channel: 'PT 1201, PT 2003',
    text: ({ hps }) => `${fmt(hps.pressure, 0)} bar`,
  });
  m.text(558, 378, {
    id: 'en-m-hpsdrv',
    look: 'lbl',
    text: ({ hps }) => `eng-driven ${fmt(100 * hps.engineDriven, 0)} %`,
  });

  m.label(700, SHAFT - 12, 'SHAFT', 'end');
  m.text(
    706,
    SHAFT - 12,
    {
      id: 'en-m-rpm',
      channel: 'ZT 4020',
      text: ({ rpm, direction }) => `${fmt(Math.abs(rpm))} rpm${direction < 0 ? ' ASTERN' : ''}`,
    },
    'start',
  );
  m.label(914, SHAFT - 12, '► PROPELLER SHAFT', 'end');
  turningGear(m);
  m.label(914, 452, 'COVER: exh valve + 3 fuel valves', 'end');
  m.label(914, 464, 'PISTON on the live crank · HCU: click', 'end');
  m.label(914, 476, 'Cut-out unit: HATCHED + CUT cap', 'end');
}

/** The turning gear: a motor whose pinion slides into the flywheel's teeth. */
function turningGear(m: EngineMimic): void {
  const g = groupAt(m.svg, 624, SHAFT + 26, { 'data-dev': 'en-turning' });
  draw(g, 'path', { class: 'cast', d: 'M8 -7h22v14h-22zM30 -4h6v8h-6z' });
  const pinion = draw(g, 'circle', { r: 6, class: 'pinion' });
  m.label(664, SHAFT + 26, 'TURNING GEAR', 'start');
  m.text(
    664,
    SHAFT + 40,
    { id: 'en-m-turn', text: ({ turningGearEngaged }) => (turningGearEngaged ? 'ENGAGED' : 'OUT') },
    'start',
  );
  const engaged = classSwitch(pinion, 'engaged');
  m.onRefresh(s => engaged(s.turningGearEngaged));
}

function notes(m: EngineMimic): void {
  const leader = (x: number, from: number, to: number, text: string): void => {
    draw(m.svg, 'path', { d: `M22 ${from - 3.5}H${x}V${to}H22`, class: 'leader' });
    m.label(26, from, text, 'start');
  };
  leader(16.5, 499, 462.5, `BEDPLATE — ${ENGINE.cylinders} main bearings (TE 8104) · sys. oil sump 81.3 m³ beneath`);
  leader(11.5, 511, 330.5, 'A-FRAME / COLUMNS — crosshead guides, stuffing boxes, crankcase relief doors');
  leader(
    6.5,
    523,
    240.5,
    'ENTABLATURE — HYDRAULIC CYLINDER UNITS (HCU): FIVA, fuel booster, exh. valve actuator, lubricator',
  );
}
