import { type AlarmEntry, isLive, isUnacked } from '../../../core/alarms/alarm-entry';
import { el, type ListRow, lvSet, onPress, syncList } from '../../kit/dom';
import type { UI } from '../ui';
import { type AlarmGroups, groupNumber } from './alarm-groups';
import { jumpTo } from './alarm-jump';

/** Summary, history and the ticker below every screen: one look for an alarm, three lists of it. */
const LONGEST = 60;
const IN_TICKER = 3;

const SUMMARY = ['DATE TIME', 'TAG NAME', 'DESCRIPTION', 'UNIT', 'VALUE', 'LIMIT', 'STATUS', 'EAS', ''];
const HISTORY = ['ALARM TIME', 'NORMAL TIME', 'TAG NAME', 'DESCRIPTION', 'VALUE', 'LIMIT', 'STATUS', 'EAS'];

/** Unacknowledged flashes, acknowledged stands still; green once the cause has gone. */
export function lookOf(alarm: AlarmEntry): string {
  const look = [isLive(alarm) ? 'standing' : 'cleared', isUnacked(alarm) ? 'unacked' : 'acked'];
  if (alarm.muted) look.push('muted');
  return look.join(' ');
}

const status = ({ status, kind }: AlarmEntry): string => status || kind;

const cell = (text: string, attrs: Record<string, string> = {}): HTMLElement => el('td', attrs, text);
const live = (key: string, attrs: Record<string, string> = {}): HTMLElement => el('td', { 'data-lv': key, ...attrs });
/** A muted alarm says so in the text; what is painted is the style sheet's line icon. */
const tagCell = (): HTMLElement =>
  el('td', {}, el('span', { class: 'pict', 'data-lv': 'muted' }), el('span', { 'data-lv': 'tag' }));
const statusCell = (alarm: AlarmEntry): HTMLElement =>
  el('td', {}, el('span', { class: `state ${status(alarm)}` }, status(alarm)));

function table(host: Element, heads: readonly string[], id: string): HTMLElement {
  const body = el('tbody', { id });
  host.append(
    el('table', { class: 'alist' }, el('thead', {}, el('tr', {}, ...heads.map(head => el('th', {}, head)))), body),
  );
  return body;
}

function patch(row: HTMLElement, alarm: AlarmEntry, groups: AlarmGroups): void {
  const look = lookOf(alarm);
  if (row.className !== look) row.className = look;
  lvSet(row, 'muted', alarm.muted ? '🔕 ' : '');
  lvSet(row, 'tag', alarm.code);
  lvSet(row, 'eas', groupNumber(groups.groups, alarm.sys));
  lvSet(row, 'normal', alarm.normalTime ?? '—');
}

type List = (alarms: readonly AlarmEntry[]) => void;

/** Looks through the alarms at every refresh, and writes the list only when something in it has changed. */
function list(
  host: Element,
  groups: AlarmGroups,
  length: number,
  row: (alarm: AlarmEntry) => ListRow,
  nothing: readonly ListRow[] = [],
): List {
  let written = '';
  return alarms => {
    const shown = alarms.filter(alarm => groups.passes(alarm)).slice(0, length);
    let now = String(groups.version);
    for (const { seq, state, muted, normalTime } of shown) now += `|${seq}${state}${muted}${normalTime}`;
    if (now === written) return;
    written = now;
    syncList(host, shown.length ? shown.map(row) : nothing);
  };
}

export function summary(ui: UI, host: Element, groups: AlarmGroups): List {
  const build = (alarm: AlarmEntry): HTMLElement => {
    const ack = el('button', { class: 'btn' }, 'ACK');
    ack.addEventListener('click', event => {
      event.stopPropagation();
      ui.safety.ack(alarm.seq);
    });
    const { time, text, unit, value, limit } = alarm;
    const row = el(
      'tr',
      {},
      cell(time),
      tagCell(),
      cell(text, { class: 'text' }),
      cell(unit),
      cell(value),
      cell(limit),
    );
    row.append(statusCell(alarm), live('eas'), el('td', {}, ack));
    onPress(row, () => jumpTo(ui, alarm));
    return row;
  };
  return list(table(host, SUMMARY, 'al-body'), groups, LONGEST, alarm => ({
    sig: String(alarm.seq),
    build: () => build(alarm),
    patch: row => patch(row, alarm, groups),
  }));
}

export function history(ui: UI, host: Element, groups: AlarmGroups): List {
  const build = (alarm: AlarmEntry): HTMLElement => {
    const { time, text, value, limit } = alarm;
    const row = el('tr', {}, cell(time), live('normal'), tagCell(), cell(text, { class: 'text' }), cell(value));
    row.append(cell(limit), statusCell(alarm), live('eas'));
    onPress(row, () => jumpTo(ui, alarm));
    return row;
  };
  return list(table(host, HISTORY, 'al-hbody'), groups, LONGEST, alarm => ({
    sig: String(alarm.seq),
    build: () => build(alarm),
    patch: row => {
      patch(row, alarm, groups);
      row.classList.toggle('past', alarm.normalTime !== null);
    },
  }));
}

/** The newest alarms, below every screen. */
export function ticker(host: Element, groups: AlarmGroups): List {
  const line = (alarm: AlarmEntry): HTMLElement =>
    el(
      'span',
      { title: alarm.text },
      el('i', {}, alarm.time),
      el('b', {}, alarm.code),
      el('span', { class: 'text' }, alarm.text),
      el('i', { class: `state ${status(alarm)}` }, status(alarm)),
    );
  const write = list(
    host,
    groups,
    IN_TICKER,
    alarm => ({
      sig: String(alarm.seq),
      build: () => line(alarm),
      patch: node => {
        const look = lookOf(alarm);
        if (node.className !== look) node.className = look;
      },
    }),
    [{ sig: 'none', build: () => el('span', {}, '— no alarms —') }],
  );
  return alarms => write(alarms.filter(({ muted }) => !muted));
}
