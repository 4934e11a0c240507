/** Live values on the cards of the 440 V switchboard. */
import { fmt } from '../../base/format';
import type { FeederGroup, IncomerGroup, TieGroup } from '../../panels/gsp-face';
import { acbState, feederLive } from '../../panels/gsp-face-state';
import { type GspUnit, gspUnitState } from '../../panels/gsp-panel';
import type { Line } from '../../panels/toned-line';
import type { CardRow, ShipFunction } from '../../zaza3r/live/live-spec';

/** A. At full load a motor draws the current its relay is set to, and after a start it stays slightly above that. */
const TOLERANCE = 0.05;

export const motorRows = (unit: GspUnit): CardRow[] => [
  {
    label: 'Motor current',
    get: ({ gsp }) => gspUnitState(gsp, unit).amps,
    digits: 1,
    unit: 'A',
    alarm: ({ gsp }) => gspUnitState(gsp, unit).amps > unit.ocrSet + TOLERANCE,
  },
  { label: 'OCR set', get: () => unit.ocrSet, digits: 1, unit: 'A' },
];

export const stateLine =
  (unit: GspUnit): ShipFunction<readonly Line[]> =>
  ({ gsp }) => {
    const { live, tripped, starting, running, amps, note, duty, sel } = gspUnitState(gsp, unit);
    const word = !live
      ? 'NO 440 V ON THIS SECTION'
      : tripped
        ? `TRIPPED — ${note || 'OCR'}`
        : starting
          ? 'STARTING'
          : running
            ? 'RUNNING'
            : 'STOPPED';
    const current = live && amps > 0.05 ? `${fmt(amps, amps >= 100 ? 0 : 1)} A` : '';
    const tone = tripped ? 'alarm' : running && live ? 'good' : undefined;
    const rest = [current, tripped ? '' : note, duty, sel && `SELECTOR ${sel}`].filter(Boolean);
    return [[{ text: word, tone, strong: true }, rest.map(text => ` · ${text}`).join('')]];
  };

export const feederRows = (feeder: string): CardRow[] => [
  { label: 'Feeder', get: ({ hv }) => (hv.feederLive(feeder) ? 440 : 0), digits: 0, unit: 'V' },
];
export const sectionRows = (group: FeederGroup): CardRow[] => [
  {
    label: `LV bus ${group.v220 ? 'A/B' : group.bus}`,
    get: ship => (feederLive(ship, group) ? 450 : 0),
    digits: 0,
    unit: 'V',
  },
];
export const acbRows = (group: IncomerGroup | TieGroup, index: number): CardRow[] => [
  {
    label: 'Bus volts',
    get: ship => acbState(ship, group, index).volts,
    digits: 0,
    unit: 'V',
    alarm: ship => acbState(ship, group, index).volts === 0,
  },
  {
    label: 'Breaker',
    get: ship => acbState(ship, group, index).word,
    alarm: ship => acbState(ship, group, index).tripped,
  },
];
