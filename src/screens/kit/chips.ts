import type { Simulation } from '../../core/simulation';
import type { Chip } from '../../panels/chip';
import { classSwitch, el, textWriter } from './dom';
import type { ScreenPart } from './panel';

/** A row of chips. `word` is the prefix of their CSS classes. */
export const chips =
  (id: string, list: readonly Chip[], word: 'ecs' | 'stg' | 'pw' = 'ecs'): ScreenPart =>
  host => {
    const steps: ((sim: Simulation) => void)[] = [];
    const made = list.map(({ id: chipId, title, text, amber, red }) => {
      const chip = el('span', { class: `${word}-chip` });
      if (chipId) chip.id = chipId;
      if (title) chip.title = title;
      for (const piece of text) {
        if (typeof piece === 'string') {
          chip.append(piece);
          continue;
        }
        const value = el('b', { id: piece[0] }, '—');
        chip.append(value);
        const write = textWriter(value);
        steps.push(sim => write(piece[1](sim)));
      }
      for (const [colour, holds] of [
        ['amber', amber],
        ['red', red],
      ] as const) {
        if (!holds) continue;
        const mark = classSwitch(chip, `${word}-${colour}`);
        steps.push(sim => mark(holds(sim)));
      }
      return chip;
    });
    host.append(el('div', { id, class: 'chips' }, ...made));
    return sim => {
      for (const step of steps) step(sim);
    };
  };
