import { fmt } from '../../../base/format';
import type { ChannelInstance } from '../../../core/alarms/channel-instance';
import type { SafetySystem } from '../../../core/alarms/safety-system';
import { classSwitch, el, textWriter } from '../../kit/dom';

/** All monitored channels with their present values, each with a key that cuts it out by hand. */
export function channelList(host: Element, safety: SafetySystem): () => void {
  const body = el('tbody');
  host.append(el('table', { class: 'alist', id: 'al-channels' }, body));
  const rows = safety.channels
    .filter(({ def }) => !def.hidden)
    .map(channel => {
      const value = el('td', { class: 'value' });
      const key = el('button', { class: 'btn', 'aria-label': `CUT-OUT ${channel.id}` }, 'CUT-OUT');
      key.addEventListener('click', () => safety.toggleCutout(channel.id));
      const name = el('td', { class: 'text' }, channel.name);
      const row = el('tr', { 'data-ch': channel.id }, el('td', {}, channel.id), name, value, el('td', {}, key));
      body.append(row);
      return { channel, write: textWriter(value), cut: classSwitch(row, 'cut-out'), read: undefined as unknown };
    });
  return () => {
    for (const row of rows) {
      row.cut(safety.cutouts.has(row.channel.id));
      if (Object.is(row.read, row.channel.value)) continue;
      row.read = row.channel.value;
      row.write(reading(row.channel));
    }
  };
}

function reading({ value, def }: ChannelInstance): string {
  if (typeof value === 'boolean') return value ? 'ACTIVE' : 'ok';
  return fmt(value) + (def.unit ? ` ${def.unit}` : '');
}
