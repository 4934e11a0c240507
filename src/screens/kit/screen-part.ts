import type { SafetySystem } from '../../core/alarms/safety-system';
import type { Simulation } from '../../core/simulation';
import type { UI } from '../shell/ui';
import { el } from './dom';

/** Updates what has been built with the present values of the ship. */
export type Refresh = (sim: Simulation) => void;

/**
 * Builds a part of a screen into its host and returns its refresh function. A screen is one expression: tables within
 * panels, panels within a grid. Its parts are built once, in the order in which they are written. Callbacks of rows are
 * called without `this`.
 */
export type ScreenPart = (host: HTMLElement, ui: UI) => Refresh;
export type Content = ScreenPart | Node;

/** Makes one part of several. */
export const together =
  (contents: readonly Content[]): ScreenPart =>
  (host, ui) => {
    const refreshers: Refresh[] = [];
    for (const content of contents) {
      if (typeof content !== 'function') host.append(content);
      else refreshers.push(content(host, ui));
    }
    return sim => {
      for (const refresh of refreshers) refresh(sim);
    };
  };

/** A part with an element for each row of a table, in a frame of the class `look`. */
export const fromRows =
  <R>(
    look: string,
    list: readonly R[],
    build: (frame: Element, row: R, ship: Simulation, safety: SafetySystem) => Refresh,
  ): ScreenPart =>
  (host, { sim, safety }) => {
    const frame = el('div', { class: look });
    host.append(frame);
    const built = list.map(row => build(frame, row, sim, safety));
    return now => {
      for (const refresh of built) refresh(now);
    };
  };
