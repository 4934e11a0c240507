import type { Simulation } from '../../core/simulation';
import { type AirMachine, airMachine, airTimerText, airUnitState, orders } from '../../panels/air-panel';
import { alarm, dim, type Line, lamp } from '../../panels/toned-line';
import { type AirUnit, type CompressorSelector, runs } from '../../plant/air/air-unit';
import { classOf, el, fmt, oneClassOf, textOf } from '../kit/dom';
import { beside, type Key, keys, type Live, report, together } from '../kit/panel';

/** A compressor's own panel: what it does and waits for, its readings, its selector and its keys. */
export interface CompressorCard {
  readonly key: AirMachine;
  readonly name: string;
  /** Stands in the pill beside the name. */
  readonly tag: (sim: Simulation) => string;
  /** Told behind the state. */
  readonly extra?: (sim: Simulation) => string;
  /** Channel of the delivery-air sensor. */
  readonly sensor?: string;
  /** Place among the main machines: only they take the duty. */
  readonly main?: number;
  /** A machine with a reservoir of its own has fewer readings, and its key works whatever the selector says. */
  readonly auxiliary?: true;
}

/* ---- readings ---- */

type Reading = readonly [
  label: string,
  text: (unit: AirUnit) => string,
  look?: (unit: AirUnit) => '' | 'warn' | 'alarm',
];

const oilLevel = (unit: AirUnit): '' | 'warn' | 'alarm' =>
  unit.oil <= 9 ? 'alarm' : runs(unit) && unit.oil < 10 ? 'warn' : ''; // 10 L is the normal level
const airHeat = ({ airTemp }: AirUnit): '' | 'warn' | 'alarm' =>
  airTemp >= 80 ? 'alarm' : airTemp >= 60 ? 'warn' : '';

const BAND: Reading = ['Cut-in / out', u => `${fmt(u.cutIn)} / ${fmt(u.cutOut)}`];
const FINAL: Reading = ['P2 final', u => `${fmt(u.p2)} bar`];
const HOURS: Reading = ['Run hours', u => fmt(u.runHours)];
const delivery = (tag: string): Reading => [`Delivery air${tag}`, u => `${fmt(u.airTemp, 0)} °C`, airHeat];

const readings = ({ auxiliary, sensor = 'TE 8511' }: CompressorCard): readonly Reading[] =>
  auxiliary
    ? [BAND, FINAL, delivery(''), HOURS]
    : [
        BAND,
        ['P1 interstage', u => `${fmt(u.p1)} bar`],
        FINAL,
        ['Crankcase oil LS 8512', u => `${fmt(u.oil)} L`, oilLevel],
        delivery(` ${sensor}`),
        HOURS,
      ];

const readingTable =
  (card: CompressorCard): Live =>
  host => {
    const list = el('dl');
    host.append(list);
    const rows = readings(card).map(([label, text, look]) => {
      const figure = el('dd');
      list.append(el('dt', {}, label), figure);
      return { text, look, write: textOf(figure), paint: oneClassOf<'warn' | 'alarm'>(figure) };
    });
    return ({ air }) => {
      const unit = airMachine(air, card.key);
      for (const { text, look, write, paint } of rows) {
        write(text(unit));
        if (look) paint(look(unit));
      }
    };
  };

/* ---- what it says ---- */

const stateLine = ({ key, extra }: CompressorCard, sim: Simulation): Line => {
  const [text, tone] = airUnitState(airMachine(sim.air, key));
  return [{ text, tone, strong: true }, dim(extra ? ` · ${extra(sim)}` : '')];
};

function sequenceLines({ key, auxiliary }: CompressorCard, { air }: Simulation): Line[] {
  const unit = airMachine(air, key);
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
    chosen: ({ air }) => airMachine(air, key).sel === mode,
    press: sim => orders.select(sim, key, mode),
  }));

function commands({ key, auxiliary, main }: CompressorCard): readonly Key[] {
  const list: Key[] = [
    {
      label: ({ air }) => {
        const unit = airMachine(air, key);
        return unit.state === 'TRIPPED' ? 'RESET' : runs(unit) ? 'STOP' : 'START';
      },
      marks: { 'data-air-start': key },
      enabled: ({ air }) => {
        const { state, sel } = airMachine(air, key);
        return auxiliary || state === 'TRIPPED' || sel === 'MANUAL';
      },
      press: sim => orders.press(sim, key),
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
      label: ({ air }) => (airMachine(air, key).discV ? 'DISCH OPEN' : 'DISCH SHUT'),
      marks: { 'data-air-disc': key },
      alarm: ({ air }) => !airMachine(air, key).discV,
      press: sim => orders.discharge(sim, key),
    });
  }
  return list;
}

const HINTS: Record<CompressorSelector, string> = {
  AUTO: 'AUTO — pressure switch controls',
  MANUAL: '',
  OFF: 'OFF — selector isolated',
};

/** Why the key is barred. */
function hint({ key, auxiliary }: CompressorCard, { air }: Simulation): string {
  const { state, sel } = airMachine(air, key);
  return auxiliary || state === 'TRIPPED' ? '' : HINTS[sel];
}

/** Cards side by side. Machines are looked up at every use, since a scenario replaces their records. */
export const compressorCards =
  (id: string, cards: readonly CompressorCard[]): Live =>
  (host, ui) => {
    const frame = el('div', { id, class: 'air-cards' });
    host.append(frame);
    return together(cards.map(compressorCard))(frame, ui);
  };

const compressorCard =
  (card: CompressorCard): Live =>
  (host, ui) => {
    const pill = el('span', { class: 'pill' });
    const frame = el('div', { class: 'air-card' }, el('h3', {}, el('b', {}, card.name), pill));
    host.append(frame);
    const refresh = together([
      report(`air-state-${card.key}`, sim => [stateLine(card, sim)]),
      readingTable(card),
      report(`air-seq-${card.key}`, sim => sequenceLines(card, sim)),
      beside(el('span', { class: 'sel' }, 'SEL'), keys(selector(card))),
      keys(commands(card)),
      report(`air-hint-${card.key}`, sim => [[dim(hint(card, sim))]]),
    ])(frame, ui);
    const write = textOf(pill);
    const tripped = classOf(frame, 'tripped');
    return sim => {
      write(card.tag(sim));
      tripped(airMachine(sim.air, card.key).state === 'TRIPPED');
      refresh(sim);
    };
  };
