import { wrap180 } from '../../base/angles';
import { fmt } from '../../base/format';
import { degreesTurned } from '../../core/engine/crank-angle';
import type { Timing } from '../../core/engine/mecs';
import { MECS_DATA } from '../../core/engine/mecs-tables';
import type { Simulation } from '../../core/simulation';
import type { Chip } from '../../panels/chip';
import { orders } from '../../panels/engine-panel';
import { ENGINE } from '../../plant/kit/engine';
import { chips } from '../kit/chips';
import { burmese, classSwitch, el, textWriter } from '../kit/dom';
import type { UI } from '../shell/ui';
import type { SCOPE_INFO } from './ecs-info';
import { drawScope, type EcsState, TRACE_COL } from './ecs-scope';

/** The tab that plots one cylinder over a crank revolution, and cuts it out or in. */
interface ScopeTab {
  /** Updates readings and keys, at each refresh of the page. */
  readonly refresh: (sim: Simulation) => void;
  /** Advances the cursor and redraws the plot. */
  readonly frame: (sim: Simulation, seconds: number) => void;
}

const LEGEND: readonly (readonly [key: keyof typeof SCOPE_INFO & string, label: string])[] = [
  ['fiva', 'FIVA CMD'],
  ['plunger', 'FUEL PLUNGER'],
  ['exhv', 'EXH VALVE'],
  ['pcyl', 'CYL PRESSURE'],
  ['pilot', 'START AIR'],
  ['markers', 'TACHO MARKERS'],
  ['cut', 'CUT-OUT'],
  ['limiter', 'LIMITERS'],
];

export function scopeTab(host: HTMLElement, ui: UI, state: EcsState, open: (key: string) => void): ScopeTab {
  const { sim } = ui;
  const units = Array.from({ length: ENGINE.cylinders }, (_, i) => {
    const key = el('button', { class: 'btn ecx-cyl', 'data-cyl': i }, `CYL ${i + 1}`);
    key.addEventListener('click', () => {
      Object.assign(state, { sel: i, all: false });
      paint();
    });
    return { key, chosen: classSwitch(key, 'primary') };
  });
  const all = el('button', { id: 'ecx-all', class: 'btn' }, 'ALL 9');
  all.addEventListener('click', () => {
    state.all = !state.all;
    paint();
  });
  const freeze = el('button', { id: 'ecx-freeze', class: 'btn' }, '❚❚ FREEZE');
  freeze.addEventListener('click', () => {
    state.frozen = !state.frozen;
    paint();
  });
  const cut = el('button', { id: 'ecx-cut', class: 'btn' }, 'CUT OUT');
  cut.addEventListener('click', () => {
    orders.cutOut(sim, state.sel);
    paint();
  });
  const canvas = el('canvas', { id: 'ecx-cvs' });
  host.append(
    el('div', { id: 'ecx-cyls', class: 'btnrow' }, ...units.map(({ key }) => key), all, el('i'), freeze, cut),
    canvas,
    legend(open),
  );

  let timing: Timing = sim.mecs.timing(state.sel);
  const read = chips(
    'ecx-read',
    readouts(() => timing, state),
  )(host, ui);
  host.append(
    el(
      'p',
      { class: 'note' },
      'One unit, one revolution — degrees after this cylinder’s own TDC, BDC → TDC → BDC. The plant decides the ANGLES; the sweep runs at the shaft’s real speed whatever the timewarp.',
      burmese(
        'Unit တစ်လုံးရဲ့ တစ်ပတ်လည်ပါ — ဒီဆလင်ဒါရဲ့ TDC အလွန် ဒီဂရီနဲ့ ပြထားပါတယ်။ Angle တွေကို plant က ဆုံးဖြတ်ပြီး sweep ကတော့ timewarp ဘယ်လိုပဲထားထား shaft ရဲ့ အမှန်နှုန်းအတိုင်းပဲ လည်ပါတယ်။',
      ),
    ),
  );

  const marks = {
    all: classSwitch(all, 'primary'),
    frozen: classSwitch(freeze, 'primary'),
    freeze: textWriter(freeze),
    cut: textWriter(cut),
    amber: classSwitch(cut, 'ecs-amber'),
  };
  function refresh(now: Simulation): void {
    timing = now.mecs.timing(state.sel);
    units.forEach(({ chosen }, i) => chosen(i === state.sel));
    marks.all(state.all);
    marks.frozen(state.frozen);
    marks.freeze(state.frozen ? '▶ RUN' : '❚❚ FREEZE');
    const { cutOut } = now.cyl[state.sel];
    marks.cut(cutOut ? 'CUT IN' : 'CUT OUT');
    marks.amber(cutOut);
    read(now);
  }
  function frame(now: Simulation, seconds: number): void {
    if (!state.frozen) state.theta = wrap180(state.theta + degreesTurned(now, seconds));
    drawScope(canvas, now, state);
  }
  const paint = (): void => {
    refresh(sim);
    frame(sim, 0);
  };
  return { refresh, frame };
}

function legend(open: (key: string) => void): HTMLElement {
  const colours: Readonly<Record<string, string>> = TRACE_COL;
  return el(
    'div',
    { id: 'ecx-legend', class: 'btnrow' },
    ...LEGEND.map(([key, label]) => {
      const chip = el('button', { class: 'btn', 'data-si': key });
      if (colours[key]) chip.append(el('i', { style: `color:${colours[key]}` }, '● '));
      chip.append(label);
      chip.addEventListener('click', () => open(key));
      return chip;
    }),
  );
}

/** Readings of the selected cylinder. */
function readouts(timing: () => Timing, state: EcsState): readonly Chip[] {
  const order = MECS_DATA.firingOrder.join('-');
  const value = (id: string, label: string, text: (t: Timing, sim: Simulation) => string): Chip => ({
    text: [`${label} `, [`ecx-r-${id}`, sim => text(timing(), sim)]],
  });
  return [
    value('unit', 'UNIT', t => `${state.sel + 1} · No.${t.order} in firing order [${order}]`),
    value('soi', 'SOI', t => `${fmt(t.soi)}°`),
    value('inj', 'INJ', t => `${fmt(t.eoi - t.soi)}°`),
    value('evo', 'EVO', t => `${fmt(t.evo, 0)}°`),
    value('evc', 'EVC', t => `${fmt(t.evc - 360, 0)}° (${fmt(t.evc, 0)}° ATDC)`),
    value('pcomp', 'pcomp', t => `${fmt(t.pcomp, 0)} bar`),
    value('pmax', 'pmax', t => `${fmt(t.pmax, 0)} bar`),
    value('idx', 'INDEX', (t, { mecs }) => `${fmt(t.idx)} % (cap ${fmt(mecs.cap, 0)} · ${mecs.limiter?.name ?? ''})`),
  ];
}
