import { fmt } from '../../base/format';
import type { ReadingColour } from '../../core/alarms/channel-reading';
import type { Simulation } from '../../core/simulation';
import { costs } from '../../panels/air-costs';
import * as panel from '../../panels/air-panel';
import { type AirCompressorId, airCompressor, airTimerText, airUnitState, orders } from '../../panels/air-panel';
import { alarm, dim, type Line, lamp } from '../../panels/toned-line';
import { type AirCompressor, type CompressorSelector, isRunning } from '../../plant/air/air-compressor';
import { watchChannels } from '../kit/alarm-channel';
import { classSwitch, el, stateClassWriter, textWriter } from '../kit/dom';
import { ordersOf } from '../kit/order';
import { beside, type Key, keys, type ScreenPart, statusLines, together } from '../kit/panel';

const order = ordersOf({ ...panel, costs });

/** A compressor's panel: its state and sequence, its readings, selector and keys. */
export interface CompressorCard {
  readonly key: AirCompressorId;
  readonly name: string;
  /** Text of the pill beside the name. */
  readonly tag: (sim: Simulation) => string;
  /** Text after the state. */
  readonly extra?: (sim: Simulation) => string;
  /** Index among the main compressors. Only these can take the duty. */
  readonly main?: number;
  /**
   * True for a machine with its own reservoir. It has fewer readings, and its key works in every position of the
   * selector.
   */
  readonly auxiliary?: true;
}

/* ---- readings ---- */

interface Reading {
  readonly label: string;
  readonly text: (unit: AirCompressor) => string;
  /** Its alarm channel. `warn` tells when the reading turns amber. */
  readonly channel?: string;
  readonly warn?: (unit: AirCompressor) => boolean;
}

const BAND: Reading = { label: 'Cut-in / out', text: u => `${fmt(u.cutIn)} / ${fmt(u.cutOut)}` };
const FINAL: Reading = { label: 'P2 final', text: u => `${fmt(u.p2)} bar` };
const HOURS: Reading = { label: 'Run hours', text: u => fmt(u.runHours) };
const heat = (u: AirCompressor): string => `${fmt(u.airTemp, 0)} °C`;
const isHot = (u: AirCompressor): boolean => u.airTemp >= 60;

const OIL = { low: 9, working: 10 }; // L; a level that has caused a trip stays amber afterwards
const isThin = (u: AirCompressor): boolean => u.oil <= OIL.low || (isRunning(u) && u.oil < OIL.working);

/** The topping-up compressor has no alarm for its oil. */
function readings({ auxiliary, main }: CompressorCard): readonly Reading[] {
  if (auxiliary) return [BAND, FINAL, { label: 'Delivery air', text: heat, warn: isHot }, HOURS];
  const [oil, air] = main === undefined ? [undefined, 'TE 8516'] : [`LS 8512 #${main + 1}`, `TE 8511 #${main + 1}`];
  return [
    BAND,
    { label: 'P1 interstage', text: u => `${fmt(u.p1)} bar` },
    FINAL,
    { label: 'Crankcase oil LS 8512', text: u => `${fmt(u.oil)} L`, channel: oil, warn: isThin },
    { label: `Delivery air ${air.replace(/ #.*/, '')}`, text: heat, channel: air, warn: isHot },
    HOURS,
  ];
}

const readingTable =
  (card: CompressorCard): ScreenPart =>
  (host, { safety }) => {
    const list = el('dl');
    host.append(list);
    const rows = readings(card).map(({ label, text, channel, warn }) => {
      const figure = el('dd');
      list.append(el('dt', {}, label), figure);
      const watch = channel ? watchChannels(figure, safety, channel) : undefined;
      const paint = stateClassWriter<ReadingColour>(figure);
      const write = textWriter(figure);
      return (unit: AirCompressor): void => {
        write(text(unit));
        paint(watch?.colour(Number(watch.value())) || (warn?.(unit) ? 'warn' : ''));
      };
    });
    return ({ air }) => {
      const unit = airCompressor(air, card.key);
      for (const refresh of rows) refresh(unit);
    };
  };

/* ---- state and sequence ---- */

