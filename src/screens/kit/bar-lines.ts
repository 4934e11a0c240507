import './bar-lines.css';
import { attributeWriter, classSwitch, el, textWriter } from './dom';

/** A line or band across a bar chart, such as a limit or a mean, with its caption in the margin. */
export interface BarLine {
  /** The value of a line, or the two ends of a band. */
  readonly at: number | readonly [from: number, to: number];
  readonly shown: boolean;
  readonly caption?: string;
}

const CAPTION_HEIGHT = 0.086; // share of the chart's height that a caption takes
const lowerEnd = ({ at }: BarLine): number => (typeof at === 'number' ? at : at[0]);
/** A share as a length in CSS. */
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
    let lowestFree = 0; // each caption stands beside its line, or above the caption below it
    const fromBelow = [...built].sort((a, b) => lowerEnd(now[a.name]) - lowerEnd(now[b.name]));
    for (const { name, hidden, write, place, lift } of fromBelow) {
      const { at, shown, caption } = now[name];
      for (const hide of hidden) hide(!shown);
      if (caption) write(caption);
      if (!shown) continue;
      const [low, high] = typeof at === 'number' ? [at, at] : at;
      const bottom = height(low);
      const room = height(high) - bottom;
      place(`bottom:${percent(bottom)};height:${room ? percent(room) : ''}`);
      if (!caption) continue;
      lowestFree = Math.max(lowestFree, bottom);
      lift(`bottom:${percent(lowestFree)}`);
      lowestFree += CAPTION_HEIGHT;
    }
  };
}
