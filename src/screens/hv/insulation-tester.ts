/**
 * The 5 kV insulation test of the selected circuit: a section through the cable with both test leads, the reading on a
 * scale, and beside them the keys, the figures and what they mean.
 */
import { orders, scalePosition, TEST_POINTS, testerFace, testerLines } from '../../panels/hv-tester-panel';
import type { TestPoint } from '../../plant/hv/hv-state';
import { MEG_MIN_MOHM } from '../../plant/hv/hv-tables';
import { attributeWriter, classSwitch, el, stateClassWriter, textWriter } from '../kit/dom';
import { draw, groupAt, label } from '../kit/draw';
import { type Front, front, lamp, slab } from '../kit/front';
import { keys, named, type ScreenPart, statusLines, together } from '../kit/panel';

const SCREEN = { x: 158, y: 24, w: 262, h: 150 } as const; // the cable's earthed screen
const CORE_Y = 103;
const CORES = { U: 212, V: 289, W: 366 } as const; // x of their centres
const SCALE = { x: 12, y: 212, w: 406, h: 18 } as const;

type Core = keyof typeof CORES;
const alongScale = (mohm: number): number => SCALE.x + scalePosition(mohm) * SCALE.w;

const drawing: ScreenPart = front(430, 250, 'Cable under insulation test', f => {
  f.svg.id = 'meg-svg';
  cable(f);
  leakagePaths(f);
  instrument(f);
  scale(f);
});

function cable(f: Front): void {
  const { svg } = f;
  label(svg, SCREEN.x + SCREEN.w, 15, 'EARTHED METALLIC SCREEN / ARMOUR / FRAME', 'end');
  const { x, y, w: width, h: height } = SCREEN;
  const screen = draw(svg, 'rect', { x, y, width, height, rx: 14, class: 'meg-screen', 'data-meg': 'screen' });
  draw(svg, 'path', { d: `M${x + 130} ${y + height}v8m-11 0h22m-18 4h14m-10 4h6`, class: 'earth' });
  label(svg, x + 148, y + height + 15, "EARTH (the ship's hull)", 'start');
  const joined = classSwitch(screen, 'on');
  f.onRefresh(sim => joined(testerFace(sim).leads?.to === 'E'));
  for (const core of Object.keys(CORES) as Core[]) {
    const g = groupAt(svg, CORES[core], CORE_Y, { class: 'meg-core' });
    draw(g, 'circle', { r: 33, class: 'meg-insulation', 'data-meginsul': core });
    draw(g, 'circle', { r: 15, class: 'meg-copper', 'data-megcore': core });
    label(g, 0, 4.5, core, 'middle', 'mlbl');
    label(g, 0, 48, 'insulation');
    const lead = stateClassWriter<'plus' | 'minus'>(g);
    f.onRefresh(sim => {
      const { leads } = testerFace(sim);
      lead(leads?.from === core ? 'plus' : leads?.to === core ? 'minus' : '');
    });
  }
}

/** Leakage current through the insulation, between the two points under test. */
function leakagePaths(f: Front): void {
  const up = (core: Core): string => `M${CORES[core]} ${CORE_Y - 15}V${SCREEN.y}`;
  const paths: Readonly<Record<TestPoint, string>> = {
    'U-E': up('U'),
    'V-E': up('V'),
    'W-E': up('W'),
    'U-V': `M${CORES.U + 15} ${CORE_Y}H${CORES.V - 15}`,
    'V-W': `M${CORES.V + 15} ${CORE_Y}H${CORES.W - 15}`,
    'W-U': `M${CORES.W} ${CORE_Y + 15}C${CORES.W - 20} ${CORE_Y + 42} ${CORES.U + 20} ${CORE_Y + 42} ${CORES.U} ${CORE_Y + 15}`,
  };
  for (const point of TEST_POINTS) {
    const path = draw(f.svg, 'path', { d: paths[point], class: 'meg-leak', 'data-megleak': point.replace('-E', '') });
    const write = attributeWriter(path, 'style');
    f.onRefresh(sim => {
      const leaks = sim.hv.meg.point === point ? testerFace(sim).leakage : null;
      write(leaks ? `opacity:${leaks.strength.toFixed(2)};--crawl:${leaks.period.toFixed(1)}s` : '');
    });
  }
}

function instrument(f: Front): void {
  const g = f.groupAt(8, 40);
  slab(g.svg, 0, 0, 120, 122, 'meg-case', 'raised', 6);
  label(g.svg, 60, 14, '5 kV INSULATION', 'middle', 'painted');
  label(g.svg, 60, 26, 'TESTER', 'middle', 'painted');
  slab(g.svg, 8, 33, 104, 46, 'meg-pane', 'sunk', 2);
  const figure = label(g.svg, 76, 65, '—', 'end', 'meg-figure');
  const unit = label(g.svg, 82, 65, 'MΩ', 'start', 'segments strong');
  figure.setAttribute('data-meg', 'bigread');
  unit.setAttribute('data-meg', 'bigunit');
  const applied = label(g.svg, 60, 92, '', 'middle', 'painted');
  applied.setAttribute('data-meg', 'applied');
  lamp(g, 60, 106, { colour: 'red', r: 5, lit: s => s.hv.meg.charged || s.hv.meg.state === 'TESTING' });
  const write = [figure, unit, applied].map(textWriter);
  const leads = (['leadA', 'leadB'] as const).map((lead, i) => {
    const y = 62 + i * 56;
    const made = draw(f.svg, 'path', {
      d: `M128 ${y}H${SCREEN.x}`,
      class: `meg-lead ${i ? 'minus' : 'plus'}`,
      'data-meg': lead,
    });
    label(f.svg, 143, y - 6, i ? '−' : '+', 'middle', 'val');
    return classSwitch(made, 'on');
  });
  g.onRefresh(sim => {
    const { value, unit: si, applied: words, live } = testerFace(sim);
    [value, si, words].forEach((text, i) => {
      write[i](text);
    });
    for (const on of leads) on(live);
  });
}

