/**
 * Pairs: the motors that stand in for each other, the service that they maintain, and the pressure switch that monitors it.
 * A pair has two machines; only that of the low-temperature pumps has three. Set points and times are those of the switches on
 * board.
 */
import type { Simulation } from '../../core/simulation';
import { canRefillTubes } from '../boiler/boiler-dry-section';
import { shaftTurns } from '../kit/engine';
import { STARTER_INDEX } from './gsp-roster';
import { GSP_DATA } from './gsp-tables';

/** The service that a pair maintains. */
export interface Service {
  readonly name: string;
  /** The switch that monitors it. */
  readonly tag: string;
  readonly unit: string;
  readonly dec: number;
  readonly read?: (sim: Simulation) => number;
  /** Set point. Without one, the stand-by is only called when all contactors of the pair are open. */
  readonly lo?: number;
  /** s for which the call must last. */
  readonly sec: number;
  /** True while the ship needs the service. */
  readonly demand: (sim: Simulation) => boolean;
}

/** A pair: its key, and the starters of its machines. */
export interface PairDef {
  readonly key: string;
  readonly a: string;
  readonly b: string;
  /** A third machine, which never has the duty. */
  readonly c?: string;
  /** Missing if the machines are only started by hand. Their doors then have no selector. */
  readonly svc?: Service;
}

/** True from stand-by until finished with engine: a stopped engine that may be started again still needs oil and water. */
const engineInUse = (sim: Simulation): boolean => sim.state !== 'FWE';

const GEFO_SVC: Service = {
  name: 'G/E supply header',
  tag: 'OE208 low-press switch',
  unit: 'bar',
  dec: 1,
  read: sim => sim.fo.gePress,
  lo: GSP_DATA.geStandbyBar,
  sec: GSP_DATA.geStandbySec,
  demand: () => true,
};

export const PAIR_DEFS: readonly PairDef[] = [
  {
    key: 'melo',
    a: 'no1melo',
    b: 'no2melo',
    svc: {
      name: 'M/E L.O. header',
      tag: 'main L.O. pump discharge PS',
      unit: 'bar',
      dec: 2,
      read: sim => sim.lo.pressure,
      lo: 2.2,
      sec: 3.5,
      demand: engineInUse,
    },
  },
  {
    key: 'jcw',
    a: 'no1jcw',
    b: 'no2jcw',
    svc: {
      name: 'jacket C.F.W header',
      tag: 'J.C.F.W pump discharge PS',
      unit: 'bar',
      dec: 2,
      read: sim => sim.jcw.pressure,
      lo: 2.8,
      sec: 4,
      demand: engineInUse,
    },
  },
  {
    key: 'ltcfw',
    a: 'no1lt',
    b: 'no2lt',
    c: 'no3lt',
    svc: {
      name: 'L.T central F.W supply',
      tag: 'L.T pump discharge PS',
      unit: 'bar',
      dec: 2,
      read: sim => sim.cool.ltSupplyPress,
      lo: 1.5,
      sec: GSP_DATA.stbyConfirmSec,
      demand: sim => engineInUse(sim) && sim.lvPowerAvailable(),
    },
  },
  {
    key: 'bfeed',
    a: 'no1bfeed',
    b: 'no2bfeed',
    svc: {
      name: 'boiler drum level',
      tag: 'feed-pump PS / drum low-level switch',
      unit: 'mm',
      dec: 0,
      read: sim => sim.boiler.level,
      lo: -60,
      sec: 4,
      demand: ({ boiler }) => boiler.feedAuto && boiler.level > -240, // cold water must not enter an empty, hot drum
    },
  },
  {
    key: 'bcirc',
    a: 'no1bcirc',
    b: 'no2bcirc',
    svc: {
      name: 'boiler-water forced circulation',
      tag: 'circ-pump discharge PS',
      unit: '',
      dec: 0,
      sec: 5,
      demand: ({ boiler, faults }) => boiler.circAuto && !faults.sgCircPumpFail && canRefillTubes(boiler), // no water onto hot, dry tubes
    },
  },
  {
    key: 'fosup',
    a: 'no1fosup',
    b: 'no2fosup',
    svc: {
      name: 'M/E F.O supply header',
      tag: 'supply-discharge low-press switch',
      unit: 'bar',
      dec: 2,
      read: sim => sim.fo.supPress,
      lo: 2.5,
      sec: 2,
      demand: engineInUse,
    },
  },
  {
    key: 'focirc',
    a: 'no1focirc',
    b: 'no2focirc',
    svc: {
      name: 'M/E booster rail',
      tag: 'PS E03.06 (circ-pump discharge)',
      unit: 'bar',
      dec: 2,
      read: sim => sim.fo.pressure,
      lo: 4.5,
      sec: 2,
      demand: engineInUse,
    },
  },
  { key: 'gefosup', a: 'no1gefosup', b: 'no2gefosup', svc: GEFO_SVC },
  { key: 'gefocirc', a: 'no1gefocirc', b: 'no2gefocirc', svc: GEFO_SVC },
  {
    key: 'stlo',
    a: 'no1stlo',
    b: 'no2stlo',
    svc: {
      name: 'S/T L.O head tank',
      tag: 'DPCL L01.06 group ΔP switch',
      unit: 'L',
      dec: 0,
      read: sim => sim.stern.headTank,
      lo: 55,
      sec: GSP_DATA.stbyConfirmSec,
      demand: sim => sim.stern.headTank < 120,
    },
  },
  {
    key: 'fwdseal',
    a: 'no1fwd',
    b: 'no2fwd',
    svc: {
      name: 'fwd-seal L.O delivery',
      tag: 'DPCL L06.06 group ΔP switch',
      unit: 'bar',
      dec: 2,
      read: sim => sim.stern.fwdSealPress,
      lo: 1.2,
      sec: GSP_DATA.stbyConfirmSec,
      demand: shaftTurns,
    },
  },
  { key: 'bfgs', a: 'no1bfgs', b: 'no2bfgs' },
  { key: 'ballast', a: 'no1ball', b: 'no2ball' },
];

export const pairIds = ({ a, b, c }: PairDef): string[] => (c ? [a, b, c] : [a, b]);

/** Indices of each pair's machines in `gsp.starters`, in the order a, b, c. */
export const PAIR_STARTERS: readonly (readonly number[])[] = PAIR_DEFS.map(pair =>
  pairIds(pair).map(id => STARTER_INDEX[id]),
);

export const pairOf = (id: string): PairDef | undefined => PAIR_DEFS.find(pair => pairIds(pair).includes(id));

export const pairByKey = (key: string): PairDef | undefined => PAIR_DEFS.find(pair => pair.key === key);

/** A record with one entry for every pair. */
export const onePerPair = <T>(value: T): Record<string, T> =>
  Object.fromEntries(PAIR_DEFS.map(({ key }) => [key, value]));