const stateLine = ({ key, extra }: CompressorCard, sim: Simulation): Line => {
  const [text, tone] = airUnitState(sim, key);
  return [{ text, tone, strong: true }, dim(extra ? ` · ${extra(sim)}` : '')];
};

function sequenceLines({ key, auxiliary }: CompressorCard, { air }: Simulation): Line[] {
  const unit = airCompressor(air, key);
  const tripped = unit.state === 'TRIPPED';
  return [
    [tripped && unit.tripReason ? alarm(`⚠ ${unit.tripReason}`) : airTimerText(unit) || '\u00a0'],
    [
      lamp(unit.draining, 'note'),
      'DRAIN',
      lamp(tripped, 'alarm'),
      'TRIP',
      ...(auxiliary ? [] : [lamp(unit.waterValve, 'note'), 'Y5']),
    ],
  ];
}

/* ---- keys ---- */

const MODES: readonly CompressorSelector[] = ['AUTO', 'MANUAL', 'OFF'];

const selector = ({ key }: CompressorCard): readonly Key[] =>
  MODES.map(mode => ({
    label: mode,
    marks: { 'data-air-sel': `${key}:${mode}` },
    chosen: ({ air }) => airCompressor(air, key).sel === mode,
    ...order('select', key, mode),
  }));

function commands({ key, auxiliary, main }: CompressorCard): readonly Key[] {
  const list: Key[] = [
    {
      label: ({ air }) => {
        const unit = airCompressor(air, key);
        return unit.state === 'TRIPPED' ? 'RESET' : isRunning(unit) ? 'STOP' : 'START';
      },
      marks: { 'data-air-start': key },
      enabled: ({ air }) => {
        const { state, sel } = airCompressor(air, key);
        return auxiliary || state === 'TRIPPED' || sel === 'MANUAL';
      },
      ...order('press', key),
    },
  ];
  if (main !== undefined) {
    list.push({
      label: 'DUTY',
      marks: { 'data-air-lead': String(main) },
      enabled: ({ air }) => air.leadIdx !== main,
      press: sim => orders.lead(sim, main),
    });
  }
  if (!auxiliary) {
    list.push({
      label: ({ air }) => (airCompressor(air, key).discV ? 'DISCH OPEN' : 'DISCH SHUT'),
      marks: { 'data-air-disc': key },
      alarm: ({ air }) => !airCompressor(air, key).discV,
      ...order('discharge', key),
    });
  }
  return list;
}

const HINTS: Record<CompressorSelector, string> = {
  AUTO: 'AUTO — pressure switch controls',
  MANUAL: '',
  OFF: 'OFF — selector isolated',
};

/** Tells why the START key is disabled. */
function hint({ key, auxiliary }: CompressorCard, { air }: Simulation): string {
  const { state, sel } = airCompressor(air, key);
  return auxiliary || state === 'TRIPPED' ? '' : HINTS[sel];
}

/** Cards side by side. Machines are looked up at every use, since a scenario replaces their records. */
export const compressorCards =
  (id: string, cards: readonly CompressorCard[]): ScreenPart =>
  (host, ui) => {
    const frame = el('div', { id, class: 'air-cards' });
    host.append(frame);
    return together(cards.map(compressorCard))(frame, ui);
  };

const compressorCard =
  (card: CompressorCard): ScreenPart =>
  (host, ui) => {
    const pill = el('span', { class: 'pill' });
    const frame = el('div', { class: 'air-card' }, el('h3', {}, el('b', {}, card.name), pill));
    host.append(frame);
    const refresh = together([
      statusLines(`air-state-${card.key}`, sim => [stateLine(card, sim)]),
      readingTable(card),
      statusLines(`air-seq-${card.key}`, sim => sequenceLines(card, sim)),
      beside(el('span', { class: 'sel' }, 'SEL'), keys(selector(card))),
      keys(commands(card)),
      statusLines(`air-hint-${card.key}`, sim => [[dim(hint(card, sim))]]),
    ])(frame, ui);
    const write = textWriter(pill);
    const tripped = classSwitch(frame, 'tripped');
    return sim => {
      write(card.tag(sim));
      tripped(airCompressor(sim.air, card.key).state === 'TRIPPED');
      refresh(sim);
    };
  };
