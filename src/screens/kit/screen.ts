import type { Simulation } from '../../core/simulation';
import type { UI } from '../shell/ui';
import { el, textOf } from './dom';
import type { Device, Key, Refresh, SetPoint, Tile } from './panel';
import * as widgets from './panel';

/**
 * A screen is an expression: panels within a grid, tables within panels. Each part is built once into its host, in the
 * order in which it is written, and returns what refreshes it.
 */
export type Part = (host: HTMLElement, ui: UI) => Refresh | undefined;

export const together =
  (parts: readonly Part[]): Part =>
  (host, ui) => {
    const refreshers = parts.map(part => part(host, ui)).filter(refresh => refresh !== undefined);
    return sim => {
      for (const refresh of refreshers) refresh(sim);
    };
  };

export const screen =
  (...parts: readonly Part[]) =>
  (ui: UI, section: HTMLElement): Refresh | undefined =>
    together(parts)(section, ui);

/** A heading, and where one is given its Burmese side beside it. */
export type Heading = string | readonly [en: string, my: string];

export const panel =
  (heading: Heading, ...parts: readonly Part[]): Part =>
  (host, ui) => {
    const [title, my] = typeof heading === 'string' ? [heading] : heading;
    return together(parts)(widgets.panel(host, title, my), ui);
  };

/** Panels two by two. */
export const grid =
  (...parts: readonly Part[]): Part =>
  (host, ui) =>
    together(parts)(widgets.grid(host), ui);

export const tiles =
  (rows: readonly Tile[]): Part =>
  host =>
    widgets.tiles(host, rows);

export const devices =
  (rows: readonly Device[]): Part =>
  (host, { sim }) =>
    widgets.devices(host, rows, sim);

export const keys =
  (rows: readonly Key[]): Part =>
  (host, { sim }) =>
    widgets.keys(host, rows, sim);

export const setPoints =
  (rows: readonly SetPoint[]): Part =>
  (host, { sim }) =>
    widgets.setPoints(host, rows, sim);

export const note =
  (text: string, my?: string): Part =>
  host => {
    widgets.note(host, text, my);
    return undefined;
  };

/** A sentence under a table that names what its readings mean together. */
export const verdict =
  (text: (sim: Simulation) => string): Part =>
  host => {
    const line = el('p', { class: 'note' });
    host.append(line);
    const write = textOf(line);
    return sim => write(text(sim));
  };
