import { costs } from '../../panels/cool-costs';
import * as cool from '../../panels/cool-panel';
import { BRANCHES } from '../../plant/cool/cool-tables';
import { classSwitch, el, stateClassWriter, textWriter } from '../kit/dom';
import { giveOrder, ordersOf } from '../kit/order';
import type { ScreenPart } from '../kit/panel';

const order = ordersOf({ ...cool, costs });

/** Table of the consumers that the fresh-water loop cools, with a key to isolate each branch. */
export const consumerTable: ScreenPart = (host, { sim }) => {
  const body = el('tbody', { id: 'cool-branch-rows' });
  host.append(
    el(
      'table',
      { class: 'alist consumers' },
      el('thead', {}, el('tr', {}, el('th', {}, 'L.T consumer branch (§4.3)'), el('th', {}, 'Isolation'))),
      body,
    ),
  );
  const rows = BRANCHES.map(({ id, name }) => {
    const key = el('button', { class: 'btn', 'data-cool-br': id, 'data-lv': 'st' });
    const { press, ...conditions } = order('branch', id);
    key.addEventListener('click', () => giveOrder(sim, conditions, press, key, name));
    body.append(el('tr', {}, el('td', {}, name), el('td', {}, key)));
    const write = textWriter(key);
    const disc = stateClassWriter<'open' | 'shut'>(key, 'v-');
    const alarm = classSwitch(key, 'danger');
    return (isOpen: boolean) => {
      write(isOpen ? 'OPEN' : 'ISOLATED');
      disc(isOpen ? 'open' : 'shut');
      alarm(!isOpen);
    };
  });
  return now => rows.forEach((refresh, i) => refresh(now.cool.branchOpen(BRANCHES[i].id)));
};
