/** Gives instruments the limits of their alarm channels: the red ranges of the scale, and the text about them on the card. */
import { ALL_CHANNELS } from '../../core/systems';
import type { Channel } from '../../plant/kit/tables';
import type { Vec2 } from '../library/shapes';
import type { Dial } from './live-spec';

const rowsOf = (codes: string): Channel[] =>
  codes.split(', ').map(code => {
    const row = ALL_CHANNELS.find(channel => channel.code === code.replace(/ #\d+$/, ''));
    if (!row) throw new Error(`There is no alarm channel ${code}`);
    return row;
  });

/** The alarm limit of a channel, for instrument faces that print their own scale. */
export const limitOf = (code: string, kind: 'lo' | 'hi'): number => rowsOf(code)[0][kind] ?? Number.NaN;

/** A dial with the limits of its alarm channels. What the dial specifies itself is kept. */
export function withLimits(dial: Dial): Dial {
  const { channel, min = 0, max } = dial;
  if (!channel) return dial;
  const rows = rowsOf(channel);
  const low = Math.max(...rows.flatMap(({ lo }) => lo ?? []));
  const high = Math.min(...rows.flatMap(({ hi }) => hi ?? []));
  const hasLow = low > min && low < max;
  const hasHigh = high > min && high < max;
  const red: Vec2[] = [...(hasLow ? [[min, low] as const] : []), ...(hasHigh ? [[high, max] as const] : [])];
  const words = [hasLow && `AL ${low}`, hasHigh && `AH ${high}`].filter(Boolean).join(' · ');
  return { red, setpoint: words || undefined, ...dial };
}
