import { fmt, signed } from '../../base/format';
import type { AlarmEntry, AlarmKind } from './alarm-entry';
import type { ChannelInstance } from './channel-instance';

/** 99.96 reads "100.0", 101.26 reads "101". */
const alarmFigure = (v: number): string => fmt(v, Math.abs(v) >= 100 ? 0 : 1);

export function valueText(value: unknown): string {
  if (typeof value === 'boolean') return value ? 'ON' : 'OFF';
  if (typeof value === 'number') return alarmFigure(value);
  return value === null || value === undefined ? '' : String(value);
}

const reading = ({ value, def }: ChannelInstance): string => `${alarmFigure(value as number)} ${def.unit ?? ''}`;

export const highText = (ch: ChannelInstance): string => `${ch.name} HIGH  ${reading(ch)} (limit ${ch.def.hi})`;
export const lowText = (ch: ChannelInstance): string => `${ch.name} LOW  ${reading(ch)} (limit ${ch.def.lo})`;
export const deviationText = (ch: ChannelInstance): string => `${ch.name} ${signed(ch.value as number, 0)} °C`;

/** Causes given with a request for a slow-down or shut-down. */
export const contactCause = (ch: ChannelInstance): string => ch.name;
export const deviationCause = (ch: ChannelInstance): string => `${ch.name} ${(ch.value as number).toFixed(0)} °C`;
export const aboveSld = (ch: ChannelInstance): string => `${ch.name} ${reading(ch)} > ${ch.def.sld}`;
export const belowSld = (ch: ChannelInstance): string => `${ch.name} ${reading(ch)} < ${ch.def.sldLo}`;
export const aboveShd = (ch: ChannelInstance): string => `${ch.name} ${reading(ch)} > ${ch.def.shd}`;
export const belowShd = (ch: ChannelInstance): string => `${ch.name} ${reading(ch)} < ${ch.def.shdLo}`;

/** Status code and exceeded limit, as the ship's alarm printer writes them. */
export function statusAndLimit(
  { def }: ChannelInstance,
  kind: AlarmKind,
): readonly [AlarmEntry['status'], number | string] {
  if (def.boolAlarm) return ['AL', ''];
  switch (kind) {
    case 'AH':
      return ['HIGH', def.hi ?? def.devHi ?? ''];
    case 'AL':
      return ['LOW', def.lo ?? ''];
    case 'SLD': {
      const high = def.sld ?? def.devSld;
      return high === undefined ? ['LOLO', def.sldLo ?? ''] : ['HIHI', high];
    }
    case 'SHD':
      return def.shd === undefined ? ['LOLO', def.shdLo ?? ''] : ['HIHI', def.shd];
  }
}
