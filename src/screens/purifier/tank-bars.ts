import { type ChannelReading, channelReading, type ReadingColour } from '../../core/alarms/channel-reading';
import type { SafetySystem } from '../../core/alarms/safety-system';
import type { Simulation } from '../../core/simulation';
import { SERVICE_TANK_ALARMS } from '../../panels/fo-panel';
import { attributeWriter, classSwitch, el, stateClassWriter, textWriter } from '../kit/dom';
import type { Medium } from '../kit/draw';
import type { ScreenPart } from '../kit/panel';
import { selectedPurifier } from './selected-purifier';

/**
 * A bar for a tank that the selected purifier draws from or fills. Each unit shows the bars that it needs and hides the others.
 */
type Bar = readonly [name: string, percent: number, medium: Medium, tank?: WatchedTank];
const CHANNELS = {
  settling: 'LS-SETT, LS-SETT-H',
  hfoService: SERVICE_TANK_ALARMS.hfoService.channel,
  lowSettling: 'LS-LSSETT',
  lshfoService: SERVICE_TANK_ALARMS.lshfoService.channel,
  sludge: 'LS-SLDG',
} as const;
type WatchedTank = keyof typeof CHANNELS;
/** The service tank of a grade, if its alarms watch it now. */
export function watchedServiceTank(
  sim: Simulation,
  grade: 'HFO' | 'LSHFO',
): keyof typeof SERVICE_TANK_ALARMS | undefined {
  const tank = grade === 'HFO' ? 'hfoService' : 'lshfoService';
  return SERVICE_TANK_ALARMS[tank].hit(sim) ? tank : undefined;
}
const SLOTS = ['b0', 'b1', 'b2', 'b3', 'b4'] as const;

/** Alarms of each tank, for its bar and for its figure in the drawing. */
export const tankAlarms = (safety: SafetySystem) =>
  Object.fromEntries(
    Object.entries(CHANNELS).map(([tank, codes]) => [tank, channelReading(safety, codes)]),
  ) as Readonly<Record<WatchedTank, ChannelReading>>;

function bars(sim: Simulation): readonly Bar[] {
  const { plant } = sim;
  const { tanks, foPur, loCleanliness, settCleanliness } = plant;
  const sludge: Bar = ['SLUDGE TK', tanks.sludge, 'sludge', 'sludge'];
  if (selectedPurifier.unit === 'lo') {
    return [['SUMP CLEANLINESS', loCleanliness, 'lo'], ['SETTLING CLEANLINESS', settCleanliness, 'lo-gold'], sludge];
  }
  const [service, lowService] = [watchedServiceTank(sim, 'HFO'), watchedServiceTank(sim, 'LSHFO')];
  if (foPur.suction === 'LSHFO') {
    return [
      ['LSHFO SETT(P)', tanks.lshfoSettling, 'fo', 'lowSettling'],
      ['LSHFO SERV(P)', tanks.lshfoService, 'fo', lowService],
      ['HFO SERV(P)', tanks.hfoService, 'air', service],
      sludge,
    ];
  }
  return [
    ['HFO SETT(P)', tanks.hfoSettling, 'fo', 'settling'],
    ['HFO SERV(P)', tanks.hfoService, 'fo', service],
    ['LSHFO SERV(P)', tanks.lshfoService, 'air', lowService],
    sludge,
  ];
}

export const tankBars: ScreenPart = (host, { safety }) => {
  const alarms = tankAlarms(safety);
  const frame = el('div', { id: 'tank-bars', class: 'tanks' });
  host.append(frame);
  const across = attributeWriter(frame, 'style');
  const slots = SLOTS.map(id => {
    const fill = el('i', { 'data-barfill': '' });
    const name = el('span', { 'data-barname': '' });
    const value = el('b', { 'data-barval': '' }, '—');
    const bar = el('div', { 'data-bar': id }, name, fill, value);
    frame.append(bar);
    return {
      hide: classSwitch(bar, 'hidden'),
      look: stateClassWriter<ReadingColour>(bar),
      paint: attributeWriter(fill, 'class'),
      rise: attributeWriter(fill, 'style'),
      call: textWriter(name),
      read: textWriter(value),
    };
  });
  return sim => {
    const now = bars(sim);
    across(`--across:${now.length}`);
    slots.forEach(({ hide, look, paint, rise, call, read }, i) => {
      hide(!now[i]);
      if (!now[i]) return;
      const [name, percent, medium, tank] = now[i];
      call(name);
      paint(medium);
      rise(`--v:${Math.round(Math.min(100, Math.max(0, percent)))}%`);
      read(`${percent.toFixed(0)} %`);
      look(tank ? alarms[tank].colour(percent) : '');
    });
  };
};
