import { ENGINE } from '../../plant/kit/engine';
import type { Channel, PerMachine } from '../../plant/kit/tables';
import { DG_DATA } from '../../plant/power/power-tables';
import type { AlarmEntry, AlarmKind } from './alarm-entry';
import { inhibitReason } from './channel-arming';
import type { SafetySystem } from './safety-system';

/** A table row with one of these flags becomes one channel per machine. */
const MACHINES: readonly (readonly [flag: PerMachine, count: number, prefix: string])[] = [
  ['perDG', DG_DATA.count, 'DG'],
  ['perCyl', ENGINE.cylinders, 'cyl. '],
  ['perTC', ENGINE.turbochargers, 'T/C '],
  ['perCCW', 3, 'S.W. pump '],
  ['perMGO', 2, 'compressor '],
  ['perUNIT', 3, 'No.'],
  ['perACCOM', 2, 'compressor '],
  ['perPROV', 2, 'compressor '],
];

/** Share of the limit by which a reading must return before its alarm clears, so that the alarm does not chatter. */
const HYSTERESIS = 0.015;

/** How long a condition must last without interruption before it counts, s. */
export const CONFIRM = {
  contact: 1,
  deviation: 5,
  measured: 2,
  slowdown: 6,
  shutdownContact: 3,
  shutdownHigh: 1,
  shutdownLow: 2,
} as const;

/** Fields of a channel that count its delays. */
export const DELAYS = ['timer', 'hiTimer', 'loTimer', 'sldTimer', 'shdTimer'] as const;

/** Stands for a limit that a row lacks: no reading is above or below NaN. */
export const NO_LIMIT = Number.NaN;

const highest = (...limits: number[]): number => Math.max(...limits.filter(limit => !Number.isNaN(limit)));
const lowest = (...limits: number[]): number => Math.min(...limits.filter(limit => !Number.isNaN(limit)));

type ChannelState = 'NORMAL' | 'HIGH' | 'LOW' | 'ALARM' | 'CUT OUT' | 'DISARMED' | 'NOT SCANNED';

/** One monitored point of one machine: its table row and the state of its scan. */
export class ChannelInstance {
  readonly getter: Channel['getter'];
  readonly idx: number | undefined; // machine, from 0; undefined if the row is not per machine
  readonly trip: Channel['trip'];
  readonly armed: Channel['armed'];
  readonly cutout: Channel['cutout'];
  readonly contact: boolean;
  scanned = true;
  awake = false; // true if a delay may be running or an alarm be active

  readonly def: Channel;
  readonly id: string;
  readonly name: string;
  readonly hiNormal: number; // below this a high alarm returns to normal
  readonly loNormal: number; // above this a low alarm does
  level: 'NORMAL' | 'HIGH' | 'LOW' | 'ALARM' = 'NORMAL';
  timer = 0; // s for which a contact or a deviation has been in alarm
  hiTimer = 0; // s, separate for high and low
  loTimer = 0;
  sldTimer = 0;
  shdTimer = 0;
  /** Active entries of this channel on the alarm list, kept here so that no step has to search for them. */
  readonly standing: Record<AlarmKind, AlarmEntry | null> = { AH: null, AL: null, SLD: null, SHD: null };

  private readonly safety: SafetySystem;
  private readonly no: number; // index in the list of all channels

  constructor(safety: SafetySystem, no: number, def: Channel, idx?: number, prefix = '') {
    const { hi = NO_LIMIT, lo = NO_LIMIT } = def;
    this.safety = safety;
    this.no = no;
    this.getter = def.getter;
    this.idx = idx;
    this.trip = def.trip; // copied because rows differ in shape, which makes reading them slow
    this.armed = def.armed;
    this.cutout = def.cutout;
    this.contact = Boolean(def.boolAlarm);
    this.def = def;
    this.id = idx === undefined ? def.code : `${def.code} #${idx + 1}`;
    this.name = idx === undefined ? def.name : `${def.name} — ${prefix}${idx + 1}`;
    this.hiNormal = hi - HYSTERESIS * Math.abs(hi);
    this.loNormal = lo + HYSTERESIS * Math.abs(lo);
  }

  /** The last reading. */
  get value(): number | boolean {
    const reading = this.safety.readings[this.no];
    return this.contact ? reading === 1 : reading;
  }

  get state(): ChannelState {
    return this.scanned ? (inhibitReason(this.safety, this) ?? this.level) : 'NOT SCANNED';
  }

  /** Between these two readings, both excluded, no alarm and no delay can start. */
  quietRange(): [from: number, to: number] {
    const { devHi, devSld = NO_LIMIT, sld = NO_LIMIT, sldLo = NO_LIMIT, shd = NO_LIMIT, shdLo = NO_LIMIT } = this.def;
    if (this.contact) return [-1, 1];
    if (devHi) return [-lowest(devHi, devSld), lowest(devHi, devSld)];
    return [highest(this.loNormal, sldLo, shdLo), lowest(this.hiNormal, sld, shd)];
  }

  /**
   * Marks the delay of an active alarm as passed. Otherwise it would run again on a resumed ship, and until then the
   * cause would seem to have gone.
   */
  markConfirmed(kind: AlarmKind): void {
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
    for (const delay of DELAYS) this[delay] = 0;
  }
}

/** One channel per row and machine, in the order of the table. */
export function expand(safety: SafetySystem, rows: readonly Channel[]): ChannelInstance[] {
  const channels: ChannelInstance[] = [];
  for (const row of rows) {
    const [, count, prefix] = MACHINES.find(([flag]) => row[flag]) ?? [];
    if (!count) channels.push(new ChannelInstance(safety, channels.length, row));
    for (let idx = 0; idx < (count ?? 0); idx++) {
      channels.push(new ChannelInstance(safety, channels.length, row, idx, prefix));
    }
  }
  return channels;
}
