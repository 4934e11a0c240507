import type { AlarmEntry } from '../alarms/alarm-entry';
import { DELAYS } from '../alarms/channel-instance';
import { SafetySystem } from '../alarms/safety-system';
import { setScenario } from '../scenario';
import { runSteps, type Ship } from '../ship';
import { Simulation } from '../simulation';
import { restorePlant } from './restore-plant';
import { snap, unsnap } from './snapshot';

/** The saved state of a ship, written every few seconds and when the window closes. */
export interface Voyage {
  when: number; // ms since 1970
  sim: Partial<Simulation>;
  alarms: unknown;
  history: unknown;
  watch: unknown;
  cutouts: unknown;
  delays: unknown; // those of alarms that are running, by channel
  pumpTimes: unknown; // how long the pumps of each system have had to build up pressure
  exam?: boolean; // true if an exam, a lesson or a challenge had set up the ship: it is not resumed
}

const KEEP = 7 * 24 * 3600 * 1000; // ms
const HISTORY_SAVED = 120; // entries
const NAMED_CUTOUTS = 6;

export function writeVoyage({ sim, safety }: Ship, when: number, staged: boolean): string {
  const voyage: Voyage = {
    when,
    sim: snap(sim) as Partial<Simulation>,
    alarms: safety.alarms,
    history: safety.history.slice(0, HISTORY_SAVED),
    watch: snap(safety.watch),
    cutouts: [...safety.cutouts],
    delays: runningDelays(safety),
    pumpTimes: safety._armT,
  };
  if (staged) voyage.exam = true;
  return JSON.stringify(voyage);
}

/** Without them, a resumed ship would slow down or stop later than the one that was saved. */
function runningDelays({ channels }: SafetySystem): unknown {
  const running = channels.filter(channel => DELAYS.some(delay => channel[delay] > 0));
  return Object.fromEntries(
    running.map(channel => [channel.id, Object.fromEntries(DELAYS.map(delay => [delay, channel[delay]]))]),
  );
}

/**
 * Resumes the newest usable save and returns true. If there is none, or the newest was made during an exam or a lesson, puts
 * the ship to sea.
 */
export function resumeVoyage(ship: Ship, texts: readonly (string | null)[], now: number): boolean {
  const saved = texts.map(readVoyage).filter(save => save !== null);
  const newest = saved.filter(({ when }) => now - when < KEEP).sort((a, b) => b.when - a.when);
  const voyage = newest[0]?.exam ? undefined : newest.find(isUsable);
  if (voyage) {
    restore(ship, voyage);
    return true;
  }
  setScenario(ship, 'sea');
  ship.sim.log('Ship at sea — all machinery in normal operation. You have the watch.');
  return false;
}

function readVoyage(text: string | null): Voyage | null {
  try {
    const voyage = JSON.parse(text ?? 'null');
    return Number.isFinite(voyage?.when) && typeof voyage.sim === 'object' && voyage.sim ? voyage : null;
  } catch {
    return null;
  }
}

/** Tries a save on a ship of its own, so that a damaged one never affects the real ship. */
function isUsable(voyage: Voyage): boolean {
  try {
    const sim = new Simulation();
    const ship = { sim, safety: new SafetySystem(sim) };
    restore(ship, JSON.parse(JSON.stringify(voyage)));
    runSteps(ship, 5);
    return hasFigures({ ...sim, nav: null }); // bridge instruments without a reading hold NaN
  } catch {
    return false;
  }
}

/** True if no number is NaN. A text in a number's place has become NaN in the trial steps. */
const hasFigures = (value: unknown): boolean =>
  typeof value === 'object' && value !== null ? Object.values(value).every(hasFigures) : !Number.isNaN(value);

function restore(ship: Ship, voyage: Voyage): void {
  const { sim, safety } = ship;
  setScenario(ship, 'sea'); // gives defaults to whatever the save lacks
  unsnap(sim, voyage.sim);
  restorePlant(sim, voyage.sim);
  restoreAlarms(safety, voyage);
  unsnap(Object.fromEntries(safety.channels.map(channel => [channel.id, channel])), voyage.delays);
  unsnap(safety._armT, voyage.pumpTimes);
  unsnap(safety.watch, voyage.watch);
  sim.speedFactor = 1; // a setting of the view, not of the ship
  sim.page.syncFaults();
  sim.log('Voyage resumed — the plant is exactly as you left it. (⟳ restarts the simulation.)');
  warnOfCutouts(ship);
}

function restoreAlarms(safety: SafetySystem, { alarms, history, cutouts }: Voyage): void {
  const { scope } = safety;
  safety.history = entriesOf(history);
  const known = new Map(safety.history.map(entry => [entry.seq, entry]));
  const listed = entriesOf(alarms).map(entry => known.get(entry.seq) ?? entry);
  safety.alarms = listed.filter(entry => !scope || scope.has(entry.sys));
  for (const entry of safety.alarms) entry.muted = !safety.inFocus(entry.sys); // the lesson that muted it has ended
  safety.seq = Math.max(0, ...[...safety.history, ...listed].map(entry => entry.seq));
  if (!Array.isArray(cutouts) || !cutouts.length) return;
  const ids = new Set(safety.channels.map(({ id }) => id)); // channels that no longer exist are dropped
  safety.cutouts.clear();
  for (const id of cutouts) if (ids.has(id)) safety.cutouts.add(id);
}

const entriesOf = (list: unknown): AlarmEntry[] => (Array.isArray(list) ? list.filter(isEntry) : []);

const isEntry = (entry: Partial<AlarmEntry> | null): boolean =>
  typeof entry?.seq === 'number' &&
  [entry.chId, entry.text, entry.sys, entry.state].every(it => typeof it === 'string');

function warnOfCutouts({ sim, safety }: Ship): void {
  const ids = [...safety.cutouts];
  if (!ids.length) return;
  const named = ids.slice(0, NAMED_CUTOUTS).join(', ') + (ids.length > NAMED_CUTOUTS ? ' …' : '');
  sim.log(`ALARM CUT OUT on ${ids.length} channel(s) — still isolated after the resume. ${named}`, 'warn');
}
