import type { WatchCall, WatchMode, WatchRoom } from '../../../core/alarms/watch-call';
import { classSwitch, el, stateClassWriter, textWriter } from '../../kit/dom';
import { addPanel, keys, note, type Refresh, tiles } from '../../kit/panel';
import type { UI } from '../ui';

const MODE_LABEL: Readonly<Record<WatchMode, string>> = { ECR: 'ECR', WH: 'W/H', HARBOR: 'HARBOR' };
const MODES: readonly WatchMode[] = ['ECR', 'WH', 'HARBOR'];
const ENGINEERS = [1, 2, 3];
const REPLY_WINDOW = 30; // s for the duty engineer to answer

const ROOMS: readonly (readonly [WatchRoom, string])[] = [
  ['ECR', 'ECR'],
  ['WH', 'W/H'],
  ['1E', '1/E'],
  ['2E', '2/E'],
  ['3E', '3/E'],
  ['PUBLIC', 'PUBLIC RM'],
];

const CALLS: readonly { id: string; text: string; kind: 'warn' | 'alarm'; lit: (watch: WatchCall) => boolean }[] = [
  { id: 'DUTY_CALLED', text: 'DUTY CALLED (EAS N)', kind: 'warn', lit: ({ esc }) => esc !== 'IDLE' },
  { id: 'NO_REPLY', text: 'EAS NO REPLY', kind: 'alarm', lit: ({ esc }) => esc === 'NO_REPLY' },
  { id: 'ALL_CALL', text: 'ALL CALL — engineers + public', kind: 'alarm', lit: ({ esc }) => esc === 'NO_REPLY' },
];

/** The engineers' call panel: where alarms ring while the engine room is unmanned, and who is called. */
export function watchCallPanel(host: Element, ui: UI): Refresh {
  const { safety } = ui;
  const frame = addPanel(host, 'WATCH CALL — ACONIS-DS EAS', { id: 'watch-panel' });
  const warning = el('span', { id: 'wc-modewarn', class: 'hidden' }, '⚠ MODE CHANGE — select a duty engineer first');
  frame.querySelector('h2')?.append(warning);
  const columns = el('div', { class: 'wc-columns' });
  frame.append(columns);
  const refreshers = [
    modePanel(columns, ui),
    dutyPanel(columns, ui),
    escalationPanel(columns, ui),
    roomPanels(frame, ui),
  ];
  const warned = classSwitch(warning, 'hidden');
  return sim => {
    warned(safety.watch.modeWarn <= 0);
    for (const refresh of refreshers) refresh(sim);
  };
}

function modePanel(host: Element, ui: UI): Refresh {
  const { safety } = ui;
  const part = subPanel(host, 'EAS alarm mode');
  const pressed = keys(
    MODES.map(mode => ({
      label: MODE_LABEL[mode],
      marks: { 'data-wcmode': mode },
      press: () => safety.setWatchMode(mode),
      chosen: () => safety.watch.mode === mode,
    })),
  )(part, ui);
  const waiting = el('b');
  const handover = el(
    'div',
    { id: 'wc-handover', class: 'hidden' },
    el('p', { class: 'note' }, 'Handover pending — ', waiting, ' (two-ended: ACK on the Wheel-House panel)'),
  );
  part.append(handover);
  const confirm = { id: 'wc-confirm', label: 'ACK (W/H PANEL) — CONFIRM HANDOVER', press: () => safety.confirmMode() };
  keys([{ ...confirm, skin: 'warn2' }])(handover, ui);
  const current = tiles([
    {
      id: 'wc-mode',
      label: 'CURRENT MODE',
      value: () => {
        const { mode, pendingMode } = safety.watch;
        return MODE_LABEL[mode] + (pendingMode ? ` → ${MODE_LABEL[pendingMode]}?` : '');
      },
    },
  ])(part, ui);
  part.append(
    note(
      'ECR = manned (only ECR buzzer) · W/H = unmanned/UMS (duty + ECR + W/H + public) · Harbor (duty + public). No dead-man timer.',
    ),
  );
  const write = textWriter(waiting);
  const settled = classSwitch(handover, 'hidden');
  return sim => {
    const { pendingMode } = safety.watch;
    pressed(sim);
    current(sim);
    if (pendingMode) write(MODE_LABEL[pendingMode]);
    settled(!pendingMode);
  };
}

function dutyPanel(host: Element, ui: UI): Refresh {
  const { safety } = ui;
  const part = subPanel(host, 'Duty engineer');
  const pressed = keys(
    ENGINEERS.map(engineer => ({
      label: `${engineer}/E`,
      marks: { 'data-wcduty': String(engineer) },
      press: () => safety.setDuty(engineer),
      chosen: () => safety.watch.dutyEngineer === engineer,
    })),
  )(part, ui);
  const accept = { id: 'wc-accept', label: 'ACCEPT — answer cabin call', press: () => safety.accept() };
  keys([{ ...accept, skin: 'ok' }])(part, ui);
  part.append(note('ACCEPT = the duty engineer answers the cabin call and acknowledges the standing alarm.'));
  return pressed;
}

function escalationPanel(host: Element, { safety }: UI): Refresh {
  const part = subPanel(host, 'Escalation');
  const lamps = CALLS.map(({ id, text, kind, lit }) => {
    const row = el('div', { class: 'wc-lamp', 'data-esc': id }, el('i', { class: 'wc-dot' }), text);
    part.append(row);
    return { lit, write: stateClassWriter<'warn' | 'alarm'>(row), kind };
  });
  const status = el('p', { class: 'note', id: 'wc-esc-status' });
  part.append(status);
  const write = textWriter(status);
  return () => {
    for (const lamp of lamps) lamp.write(lamp.lit(safety.watch) ? lamp.kind : '');
    write(callStatus(safety.watch));
  };
}

function callStatus({ esc, dutyEngineer, escTimer }: WatchCall): string {
  if (esc === 'NO_REPLY') return 'EAS NO REPLY — re-alarming all engineers + public rooms';
  if (esc === 'IDLE') return 'No watch call active.';
  return `Duty ${dutyEngineer}/E called — ${Math.max(0, REPLY_WINDOW - Math.floor(escTimer))} s to EAS NO REPLY`;
}

function roomPanels(host: Element, { safety }: UI): Refresh {
  const frame = el('div', { id: 'wc-cabins' });
  host.append(el('h3', { class: 'sub' }, 'Cabin / public-room EAS panels'), frame);
  const rooms = ROOMS.map(([room, label]) => {
    const tag = el('small');
    const node = el('div', { class: 'wc-room', 'data-room': room }, el('i', { class: 'wc-dot' }), label, tag);
    frame.append(node);
    return {
      room,
      rings: classSwitch(node, 'rings'),
      write: textWriter(tag),
      look: stateClassWriter<'ok' | 'duty' | 'alarm'>(tag),
    };
  });
  return ({ faults }) => {
    const { lamps, mode, dutyEngineer } = safety.watch;
    for (const { room, rings, write, look } of rooms) {
      rings(lamps[room]);
      const onDuty = room === `${dutyEngineer}E`;
      const manned = room === 'ECR' && mode === 'ECR';
      write(manned ? 'MANNED' : !onDuty ? '' : faults.easPanelFault ? 'PANEL DEAD' : 'DUTY');
      look(manned ? 'ok' : !onDuty ? '' : faults.easPanelFault ? 'alarm' : 'duty');
    }
  };
}

function subPanel(host: Element, title: string): HTMLElement {
  const part = el('div', {}, el('h3', { class: 'sub' }, title));
  host.append(part);
  return part;
}
