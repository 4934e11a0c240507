import { say } from '../../base/language';
import type { Simulation } from '../../core/simulation';
import { classOf, el, fmt, oneClassOf, type Text, textOf } from './dom';

/**
 * Panels are tables: readings, devices, keys and set points, each row with its getter and its order. Every builder adds
 * its rows once and returns the function that refreshes them. Callbacks are called with `this` unbound.
 */
export type Refresh = (sim: Simulation) => void;
export type { Text };

/* ---- a panel ---- */

/** A panel with its heading, and beside it the heading's Burmese side where one is given. */
export function panel(host: Element, title: string, my = '', attrs: Record<string, string> = {}): HTMLElement {
  const heading = el('h2', {}, title, my && el('span', { class: 'mytext' }, `· ${my}`));
  const made = el('div', { class: 'panel', ...attrs }, heading);
  host.append(made);
  return made;
}

/** Two panels side by side. */
export function grid(host: Element): HTMLElement {
  const made = el('div', { class: 'grid' });
  host.append(made);
  return made;
}

/** Two columns of panels, each as high as it needs. */
export function columns(host: Element): readonly [left: HTMLElement, right: HTMLElement] {
  const made = [el('div', { class: 'column' }), el('div', { class: 'column' })] as const;
  host.append(el('div', { class: 'grid' }, ...made));
  return made;
}

export const note = (host: Element, text: string, my = ''): void =>
  host.append(el('p', { class: 'note' }, text, my && el('span', { class: 'mytext' }, ` ${my}`)));

/* ---- readings ---- */

export interface Tile {
  readonly id: string;
  /** The instrument's tag stands in it, so that an alarm finds its reading. Limits in brackets go onto a line of their own. */
  readonly label: string;
  readonly unit?: string;
  readonly dec?: number;
  readonly value: (sim: Simulation) => number | string | null;
  readonly warn?: (value: number, sim: Simulation) => unknown;
  readonly alarm?: (value: number, sim: Simulation) => unknown;
  /** Ends of the scale and, between them, the normal range. */
  readonly scale?: readonly [from: number, to: number, low: number, high: number];
}

export function tiles(host: Element, rows: readonly Tile[]): Refresh {
  const frame = el('div', { class: 'tiles' });
  host.append(frame);
  const built = rows.map(row => liveTile(frame, row));
  return sim => {
    for (const refresh of built) refresh(sim);
  };
}

function liveTile(frame: Element, row: Tile): Refresh {
  const { id, label, unit = '', dec = 1, scale } = row;
  const [, name, limits] = label.match(/^(.*?)\s*(\(.*\))?$/) ?? [];
  const figure = el('span', { class: 'tv', 'data-tv': id }, '—');
  const mark = scale && el('i', { class: 'scale' });
  const title = el('span', { class: 'tl' }, `${name} `, limits && el('small', {}, limits));
  const node = el('div', { class: 'tile', 'data-tile': id }, figure, el('span', { class: 'tu' }, unit), title, mark);
  frame.append(node);
  const share = (v: number): string => (scale ? `${((100 * (v - scale[0])) / (scale[1] - scale[0])).toFixed(1)}%` : '');
  if (scale) {
    node.style.setProperty('--lo', share(scale[2]));
    node.style.setProperty('--hi', share(scale[3]));
  }
  const write = textOf(figure);
  const look = oneClassOf<'warn' | 'alarm'>(node);
  let at = '';
  return sim => {
    const value = row.value(sim);
    const number = typeof value === 'number' ? value : Number.NaN;
    write(typeof value === 'string' ? value : fmt(value, dec));
    look(row.alarm?.(number, sim) ? 'alarm' : row.warn?.(number, sim) ? 'warn' : '');
    if (!scale || !Number.isFinite(number)) return;
    const now = share(Math.min(scale[1], Math.max(scale[0], number)));
    if (now !== at) node.style.setProperty('--at', (at = now));
  };
}

/* ---- devices: a lamp, a name, a state; pressing gives the order ---- */

export interface Device {
  readonly id: string;
  readonly name: string;
  readonly press?: (sim: Simulation) => void;
  readonly lit?: (sim: Simulation) => unknown;
  readonly fault?: (sim: Simulation) => unknown;
  readonly status?: (sim: Simulation) => string;
}

export function devices(host: Element, rows: readonly Device[], sim?: Simulation): Refresh {
  const frame = el('div', { class: 'devs' });
  host.append(frame);
  const built = rows.map(row => liveDevice(frame, row, sim));
  return now => {
    for (const refresh of built) refresh(now);
  };
}

function liveDevice(frame: Element, { id, name, press, lit, fault, status }: Device, ship?: Simulation): Refresh {
  const state = el('span', { class: 'ds', 'data-ds': id });
  const key = el(
    'button',
    { class: 'dev', 'data-dev': id },
    el('i', { class: 'lamp' }),
    el('span', { class: 'dn' }, name),
    state,
  );
  if (press) key.addEventListener('click', () => press(ship as Simulation));
  frame.append(key);
  const run = classOf(key, 'run');
  const failed = classOf(key, 'fault');
  const write = textOf(state);
  return sim => {
    run(lit?.(sim));
    failed(fault?.(sim));
    if (status) write(status(sim));
  };
}

/* ---- keys ---- */

