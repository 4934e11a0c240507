import './bar-lines.css';
import { attributeWriter, classSwitch, el, textWriter } from './dom';

/** A line or band across a bar chart, such as a limit or a mean, with its caption in the margin. */
export interface BarLine {
  /** The value of a line, or the two ends of a band. */
  readonly at: number | readonly [from: number, to: number];
  readonly shown: boolean;
  readonly caption?: string;
}

const LINE = 0.086; // share of the chart's height that a caption takes
const top = ({ at }: BarLine): number => (typeof at === 'number' ? at : at[0]);
export const percent = (share: number): string => `${(100 * share).toFixed(1)}%`;

/** Builds one line per name and returns the function that places them. `height` converts a value to a share of the chart. */
export function barLines<K extends string>(
  host: Element,
  names: readonly K[],
): (rules: Readonly<Record<K, BarLine>>, height: (value: number) => number) => void {
  const frame = el('div', { class: 'bar-rules' });
  host.append(frame);
  const built = names.map(name => {
    const line = el('i', { 'data-cl': name, class: 'hidden' });
    const caption = el('span', { 'data-cl-v': name, class: 'hidden' }, name === 'mean' ? 'MEAN —' : '');
    frame.append(line, caption);
    return {
      name,
      hidden: [line, caption].map(node => classSwitch(node, 'hidden')),
      write: textWriter(caption),
      place: attributeWriter(line, 'style'),
      lift: attributeWriter(caption, 'style'),
    };
  });
  return (now, height) => {
    let free = 0; // each caption stands beside its line, or above the caption below it
    const rising = [...built].sort((a, b) => top(now[a.name]) - top(now[b.name]));
    for (const { name, hidden, write, place, lift } of rising) {
      const { at, shown, caption } = now[name];
      for (const hide of hidden) hide(!shown);
      if (caption) write(caption);
      if (!shown) continue;
      const [low, high] = typeof at === 'number' ? [at, at] : at;
      const foot = height(low);
      const room = height(high) - foot;
      place(`bottom:${percent(foot)};height:${room ? percent(room) : ''}`);
      if (!caption) continue;
      free = Math.max(free, foot);
      lift(`bottom:${percent(free)}`);
      free += LINE;
    }
  };
}
