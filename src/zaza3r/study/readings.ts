/**
 * Readings on the cards of a study. While the picture follows the ship they are the ship's own, and red exactly during an
 * alarm. While a sequence plays they are those of the picture, so that no card contradicts it.
 */

import { fmt } from '../../base/format';
import type { ReadingColour } from '../../core/alarms/channel-reading';
import { type ChannelReading, channelReading } from '../../core/alarms/channel-reading';
import type { SafetySystem } from '../../core/alarms/safety-system';
import type { Simulation } from '../../core/simulation';
import type { StudyPart, StudyReading, StudySpec } from './study-spec';

/** The value on a card, and its look; `true` is red. */
export type ReadingRow<S> = (state: S) => readonly [value: string, look?: ReadingColour | boolean];

/**
 * Creates readings for a study with this mirror: `const reads = readings(towerState, mirrorTower)`, then
 * `reading: reads(({ dp }) => [`${dp} mmWG`, dp >= 250], 'PDT-1')`. With an alarm channel, the ship's own value has the colour
 * that the channel gives it; the row decides only while a sequence plays.
 */
export function readings<S extends object>(state0: () => S, mirror: NonNullable<StudySpec<S>['mirror']>) {
  const own = state0();
  const ofShip = (ship: Simulation): S => {
    mirror(ship, own);
    return own;
  };
  return (row: ReadingRow<S>, channel?: string): NonNullable<StudyPart['reading']> => {
    const watch = channel === undefined ? undefined : watching(channel);
    return (ship, safety, shown): StudyReading => {
      const [value, look = ''] = row((shown as S | undefined) ?? ofShip(ship));
      const shipReading = shown ? undefined : watch?.(safety);
      return {
        value,
        look: shipReading?.colour(Number(shipReading.value())) ?? (look === true ? 'alarm' : look || ''),
      };
    };
  };
}

/** The value of an alarm channel on the ship, in the colour that it has on every other screen. */
export function readingOf(codes: string, dec?: number): NonNullable<StudyPart['reading']> {
  const [, machine] = codes.split(' #');
  const which = machine ? ` · No.${machine}` : ''; // one of several identical machines
  const watch = watching(codes);
  return (_, safety) => {
    const channel = watch(safety);
    const value = Number(channel.value());
    return { value: `${fmt(value, dec ?? channel.decimals)} ${channel.unit}${which}`, look: channel.colour(value) };
  };
}

/** Finds an alarm channel in the alarm system of whichever ship is shown. */
function watching(codes: string): (safety: SafetySystem) => ChannelReading {
  let known: { readonly by: SafetySystem; readonly channel: ChannelReading } | undefined;
  return safety => {
    if (known?.by !== safety) known = { by: safety, channel: channelReading(safety, codes) };
    return known.channel;
  };
}

/** Joins texts to one line and leaves out those that are false. */
export const joinToLine = (...parts: readonly (string | false)[]): string => parts.filter(Boolean).join(' · ');
