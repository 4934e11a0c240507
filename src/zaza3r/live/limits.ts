/** Gives dials the limits of their alarm channels: the red ranges of the scale, and the text about them on the card. */
import { channelRows, printLimits } from '../../core/alarms/limits';
import type { Vec2 } from '../library/shapes';
import type { Dial } from './live-spec';

/** A dial with the limits of its alarm channels. What the dial specifies itself is kept. */
export function withLimits(dial: Dial): Dial {
  const { channel, min = 0, max, setpoint } = dial;
  if (!channel) return dial;
  const rows = channelRows(channel);
  const low = Math.max(...rows.flatMap(({ lo }) => lo ?? []));
  const high = Math.min(...rows.flatMap(({ hi }) => hi ?? []));
  const hasLow = low > min && low < max;
  const hasHigh = high > min && high < max;
  const red: Vec2[] = [...(hasLow ? [[min, low] as const] : []), ...(hasHigh ? [[high, max] as const] : [])];
  const words = [hasLow && `AL ${low}`, hasHigh && `AH ${high}`].filter(Boolean).join(' · ');
  return { red, ...dial, setpoint: setpoint === undefined ? words || undefined : printLimits(setpoint, channel) };
}