const TICKS = { '0.1': 0.1, '1': 1, '10': 10, '100': 100, '1 G': 1000, '10 G': 10_000 } as const;
const HEALTHY = 1000; // MΩ

function scale(f: Front): void {
  const { svg } = f;
  const { x, y, w: width, h: height } = SCALE;
  const [least, healthy] = [alongScale(MEG_MIN_MOHM), alongScale(HEALTHY)];
  draw(svg, 'rect', { x, y, width, height, class: 'meg-scale' });
  draw(svg, 'rect', { x, y, width: least - x, height, class: 'meg-below' });
  draw(svg, 'rect', { x: healthy, y, width: x + width - healthy, height, class: 'meg-healthy' });
  const bar = draw(svg, 'rect', { x, y: y + 3, width, height: height - 6, class: 'meg-bar', 'data-meg': 'bar' });
  draw(svg, 'path', { d: `M${least} ${y - 3}v${height + 6}`, class: 'meg-least' });
  const marker = draw(groupAt(svg, x, 0), 'path', {
    d: `M0 ${y - 3}v${height + 6}`,
    class: 'meg-marker',
    'data-meg': 'marker',
  });
  label(svg, least - 6, y - 6, `kV+1 = ${MEG_MIN_MOHM} MΩ MINIMUM`, 'middle');
  label(svg, x + width, y - 6, 'HEALTHY ≥ 1 GΩ', 'end', 'lbl good');
  for (const [text, mohm] of Object.entries(TICKS)) {
    const tick = alongScale(mohm);
    draw(svg, 'path', { d: `M${tick} ${y + height}v3`, class: 'meg-tick' });
    label(svg, Math.max(tick, x + 6), y + height + 14, text);
  }
  const [fill, stand, tone, shown] = [
    attributeWriter(bar, 'style'),
    attributeWriter(marker, 'style'),
    stateClassWriter<string>(bar),
    classSwitch(marker, 'on'),
  ];
  f.onRefresh(sim => {
    const now = testerFace(sim);
    fill(`transform:scaleX(${now.bar.toFixed(3)})`);
    stand(`transform:translateX(${(now.bar * width).toFixed(1)}px)`);
    tone(now.tone);
    shown(now.live);
  });
}

/* ---- the panel ---- */

const POINTS = TEST_POINTS.map(point => ({
  id: `meg-pt-${point}`,
  label: point,
  chosen: (s: Parameters<typeof testerFace>[0]) => s.hv.meg.point === point,
  press: (s: Parameters<typeof testerFace>[0]) => orders.point(s, point),
}));

const controls = together([
  el('h3', { class: 'hv-rowlbl' }, 'TEST POINT — phase to earth, and phase to phase'),
  named('meg-points', keys(POINTS)),
  keys([
    { id: 'meg-test', label: 'APPLY 5 kV — TEST', skin: 'ok', press: orders.test },
    { id: 'meg-disch', label: () => '⏚ DISCHARGE', skin: 'warn2', press: orders.discharge },
    { id: 'meg-close', label: 'CLOSE TEST SET', press: orders.close },
  ]),
  statusLines('meg-read', s => testerLines(s).numbers),
  statusLines('meg-note', s => [testerLines(s).note]),
  statusLines('meg-results', s => [testerLines(s).recorded]),
]);

/** The panel of the insulation tester, visible while it is in use. */
export const insulationTester: ScreenPart = (host, ui) => {
  const circuit = el('span', { id: 'meg-circuit' }, '—');
  const reason = el('span');
  const refusal = el('p', { id: 'meg-refusal' }, el('span', { class: 'pict' }, '⛔ '), reason);
  const frame = el(
    'div',
    { id: 'hv-megger-panel', class: 'panel hidden' },
    el('h2', {}, el('span', {}, '5 kV INSULATION RESISTANCE TEST — ', circuit)),
  );
  host.append(frame);
  const [picture, beside] = [el('div'), el('div')];
  const refresh = named('meg-body', refusal, el('div', { class: 'meg-sides' }, picture, beside))(frame, ui);
  const parts = [refresh, drawing(picture, ui), controls(beside, ui)];
  const [hidden, name, why, barred] = [
    classSwitch(frame, 'hidden'),
    textWriter(circuit),
    textWriter(reason),
    classSwitch(refusal, 'hidden'),
  ];
  return sim => {
    hidden(!sim.hv.meg.open);
    if (!sim.hv.meg.open) return;
    const says = testerLines(sim);
    name(says.circuit);
    why(says.refusal.replace('⛔ ', ''));
    barred(!says.refusal);
    for (const part of parts) part(sim);
  };
};
