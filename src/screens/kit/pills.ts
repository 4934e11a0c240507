import type { Simulation } from '../../core/simulation';
import { el, stateClassWriter, textWriter } from './dom';
import { fromRows, type ScreenPart } from './screen-part';

/** A state in words, without a control. `call` needs attention, `on` is at work, `hot` is heated on purpose. */
export interface Pill {
  readonly id: string;
  readonly says: (sim: Simulation) => readonly [text: string, look?: 'call' | 'on' | 'hot'];
}

export const pills = (list: readonly Pill[]): ScreenPart =>
  fromRows('pills', list, (frame, { id, says }) => {
    const node = el('span', { id }, '—');
    frame.append(node);
    const write = textWriter(node);
    const look = stateClassWriter<'call' | 'on' | 'hot'>(node);
    return sim => {
      const [text, colour = ''] = says(sim);
      write(text);
      look(colour);
    };
  });
