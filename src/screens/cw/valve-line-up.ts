import { costs } from '../../panels/cool-costs';
import * as cool from '../../panels/cool-panel';
import { COOL_VALVES } from '../../plant/cool/cool-tables';
import { el } from '../kit/dom';
import { ordersOf } from '../kit/order';
import { type Key, keys, type Refresh, type ScreenPart } from '../kit/panel';

const order = ordersOf({ ...cool, costs });

/**
 * A valve of the line-up: its stencilled tag, the attributes by which it is found, and its name if that is not the tag.
 */
type Row = readonly [tag: string, marks: Record<string, string>, name?: string];

const group = (id: string): Row[] =>
  Object.entries(COOL_VALVES)
    .filter(([, { g }]) => g === id)
    .map(([tag]) => [tag, { 'data-cvalve': tag }]);

const GROUPS: readonly (readonly [title: string, valves: readonly Row[]])[] = [
  [
    'Sea chests',
    [
      ['CW103', { 'data-cvsea': 'high' }, 'CW103 HSC'],
      ['CW102', { 'data-cvsea': 'low' }, 'CW102 LSC'],
    ],
  ],
  ['S.W. pumps & overboard (§2.3/§2.5)', group('swp')],
  ['No.1 central cooler (§2.4/§4.2)', group('cl0')],
  ['No.2 central cooler', group('cl1')],
  ['L.T FW pumps (§4.2)', group('ltp')],
  ['L.T exp tk (§4.4)', group('exp')],
  [
    'ME jacket / HF valves (§3.2)',
    Object.entries(cool.JACKET_VALVES).map(([tag, flag]): Row => [tag, { 'data-jvalve': flag }]),
  ],
];

const valveKey = ([tag, marks, name = tag]: Row): Key => ({
  label: s => `${name} ${cool.valveOpen(s, tag) ? 'OPEN' : 'SHUT'}`,
  ...order('valve', tag),
  open: s => cool.valveOpen(s, tag),
  alarm: s => !cool.valveOpen(s, tag) && !cool.mayBeShut(s, tag),
  marks: { 'data-vtag': name, ...marks },
});

export const valveLineUp: ScreenPart = (host, ui) => {
  const frame = el('div', { id: 'cool-valve-panel', class: 'valve-line-up' });
  host.append(frame);
  const groups = GROUPS.map(([title, valves]): Refresh => {
    const block = el('div', {}, el('h3', {}, title));
    frame.append(block);
    return keys(valves.map(valveKey))(block, ui);
  });
  return sim => {
    for (const refresh of groups) refresh(sim);
  };
};
