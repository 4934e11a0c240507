import { orders } from '../../panels/thruster-panel';
import { THR_DATA } from '../../plant/thruster/thruster-tables';
import { el } from '../kit/dom';
import type { ScreenPart } from '../kit/panel';
import { trackHold } from '../kit/slider-hold';

/** The manoeuvring lever. It follows the current order unless the user is holding it. */
export const manoeuvringLever: ScreenPart = (host, { sim: ship }) => {
  const { pitchMax } = THR_DATA;
  const handle = el('input', {
    id: 'thr-lever',
    type: 'range',
    min: -pitchMax,
    max: pitchMax,
    step: 0.5,
    value: 0,
    'aria-label': 'MANOEUVRING LEVER',
  });
  const scale = [-20, -10, 0, 10, 20].map(deg =>
    el('span', { style: `left:${(50 + (50 * deg) / pitchMax).toFixed(1)}%` }, String(Math.abs(deg))),
  );
  host.append(el('div', { class: 'thr-lever' }, handle, ...scale));
  const isHeld = trackHold(handle);
  handle.addEventListener('input', () => orders.dragLever(ship, Number(handle.value)));
  handle.addEventListener('change', () => orders.letGoLever(ship, Number(handle.value)));
  return ({ thruster }) => {
    const order = thruster.pitchOrder.toFixed(1);
    if (!isHeld() && Number(handle.value).toFixed(1) !== order) handle.value = order;
  };
};
