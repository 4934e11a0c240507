import { ENGINE } from '../../plant/kit/engine';
import type { Channel, PerMachine } from '../../plant/kit/tables';
import type { AlarmEntry, AlarmKind } from './alarm-entry';

/** A row that stands for several machines becomes one instance a machine. */
const MACHINES: readonly (readonly [flag: PerMachine, count: number, called: string])[] = [
  ['perDG', 4, 'DG'],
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

/**
 * One monitored point of one machine: its row, and what the scan remembers of it. What the scan reads of the row is
 * copied, since the rows come in a hundred shapes and the instances in one, which is many times faster to read. A limit
 * that a row lacks is not a number, and nothing lies above or below that.
 */
export class ChannelInstance {
  readonly def: Channel;
  readonly idx: number | undefined; // from 0; none for a row without a machine
  readonly id: string;
  readonly name: string;
  state: 'NORMAL' | 'HIGH' | 'LOW' | 'ALARM' | 'CUT OUT' | 'DISARMED' | 'NOT SCANNED' = 'NORMAL';
  timer = 0; // s that a contact or a deviation has stood
  hiTimer = 0; // s, each direction on its own
  loTimer = 0;
  sldTimer = 0;
  shdTimer = 0;
  value: unknown = 0; // as last read
  scanned = true;
  /** The entries that stand for this channel on the alarm list, kept here so that no step searches for them. */
  readonly standing: Record<AlarmKind, AlarmEntry | null> = { AH: null, AL: null, SLD: null, SHD: null };

  readonly getter: Channel['getter'];
  readonly armed: Channel['armed'];
  readonly cutout: Channel['cutout'];
  readonly kind: 'contact' | 'deviation' | 'measured';
  readonly hi: number;
  readonly lo: number;
  readonly hiNormal: number; // below this a high alarm returns to normal
  readonly loNormal: number; // above this a low one does
  readonly sld: number; // of a deviation channel: of its magnitude
  readonly sldLo: number;
  readonly shd: number;
  readonly shdLo: number;

  constructor(def: Channel, idx?: number, called = '') {
    this.def = def;
    this.idx = idx;
    this.id = idx === undefined ? def.code : `${def.code} #${idx + 1}`;
    this.name = idx === undefined ? def.name : `${def.name} — ${called}${idx + 1}`;
    this.getter = def.getter;
    this.armed = def.armed;
    this.cutout = def.cutout;
    this.kind = def.boolAlarm ? 'contact' : def.devHi ? 'deviation' : 'measured';
    this.hi = (this.kind === 'deviation' ? def.devHi : def.hi) ?? Number.NaN;
    this.lo = def.lo ?? Number.NaN;
    this.hiNormal = this.kind === 'deviation' ? this.hi : this.hi - HYSTERESIS * Math.abs(this.hi);
    this.loNormal = this.lo + HYSTERESIS * Math.abs(this.lo);
    this.sld = (this.kind === 'deviation' ? def.devSld : def.sld) ?? Number.NaN;
    this.sldLo = def.sldLo ?? Number.NaN;
    this.shd = def.shd ?? Number.NaN;
    this.shdLo = def.shdLo ?? Number.NaN;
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
