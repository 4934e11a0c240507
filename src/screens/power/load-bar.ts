import type { Simulation } from '../../core/simulation';
import type { LoadBar } from '../../panels/power-management-panel';
import { attributeWriter, el, stateClassWriter, textWriter } from '../kit/dom';
import type { ScreenPart } from '../kit/panel';

/** A dashed line across a load bar that marks a limit, with a text above it. */
interface LimitMark {
  readonly at: number | ((sim: Simulation) => number);
  readonly says: string | ((sim: Simulation) => string);
  /** Places the text left of the line. */
  readonly left?: true;
  readonly look?: 'slow';
  readonly attrs?: Record<string, string | number>;
}

interface LoadBarRow {
  readonly reads: (sim: Simulation) => LoadBar;
  readonly marks: readonly LimitMark[];
  readonly title?: string;
  /** Attributes by which the fill and the text over it are found. */
  readonly fill: Record<string, string | number>;
  readonly text: Record<string, string | number>;
}

/** A bar that shows a load as a share of its limit, with the figures over it. */
export const loadBar =
  ({ reads, marks, title, fill, text }: LoadBarRow): ScreenPart =>
  host => {
    const share = el('i', fill);
    const words = el('b', text, '—');
    const bar = el('div', { class: 'pw-load' }, share, words);
    if (title) bar.title = title;
    const placed = marks.map(({ at, says, left, look, attrs }) => {
      const word = el('span', {}, '—');
      const line = el('u', { class: [left && 'left', look].filter(Boolean).join(' '), ...attrs }, word);
      bar.append(line);
      return { at, says, place: attributeWriter(line, 'style'), write: textWriter(word) };
    });
    host.append(bar);
    const size = attributeWriter(share, 'style');
    const tone = stateClassWriter<'good' | 'warn' | 'alarm' | 'dim'>(bar);
    const write = textWriter(words);
    return sim => {
      const now = reads(sim);
      size(`width:${Math.min(100, Math.max(0, now.pct)).toFixed(1)}%`);
      tone(now.tone);
      write(now.text);
      for (const mark of placed) {
        mark.place(`left:${typeof mark.at === 'number' ? mark.at : mark.at(sim)}%`);
        mark.write(typeof mark.says === 'string' ? mark.says : mark.says(sim));
      }
    };
  };
