/** The toolbar of studies and tours: what can be played, at which speed, and the caption. */
import { makeElement } from './element';
import { SPEED_SETS, type SpeedSet } from './speed-sets';

interface StudyBarOptions {
  title: string;
  sub?: string;
  seqs: readonly { readonly id: string; readonly label: string }[];
  speedSet?: SpeedSet;
  speed?: number;
  /** Caption while nothing plays. */
  ready?: Caption;
  onSeq?(id: string): void;
  onSpeed?(v: number): void;
  onReset?(): void;
}
export interface Caption {
  readonly en: string;
  readonly my?: string;
  /** Adds a note that the ship's own machine is not touched. */
  readonly demonstration?: boolean;
}
const DEMONSTRATION = {
  en: 'DEMONSTRATION — the ship’s own machine is not touched',
  my: 'သရုပ်ပြနေတာပါ — တကယ့်စက်ကို မထိပါဘူး',
};

export interface StudyBar {
  readonly el: HTMLElement;
  readonly capEl: HTMLElement;
  readonly speedSet: SpeedSet;
  setCap(caption: Caption): void;
  setSeqActive(id?: string | null): void;
  setSpeedActive(v: number): void;
  /** Removes the bar; a later mount builds a new one. */
  remove(): void;
}

const bars = new WeakMap<Element, StudyBar>();

/** Builds the toolbar of a host. While there is one already, returns that one. */
export function buildStudyBar(host: HTMLElement, options: StudyBarOptions): StudyBar {
  const known = bars.get(host);
  if (known) return known;
  const { title, sub, seqs, speedSet = SPEED_SETS.slowmo, speed = speedSet.def } = options;

  const capEl = makeElement('div', 's3d-cap');
  const plays = seqs.map(({ id, label }) => {
    const button = key(`▶ ${label}`, 'data-seq', id);
    button.addEventListener('click', () => {
      bar.setSeqActive(id);
      options.onSeq?.(id);
    });
    return button;
  });
  const chips = speedSet.opts.map(({ v, t }) => {
    const chip = key(t, 'data-spd', String(v));
    chip.addEventListener('click', () => {
      bar.setSpeedActive(v);
      options.onSpeed?.(v);
    });
    return chip;
  });
  const reset = key('↺ RESET', 'data-reset', '');
  reset.addEventListener('click', () => {
    bar.setSeqActive();
    options.onReset?.();
  });

  const name = makeElement(
    'div',
    's3d-bar-title',
    makeElement('b', '', makeElement('span', 'pict', '🔬 '), title),
    ...(sub ? [makeElement('small', '', sub)] : []),
  );
  const row = makeElement('div', 's3d-bar', name, group('SEQUENCE', plays), group(speedSet.label, chips), reset);
  const el = makeElement('div', 's3d-bar-wrap', row, capEl);
  const bar: StudyBar = {
    el,
    capEl,
    speedSet,
    setCap({ en, my = '', demonstration }) {
      const { en: own, my: ownMy } = DEMONSTRATION;
      const flag = demonstration ? [makeElement('small', '', own, makeElement('span', 'mytext', ownMy))] : [];
      capEl.replaceChildren(...flag, makeElement('b', '', en), makeElement('span', 'mytext', my));
    },
    setSeqActive: id => light(plays, 'data-seq', id ?? null),
    setSpeedActive: v => light(chips, 'data-spd', String(v)),
    remove() {
      el.remove();
      bars.delete(host);
    },
  };
  if (options.ready) bar.setCap(options.ready);
  bar.setSpeedActive(speed);
  host.append(el);
  bars.set(host, bar);
  return bar;
}

function key(text: string, attribute: string, value: string): HTMLButtonElement {
  const button = makeElement('button', '', text);
  button.setAttribute(attribute, value);
  return button;
}

const group = (label: string, keys: readonly HTMLElement[]): HTMLElement =>
  makeElement('div', 's3d-bar-group', makeElement('span', '', label), makeElement('div', 's3d-keys', ...keys));

function light(keys: readonly HTMLElement[], attribute: string, value: string | null): void {
  for (const element of keys) element.classList.toggle('on', element.getAttribute(attribute) === value);
}
