/** What an instrument of a room takes from the alarm channels that watch it: the red of its scale, and the words about its limits. */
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

/** Where the alarm of a channel begins, for a face that prints its own scale. */
export const limitOf = (code: string, kind: 'lo' | 'hi'): number => rowsOf(code)[0][kind] ?? Number.NaN;

/** A dial with all that it prints. What its row says itself stays. */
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
