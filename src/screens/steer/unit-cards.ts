/** Cards with the state of each power unit, and why it is in service or not. */
import type { MachineState } from '../../panels/machine-state';
import { lines, states } from '../../panels/steer-panel';
import { STG_DATA } from '../../plant/steer/steer-tables';
import { classSwitch, el, onPress, stateClassWriter, textWriter } from '../kit/dom';
import type { ScreenPart } from '../kit/panel';
import type { SelectedUnit } from './selected-unit';

/** Fixed data of a unit: its ram system and its starter. */
const systemOf = (i: number): string => (i < 2 ? 'No.1 · No.1/2 CYL' : 'No.2 · No.3/4 CYL');
const starterOf = (i: number): string =>
  `${STG_DATA.startType[i] === 'DOL' ? 'DOL' : 'AUTO-TR 65 %'} · ${STG_DATA.circ[i]}`;

const ROWS = [
  ['Sump', 'data-cdsump', 'sump'],
  ['Stop valve', 'data-cdiso', 'stopValve'],
  ['Supply', 'data-cdpw', 'supply'],
  ['Delivering', 'data-cddel', 'delivering'],
] as const;

const LAMP = { flt: 'alarm', ready: 'warn', run: 'good', off: '' } as const;

export const unitCards =
  (selected: SelectedUnit, select: (unit: number) => void): ScreenPart =>
  host => {
    const frame = el('div', { id: 'stg-cards', class: 'stg-cards' });
    host.append(frame);
    const cards = STG_DATA.src.map((_, i) => unitCard(frame, i, selected, select));
    return sim => {
      const said = lines(sim).units;
      const { delivering, units } = states(sim);
      cards.forEach((write, i) => write(units[i], said[i], delivering[i]));
    };
  };

type Said = ReturnType<typeof lines>['units'][number];

function unitCard(frame: Element, i: number, selected: SelectedUnit, select: (unit: number) => void) {
  const lamp = el('i', { class: 'lamp', 'data-cdlamp': i });
  const status = el('p', { class: 'stg-cardstat', 'data-cdstat': i }, 'stopped');
  const list = el('dl', {}, el('dt', {}, 'System'), el('dd', {}, systemOf(i)));
  const figures = ROWS.map(([name, mark, key]) => {
    const figure = el('dd', { [mark]: i }, '—');
    list.append(el('dt', {}, name), figure);
    return { key, write: textWriter(figure) };
  });
  list.append(el('dt', {}, 'Starter'), el('dd', {}, starterOf(i)));
  const why = el('p', { class: 'stg-cardwhy', 'data-cdwhy': i });
  const card = el(
    'div',
    { class: 'stg-card', 'data-stgcard': i, role: 'button', 'aria-label': `Select No.${i + 1} power unit` },
    el('h3', {}, lamp, `No.${i + 1} POWER UNIT`, el('span', { class: 'stg-src', 'data-cdsrc': i }, STG_DATA.src[i])),
    status,
    list,
    why,
  );
  onPress(card, () => select(i));
  frame.append(card);

  const [run, failed, chosen] = ['run', 'flt', 'sel'].map(name => classSwitch(card, name));
  const light = stateClassWriter<'alarm' | 'warn' | 'good'>(lamp);
  const [writeStatus, writeReason] = [textWriter(status), textWriter(why)];
  return (state: MachineState, said: Said, delivering: boolean): void => {
    run(delivering);
    failed(state === 'flt');
    chosen(selected.unit === i);
    light(LAMP[state]);
    writeStatus(said.status.text);
    for (const { key, write } of figures) write(said[key]);
    writeReason(said.why);
  };
}
