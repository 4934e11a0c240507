import { fmt } from '../../base/format';
import type { Simulation } from '../../core/simulation';
import { attributeWriter, el, stateClassWriter, textWriter } from '../kit/dom';
import { fromRows, type ScreenPart } from '../kit/screen-part';

/** A pressure as a bar, with marks where its warning comes and its switch acts. */
export interface BarGauge {
  readonly id: string;
  readonly label: string;
  /** Full scale; the bar begins at 0. */
  readonly to: number;
  readonly dec: number;
  /** At a mark with `cut` the switch stops the machine. */
  readonly marks: readonly { readonly at: number; readonly text: string; readonly cut?: true }[];
  readonly value: (sim: Simulation) => number;
  /** Colour of the bar. It is red while an alarm of this reading is active, like its tile. */
  readonly look: (value: number, sim: Simulation) => '' | 'warn' | 'alarm';
}

const share = (value: number, to: number): number => Math.min(100, Math.max(0, (100 * value) / to || 0));

export const barGauges = (list: readonly BarGauge[]): ScreenPart =>
  fromRows('bar-gauges', list, (frame, { id, label, to, dec, marks, value, look }) => {
    const figure = el('b', { 'data-gauge-value': id }, '—');
    const fill = el('i', { 'data-gauge-fill': id });
    const track = el('div', { class: 'track' }, fill);
    const legend = el('div', { class: 'marks' });
    for (const { at, text, cut } of marks) {
      const attrs = { class: cut ? 'cut' : 'in', title: text, style: `left:${share(at, to).toFixed(1)}%` };
      track.append(el('u', attrs));
      legend.append(el('small', attrs, text));
    }
    const node = el('div', {}, el('span', {}, label), figure, track, legend);
    frame.append(node);
    const write = textWriter(figure);
    const stand = attributeWriter(fill, 'style');
    const paint = stateClassWriter<ReturnType<typeof look>>(node);
    return sim => {
      const now = value(sim);
      write(`${fmt(now, dec)} bar`);
      stand(`width:${share(now, to).toFixed(1)}%`);
      paint(look(now, sim));
    };
  });
