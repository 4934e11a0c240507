import type { Line } from '../../panels/toned-line';
import { oneClassOf, textOf } from './dom';
import { at, draw, label, svgEl } from './draw';
import type { Face, Mimic } from './mimic';

/** A panel whose line `overboard` says whether its water may leave the ship now. */
interface Discharging extends Face {
  lines(sim: Parameters<NonNullable<Face['lines']>>[0]): { readonly overboard: Line };
}

/**
 * The ship's side, through which a pipe leaves to the right, with the sea behind it. Its plate tells before anything leaves
 * whether it may: red when the way is open or about to open although it is forbidden.
 */
export function shipSide<F extends Discharging>(m: Mimic<F>, x: number, y: number, name = 'OVERBOARD'): void {
  const side = at(m.svg, x, y, { class: 'ship-side' });
  draw(side, 'path', { d: 'M0 -30V-9M0 9V30', class: 'hull' });
  draw(side, 'path', { d: 'M16 -8q4 -5 8 0t8 0M16 8q4 -5 8 0t8 0M9 24q4 -5 8 0t8 0t8 0', class: 'waves' });
  label(side, 0, -60, name);
  const plate = at(side, -38, -54, { class: 'verdict' });
  draw(plate, 'rect', { width: 76, height: 18, rx: 2 });
  const word = label(plate, 38, 12.8, '', 'middle', 'word');
  plate.prepend(svgEl('title', {}, 'Whether it may leave the ship now'));
  const write = textOf(word);
  const paint = oneClassOf<'good' | 'alarm' | 'dim'>(plate);
  m.live((_, { overboard }) => {
    const [verdict] = overboard;
    const tone = typeof verdict === 'object' && 'tone' in verdict ? verdict.tone : 'dim';
    write(tone === 'good' ? '✔ ALLOWED' : '✖ FORBIDDEN');
    paint(tone === 'warn' ? 'alarm' : (tone ?? 'dim'));
  });
}
