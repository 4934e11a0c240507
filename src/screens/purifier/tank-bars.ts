import type { Simulation } from '../../core/simulation';
import { attributeOf, classOf, el, textOf } from '../kit/dom';
import type { Medium } from '../kit/draw';
import type { Live } from '../kit/panel';
import { chosen } from './chosen-unit';

/** Tanks that the chosen purifier draws from and fills. Five bars stand there; who needs fewer leaves the last ones out. */
type Bar = readonly [name: string, percent: number, medium: Medium];
const SLOTS = ['b0', 'b1', 'b2', 'b3', 'b4'] as const;

function bars({ plant }: Simulation): readonly Bar[] {
  const { tanks, foPur, loCleanliness, settCleanliness } = plant;
  const sludge: Bar = ['SLUDGE TK', tanks.sludge, 'sludge'];
  if (chosen.unit === 'lo') {
    return [['SUMP CLEANLINESS', loCleanliness, 'lo'], ['SETTLING CLEANLINESS', settCleanliness, 'lo-gold'], sludge];
  }
  const heavy = [tanks.hfoSettling, tanks.hfoService] as const;
  const low = [tanks.lshfoSettling, tanks.lshfoService] as const;
  const [[settling, service], [, other], grade, otherGrade] =
    foPur.suction === 'LSHFO' ? ([low, heavy, 'LSHFO', 'HFO'] as const) : ([heavy, low, 'HFO', 'LSHFO'] as const);
  return [
    [`${grade} SETT(P)`, settling, 'fo'],
    [`${grade} SERV(P)`, service, 'fo'],
    [`${otherGrade} SERV(P)`, other, 'air'],
    sludge,
  ];
}

export const tankBars: Live = host => {
  const frame = el('div', { id: 'tank-bars', class: 'tanks' });
  host.append(frame);
  const across = attributeOf(frame, 'style');
  const slots = SLOTS.map(id => {
    const fill = el('i', { 'data-barfill': '' });
    const name = el('span', { 'data-barname': '' });
    const value = el('b', { 'data-barval': '' }, '—');
    const bar = el('div', { 'data-bar': id }, name, fill, value);
    frame.append(bar);
    return {
      hide: classOf(bar, 'hidden'),
      paint: attributeOf(fill, 'class'),
      rise: attributeOf(fill, 'style'),
      call: textOf(name),
      read: textOf(value),
    };
  });
  return sim => {
    const now = bars(sim);
    across(`--across:${now.length}`);
    slots.forEach(({ hide, paint, rise, call, read }, i) => {
      hide(!now[i]);
      if (!now[i]) return;
      const [name, percent, medium] = now[i];
      call(name);
      paint(medium);
      rise(`--v:${Math.round(Math.min(100, Math.max(0, percent)))}%`);
      read(`${percent.toFixed(0)} %`);
    });
  };
};
