import { ENGINE } from '../../plant/kit/engine';
import type { Channel, PerMachine } from '../../plant/kit/tables';
import { DG_DATA } from '../../plant/power/power-tables';
import type { AlarmEntry, AlarmKind } from './alarm-entry';
import { restOf } from './channel-arming';
import type { SafetySystem } from './safety-system';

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

/** How long a condition must stand without a break, in s. */
export const CONFIRM = {
  contact: 1,
  deviation: 5,
  measured: 2,
  slowdown: 6,
  shutdownContact: 3,
  shutdownHigh: 1,
  shutdownLow: 2,
} as const;

/** A limit that a row lacks: nothing lies above or below it. */
export const NO_LIMIT = Number.NaN;

const highest = (...limits: number[]): number => Math.max(...limits.filter(limit => !Number.isNaN(limit)));
const lowest = (...limits: number[]): number => Math.min(...limits.filter(limit => !Number.isNaN(limit)));

export type ChannelState = 'NORMAL' | 'HIGH' | 'LOW' | 'ALARM' | 'CUT OUT' | 'DISARMED' | 'NOT SCANNED';

/** One monitored point of one machine: its row, and what the scan remembers of it. */
export class ChannelInstance {
  readonly getter: Channel['getter'];
  readonly idx: number | undefined; // from 0; none for a row without a machine
  readonly trip: Channel['trip'];
  readonly armed: Channel['armed'];
  readonly cutout: Channel['cutout'];
  readonly contact: boolean;
  scanned = true;
  awake = false; // a delay may run or an entry stand

  readonly def: Channel;
  readonly id: string;
  readonly name: string;
  readonly hiNormal: number; // below this a high alarm returns to normal
  readonly loNormal: number; // above this a low one does
  level: 'NORMAL' | 'HIGH' | 'LOW' | 'ALARM' = 'NORMAL';
  timer = 0; // s that a contact or a deviation has stood
  hiTimer = 0; // s, each direction on its own
  loTimer = 0;
  sldTimer = 0;
  shdTimer = 0;
  /** The entries that stand for this channel on the alarm list, kept here so that no step searches for them. */
  readonly standing: Record<AlarmKind, AlarmEntry | null> = { AH: null, AL: null, SLD: null, SHD: null };

  private readonly safety: SafetySystem;
  private readonly no: number; // in the list of all channels

  constructor(safety: SafetySystem, no: number, def: Channel, idx?: number, called = '') {
    const { hi = NO_LIMIT, lo = NO_LIMIT } = def;
    this.safety = safety;
    this.no = no;
    this.getter = def.getter;
    this.idx = idx;
    this.trip = def.trip; // these are copied since rows differ in shape, which makes each access to them slow
    this.armed = def.armed;
    this.cutout = def.cutout;
    this.contact = Boolean(def.boolAlarm);
    this.def = def;
    this.id = idx === undefined ? def.code : `${def.code} #${idx + 1}`;
    this.name = idx === undefined ? def.name : `${def.name} — ${called}${idx + 1}`;
    this.hiNormal = hi - HYSTERESIS * Math.abs(hi);
    this.loNormal = lo + HYSTERESIS * Math.abs(lo);
  }

  /** As last read. */
  get value(): number | boolean {
    const reading = this.safety.readings[this.no];
    return this.contact ? reading === 1 : reading;
  }

  get state(): ChannelState {
    return this.scanned ? (restOf(this.safety, this) ?? this.level) : 'NOT SCANNED';
  }

  /** Strictly between these two nothing can begin: no delay, no alarm. */
  quiet(): [from: number, to: number] {
    const { devHi, devSld = NO_LIMIT, sld = NO_LIMIT, sldLo = NO_LIMIT, shd = NO_LIMIT, shdLo = NO_LIMIT } = this.def;
    if (this.contact) return [-1, 1];
    if (devHi) return [-lowest(devHi, devSld), lowest(devHi, devSld)];
    return [highest(this.loNormal, sldLo, shdLo), lowest(this.hiNormal, sld, shd)];
  }

  /**
   * An entry of this kind stands, so its delay has run. On a resumed ship it must not run once more: until then the cause
   * would seem to have gone.
   */
  confirmed(kind: AlarmKind): void {
    const { contact, deviation, measured, slowdown, shutdownContact, shutdownLow } = CONFIRM;
    if (this.contact) {
      this.timer = Math.max(this.timer, kind === 'SLD' ? slowdown : kind === 'SHD' ? shutdownContact : contact);
    } else if (kind === 'SLD') this.sldTimer = Math.max(this.sldTimer, slowdown);
    else if (kind === 'SHD') this.shdTimer = Math.max(this.shdTimer, shutdownLow);
    else if (this.def.devHi) this.timer = Math.max(this.timer, deviation);
    else if (kind === 'AH') this.hiTimer = Math.max(this.hiTimer, measured);
    else this.loTimer = Math.max(this.loTimer, measured);
  }

  restartTimers(): void {
    this.timer = this.hiTimer = this.loTimer = this.sldTimer = this.shdTimer = 0;
  }
}

/** All instances of a table, in its order. */
export function expand(safety: SafetySystem, rows: readonly Channel[]): ChannelInstance[] {
  const channels: ChannelInstance[] = [];
  for (const row of rows) {
    const [, count, called] = MACHINES.find(([flag]) => row[flag]) ?? [];
    if (!count) channels.push(new ChannelInstance(safety, channels.length, row));
    for (let idx = 0; idx < (count ?? 0); idx++) {
      channels.push(new ChannelInstance(safety, channels.length, row, idx, called));
    }
  }
  return channels;
}
