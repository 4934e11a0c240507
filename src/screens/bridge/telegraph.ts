import './telegraph.css';
import { TELEGRAPH } from '../../core/engine/engine-tables';
import { orders } from '../../panels/engine-panel';
import { classSwitch, el } from '../kit/dom';
import type { ScreenPart } from '../kit/panel';

/** The order telegraph, the same on the bridge and in the control room. The order in force is lit. */
export const telegraph =
  (id: string): ScreenPart =>
  (host, { sim }) => {
    const keys = TELEGRAPH.map(order => {
      const key = el('button', { class: order.dir ? 'btn' : 'btn danger', 'data-tele': order.id }, order.label);
      key.addEventListener('click', () => orders.telegraph(sim, order.id));
      return { order: order.id, key, chosen: classSwitch(key, 'primary') };
    });
    host.append(el('div', { id, class: 'telegraph' }, ...keys.map(({ key }) => key)));
    return now => {
      for (const { order, chosen } of keys) chosen(order === now.telegraph);
    };
  };
