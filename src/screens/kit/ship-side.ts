import type { Simulation } from '../../core/simulation';
import type { Line } from '../../panels/toned-line';
import { stateClassWriter, textWriter } from './dom';
import { draw, groupAt, label } from './draw';
import type { Mimic, PlantPanel } from './mimic';

/**
 * The ship's side with the sea behind it, through which a pipe leaves to the right. A plate on it says whether discharge is
 * allowed. Its colour is that of the panel's line `verdict`: green for allowed, red if the outlet is open or about to open
 * although it is forbidden.
 */
export function shipSide<K extends string, F extends PlantPanel & { lines(sim: Simulation): Record<K, Line> }>(
  m: Mimic<F>,
  x: number,
  y: number,
  verdict: K,
): void {
  const side = groupAt(m.svg, x, y);
  draw(side, 'path', { d: 'M0 -30V-9M0 9V30', class: 'hull' });
  draw(side, 'path', { d: 'M16 -8q4 -5 8 0t8 0M16 8q4 -5 8 0t8 0M9 24q4 -5 8 0t8 0t8 0', class: 'waves' });
  label(side, 0, -38, 'OVERBOARD');
  const plate = groupAt(side, -38, -68, { class: 'verdict' });
  draw(plate, 'rect', { width: 76, height: 18, rx: 2 });
  const write = textWriter(label(plate, 38, 12.8, '', 'middle', 'word'));
  const paint = stateClassWriter<'good' | 'alarm' | 'dim'>(plate);
  m.onRefresh((_, says) => {
    const [words] = says[verdict];
    const tone = typeof words === 'object' && 'tone' in words ? words.tone : 'dim';
    write(tone === 'good' ? '✔ ALLOWED' : '✖ FORBIDDEN');
    paint(tone === 'good' || tone === 'alarm' ? tone : 'dim');
  });
}
