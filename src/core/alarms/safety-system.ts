import type { Channel } from '../../plant/kit/tables';
import type { Simulation } from '../simulation';
import { ALL_CHANNELS } from '../systems';
import type { AlarmEntry, AlarmKind } from './alarm-entry';
import * as list from './alarm-list';
import { armedLow, newArmTimers, tickArm } from './channel-arming';
import { type ChannelInstance, expand } from './channel-instance';
import {
  EMERGENCY_STOP,
  isShutdownCausePresent,
  SLOW_DOWN_PREFIX,
  watchShutdown,
  watchSlowdown,
} from './protection-causes';
import { scanChannels } from './safety-scan';
import * as call from './watch-call';
import { newWatchCall } from './watch-call';

function count(alarms: readonly AlarmEntry[], counts: (entry: AlarmEntry) => boolean): number {
  let n = 0;
  for (const entry of alarms) if (counts(entry)) n++;
  return n;
}

/** Scans every channel of the ship, keeps the alarm lists, and asks the main engine to slow down or stop. */
export class SafetySystem {
  readonly sim: Simulation;
  readonly channels: readonly ChannelInstance[] = expand(this, ALL_CHANNELS);
  // Typed arrays, since the scan reads and writes them for every channel in every step.
  readonly readings = new Float64Array(this.channels.length); // 1 or 0 for a contact
  readonly quietFrom = Float64Array.from(this.channels, channel => channel.quietRange()[0]);
  readonly quietTo = Float64Array.from(this.channels, channel => channel.quietRange()[1]);
  alarms: AlarmEntry[] = []; // active or not yet acknowledged, newest first
  history: AlarmEntry[] = []; // newest first
  readonly cutouts = new Set<string>(); // ids of channels cut out by hand
  focus: ReadonlySet<string> | null = null; // systems that the running lesson is about; null for all
  watch = newWatchCall('WH');
  seq = 0; // number of the newest alarm
  _armT = newArmTimers();
  /** The alarm list and its length after the last change made here, so that `relinkChannels` notices changes from outside. */
  readonly linked = { list: this.alarms, length: 0 };
  /** False for an alarm system that is only asked for colours and never steps, so that its lists stay empty. */
  readonly isScanned: boolean;
  private systems: ReadonlySet<string> | null = null;

  constructor(sim: Simulation, isScanned = true) {
    this.sim = sim;
    this.isScanned = isScanned;
  }

  tick(dt: number): void {
    const { sim } = this;
    list.relinkChannels(this);
    tickArm(this._armT, sim, dt);
    if (sim.state !== 'RUNNING') sim._runSince = 0;
    else if (!sim._runSince) sim._runSince = sim.t;
    if (sim.emergencyStop && !sim.shutdownActive) sim.doShutdown(EMERGENCY_STOP);
    sim.slowdownCauseActive = scanChannels(this, dt);
    watchSlowdown(this);
    watchShutdown(this);
    list.removeSettled(this);
    call.watchTick(this, dt);
  }

  /** Systems that are scanned; null for all. */
  get scope(): ReadonlySet<string> | null {
    return this.systems;
  }
  set scope(systems: ReadonlySet<string> | null) {
    this.systems = systems;
    for (const channel of this.channels) {
      const sys = this.systemOf(channel.def);
      channel.scanned = !systems || systems.has(sys);
      for (const entry of Object.values(channel.standing)) if (entry) entry.sys = sys;
    }
  }

  /** The system under which the alarms of a channel are listed. */
  systemOf({ sys, also }: Channel): string {
    return also && this.systems?.has(also) && !this.systems.has(sys) ? also : sys;
  }

  /** Restarts all delays and grace periods. */
  restartTimers(): void {
    this._armT = newArmTimers();
    for (const channel of this.channels) channel.restartTimers();
  }

  toggleCutout(id: string): void {
    if (!this.cutouts.delete(id)) this.cutouts.add(id);
  }

  armedLow(channel: ChannelInstance): boolean {
    return armedLow(this._armT, channel, this.sim);
  }

  // The alarm list

  raise(channel: ChannelInstance, kind: AlarmKind, text: string): AlarmEntry {
    return list.raise(this, channel, kind, text);
  }

  clearEntry(channel: ChannelInstance, kind: AlarmKind): void {
    list.clearEntry(this, channel, kind);
  }

  ack(seq: number): void {
    list.ack(this, entry => entry.seq === seq);
  }

  /** The ACK key: each press acknowledges the newest alarm that still calls. */
  ackLatest(): void {
    const entry = this.alarms.find(list.isCalling);
    if (entry) this.ack(entry.seq);
  }

  ackAll(): void {
    list.ack(this, () => true);
  }

  unackedCount(): number {
    return count(this.alarms, list.isCalling);
  }

  mutedCount(): number {
    return count(this.alarms, entry => entry.muted);
  }

  setFocus(systems?: readonly string[] | null): void {
    this.focus = systems?.length ? new Set(systems) : null;
    for (const entry of this.alarms) entry.muted = !this.inFocus(entry.sys);
  }

  inFocus(system: string): boolean {
    return !this.focus || this.focus.has(system);
  }

  // Protection of the main engine

  reqSld(channel: ChannelInstance, text: string): void {
    this.raise(channel, 'SLD', SLOW_DOWN_PREFIX + text);
    this.sim.doSlowdown({ code: channel.id, text, cancellable: true });
  }

  reqShd(channel: ChannelInstance, text: string, cancellable: boolean): void {
    this.raise(channel, 'SHD', `SHUT DOWN — ${text}`);
    if (!channel.def.shdHandled) this.sim.doShutdown({ code: channel.id, text, cancellable });
  }

  /** True if the cause of the latched shut-down has gone, or no longer counts, on every machine of its row. */
  canReset(): boolean {
    const counts = (channel: ChannelInstance) => channel.def.shdLo === undefined || this.armedLow(channel);
    return !this.channels.some(channel => isShutdownCausePresent(this, channel) && counts(channel));
  }

  // The watch call

  resetWatch(mode: call.WatchMode = 'WH'): void {
    this.watch = newWatchCall(mode);
  }

  setWatchMode(mode: string): void {
    call.setWatchMode(this, mode);
  }

  confirmMode(): void {
    call.confirmMode(this);
  }

  setDuty(engineer: number): void {
    call.setDuty(this, engineer);
  }

  accept(): void {
    call.accept(this);
  }
}
