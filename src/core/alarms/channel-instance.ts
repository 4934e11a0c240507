import { ENGINE } from '../../plant/kit/engine';
import type { Channel, PerMachine } from '../../plant/kit/tables';
import { DG_DATA } from '../../plant/power/power-tables';
import type { Simulation } from '../simulation';
import type { AlarmEntry, AlarmKind } from './alarm-entry';
import { CUT_OUT } from './channel-arming';

/** A row that stands for several machines becomes one instance a machine. */
const MACHINES: readonly (readonly [flag: PerMachine, count: number, called: string])[] = [
  ['perDG', DG_DATA.count, 'DG'],
  ['perCyl', ENGINE.cylinders, 'cyl. '],
  ['perTC', ENGINE.turbochargers, 'T/C '],
  ['perCCW', 3, 'S.W. pump '],
  ['perMGO', 2, 'compressor '],
  ['perUNIT', 3, 'No.'],
  ['perACCOM', 2, 'compressor '],
  ['perPROV', 2, 'compressor '],
];

/** A returning value must pass its limit by this share of it, so that an alarm does not chatter. */
const HYSTERESIS = 0.015;

/** A limit that a row lacks: nothing lies above or below it. */
export const NO_LIMIT = Number.NaN;

const highest = (...limits: number[]): number => Math.max(...limits.filter(limit => !Number.isNaN(limit)));
const lowest = (...limits: number[]): number => Math.min(...limits.filter(limit => !Number.isNaN(limit)));

/**
 * One monitored point of one machine: its row, and what the scan remembers of it. What the scan needs in every step stands
 * first and close together; of its row only a channel that is not quiet reads more.
 */
export class ChannelInstance {
  readonly getter: Channel['getter'];
  readonly idx: number | undefined; // from 0; none for a row without a machine
  readonly armed: Channel['armed'];
  readonly trip: Channel['trip'];
  readonly cutout: ((sim: Simulation) => boolean) | undefined;
  readonly contact: boolean;
  scanned = true;
  awake = false; // a delay may run or an entry stand
  state: 'NORMAL' | 'HIGH' | 'LOW' | 'ALARM' | 'CUT OUT' | 'DISARMED' | 'NOT SCANNED' = 'NORMAL';
  value: unknown = 0; // as last read
  readonly quietFrom: number; // strictly between these two nothing can run or stand
  readonly quietTo: number;

  readonly def: Channel;
  readonly id: string;
  readonly name: string;
  readonly hiNormal: number; // below this a high alarm returns to normal
  readonly loNormal: number; // above this a low one does
  timer = 0; // s that a contact or a deviation has stood
  hiTimer = 0; // s, each direction on its own
  loTimer = 0;
  sldTimer = 0;
  shdTimer = 0;
  /** The entries that stand for this channel on the alarm list, kept here so that no step searches for them. */
  readonly standing: Record<AlarmKind, AlarmEntry | null> = { AH: null, AL: null, SLD: null, SHD: null };

  constructor(def: Channel, idx?: number, called = '') {
    const {
      hi = NO_LIMIT,
      lo = NO_LIMIT,
      sld = NO_LIMIT,
      sldLo = NO_LIMIT,
      shd = NO_LIMIT,
      shdLo = NO_LIMIT,
      devHi,
      devSld = NO_LIMIT,
    } = def;
    this.getter = def.getter;
    this.idx = idx;
    this.armed = def.armed;
    this.trip = def.trip;
    this.cutout = def.cutout && CUT_OUT[def.cutout];
    this.contact = Boolean(def.boolAlarm);
    this.hiNormal = hi - HYSTERESIS * Math.abs(hi);
    this.loNormal = lo + HYSTERESIS * Math.abs(lo);
    this.quietTo = devHi ? lowest(devHi, devSld) : lowest(this.hiNormal, sld, shd);
    this.quietFrom = devHi ? -this.quietTo : highest(this.loNormal, sldLo, shdLo);
    this.def = def;
    this.id = idx === undefined ? def.code : `${def.code} #${idx + 1}`;
    this.name = idx === undefined ? def.name : `${def.name} — ${called}${idx + 1}`;
  }

  restartTimers(): void {
    this.timer = this.hiTimer = this.loTimer = this.sldTimer = this.shdTimer = 0;
  }
}

/** Contacts are a class of their own: beside them the readings of all other channels stay plain numbers in memory. */
export class Contact extends ChannelInstance {}

/** All instances of a table, in its order. */
export function expand(rows: readonly Channel[]): ChannelInstance[] {
  return rows.flatMap(row => {
    const Kind = row.boolAlarm ? Contact : ChannelInstance;
    const [, count, called] = MACHINES.find(([flag]) => row[flag]) ?? [];
    return count ? Array.from({ length: count }, (_, idx) => new Kind(row, idx, called)) : [new Kind(row)];
  });
}
