/** Alarm limits for texts and instrument faces, so that no figure of an alarm channel is typed a second time. */
import type { Channel } from '../../plant/kit/tables';
import { ALL_CHANNELS } from '../systems';
import { decimalsOf } from './channel-reading';

/** The rows of these channels: "PT 8108, PT 8109", "TE 8117 #2". */
export const channelRows = (codes: string): Channel[] =>
  codes.split(', ').map(code => {
    const row = ALL_CHANNELS.find(channel => channel.code === code.replace(/ #\d+$/, ''));
    if (!row) throw new Error(`There is no alarm channel ${code}`);
    return row;
  });

/** The alarm limit of a channel, for instrument faces that print their own scale. */
export const limitOf = (code: string, kind: 'lo' | 'hi'): number => channelRows(code)[0][kind] ?? Number.NaN;

const LIMITS = ['lo', 'hi', 'sldLo', 'sld', 'shdLo', 'shd'] as const;

/**
 * Prints the limits of a reading's channels where the text names them: `AL {lo} · SLD {sldLo}` with "PT 8108" becomes
 * "AL 2.0 · SLD 1.8". If several channels have such a limit, the text can name them one after the other.
 */
export function printLimits(text: string, codes = ''): string {
  if (!text.includes('{')) return text;
  const rest = new Map<string, Channel[]>();
  return text.replace(/\{(\w+)\}/g, (name, kind: (typeof LIMITS)[number]) => {
    const rows = rest.get(kind) ?? channelRows(codes).filter(channel => channel[kind] !== undefined);
    rest.set(kind, rows.slice(1));
    if (!rows.length) throw new Error(`${codes} has no limit ${name}`);
    const [row] = rows;
    return row[kind]!.toFixed(decimalsOf(LIMITS.flatMap(limit => row[limit] ?? [])));
  });
}