export interface Key {
  /** Element id, where lessons or tests look for it. */
  readonly id?: string;
  readonly label: Text | ((sim: Simulation) => string);
  readonly press: (sim: Simulation) => void;
  /** ok green, warn2 amber, danger red; primary is the one key that most people want. */
  readonly skin?: 'ok' | 'warn2' | 'danger' | 'primary';
  readonly title?: string;
  /** The one of several that is chosen. */
  readonly chosen?: (sim: Simulation) => unknown;
  /** Latched: stays green while it holds. */
  readonly on?: (sim: Simulation) => unknown;
  readonly enabled?: (sim: Simulation) => unknown;
  readonly marks?: Record<string, string>;
}

export function keys(host: Element, rows: readonly Key[], sim?: Simulation): Refresh {
  const frame = el('div', { class: 'btnrow' });
  host.append(frame);
  const built = rows.map(row => liveKey(frame, row, sim));
  return now => {
    for (const refresh of built) refresh(now);
  };
}

function liveKey(frame: Element, row: Key, ship?: Simulation): Refresh {
  const { id, label, skin, title, press } = row;
  const key = el(
    'button',
    { class: skin ? `btn ${skin}` : 'btn', ...row.marks },
    typeof label === 'function' ? '' : say(label),
  );
  if (id) key.id = id;
  if (title) key.title = title;
  key.addEventListener('click', () => press(ship as Simulation));
  frame.append(key);
  const write = textOf(key);
  const chosen = classOf(key, 'primary');
  const on = classOf(key, 'on');
  return sim => {
    if (typeof label === 'function') write(label(sim));
    if (row.chosen) chosen(row.chosen(sim));
    if (row.on) on(row.on(sim));
    if (!row.enabled) return;
    const barred = !row.enabled(sim);
    if (barred !== key.disabled) key.disabled = barred;
  };
}

/* ---- set points ---- */

export interface SetPoint {
  readonly id: string;
  readonly label: string;
  readonly hint?: string;
  readonly unit?: string;
  readonly dec?: number;
  readonly step: number;
  readonly min: number;
  readonly max: number;
  readonly get: () => number | null;
  readonly set: (value: number) => void;
}

export function setPoints(host: Element, rows: readonly SetPoint[]): Refresh {
  const frame = el('div', { class: 'btnrow' });
  host.append(frame);
  const built = rows.map(row => liveSetPoint(frame, row));
  return () => {
    for (const refresh of built) refresh();
  };
}

function liveSetPoint(frame: Element, row: SetPoint): () => void {
  const { id, label, hint, unit = '', dec = 1, step, min, max } = row;
  const figure = el('b', { 'data-sp-val': id }, '—');
  const turn = (text: string, by: number, mark: string): HTMLElement => {
    const key = el('button', { [mark]: id, 'aria-label': `${label} ${text}` }, text);
    key.addEventListener('click', () => {
      const to = Number(((row.get() ?? 0) + by).toFixed(4)); // 0.2 and 0.1 make 0.3
      row.set(Math.min(max, Math.max(min, to)));
    });
    return key;
  };
  const node = el(
    'span',
    { 'data-sp': id },
    `${label} `,
    turn('−', -step, 'data-sp-dn'),
    figure,
    turn('+', step, 'data-sp-up'),
  );
  if (hint) node.title = hint;
  frame.append(node);
  const write = textOf(figure);
  return () => write(fmt(row.get(), dec) + unit);
}

/* ---- presses on a drawing ---- */

/**
 * One listener for all symbols of a drawing: `attribute` names them, `press` is given the value. Works by mouse, touch
 * and keyboard.
 */
export function onSymbol(svg: Element, attribute: string, press: (id: string) => void): void {
  const act = (event: Event): void => {
    const symbol = (event.target as Element).closest(`[${attribute}]`);
    if (!symbol || !svg.contains(symbol)) return;
    event.preventDefault();
    press(symbol.getAttribute(attribute) ?? '');
  };
  svg.addEventListener('click', act);
  svg.addEventListener('keydown', event => {
    const { key } = event as KeyboardEvent;
    if (key === 'Enter' || key === ' ') act(event);
  });
}

/** The same for machines and breakers, whose orders stand in a record by id. */
export const bindDevs = (svg: Element, orders: Readonly<Record<string, () => void>>): void =>
  onSymbol(svg, 'data-dev', id => orders[id]?.());

/* ---- bars of the nine cylinders ---- */

export interface CylinderBars {
  readonly value: (sim: Simulation, cylinder: number) => number;
  readonly from: number;
  readonly to: number;
  readonly dec?: number;
  readonly hot?: (value: number, sim: Simulation, cylinder: number) => unknown;
  /** Stands before each cylinder's number. */
  readonly name?: string;
}

export function cylinderBars(host: Element, count: number, row: CylinderBars): Refresh {
  const frame = el('div', { class: 'cylbars' });
  host.append(frame);
  const bars = Array.from({ length: count }, (_, i) => {
    const figure = el('span', { class: 'bv', 'data-cbv': i }, '—');
    const bar = el('div', { class: 'bar', 'data-cbb': i });
    const node = el('div', { class: 'cylbar', 'data-cb': i }, figure, bar, `${row.name ?? ''}${i + 1}`);
    frame.append(node);
    return { write: textOf(figure), hot: classOf(node, 'hot'), bar, height: '' };
  });
  return sim => {
    bars.forEach((shown, i) => {
      const value = row.value(sim, i);
      shown.write(fmt(value, row.dec ?? 0));
      shown.hot(row.hot?.(value, sim, i));
      const height = Math.min(1, Math.max(0.01, (value - row.from) / (row.to - row.from) || 0)).toFixed(2);
      if (height !== shown.height) shown.bar.style.setProperty('--v', (shown.height = height));
    });
  };
}
