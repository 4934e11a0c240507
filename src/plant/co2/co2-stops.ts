import type { Simulation } from '../../core/simulation';
import { STARTER_DEFS, type StarterDef } from '../gsp/gsp-roster';

/**
 * What a release stops before the gas comes. Every stop goes to the machines themselves: flags that the other plants
 * derive from them would be back one step later.
 */

const OIL_PUMPS = [
  'no1fosup',
  'no1focirc',
  'no2fosup',
  'no2focirc',
  'no1gefosup',
  'no1gefocirc',
  'no2gefosup',
  'no2gefocirc',
  'no1lotr',
] as const;

/** Also when their own room is flooded. */
export function stopPurifiers({ plant }: Simulation): void {
  for (const service of ['fo', 'lo'] as const) {
    const { running, heater } = plant.purAgg(service);
    if (running) plant.stopPurifier(service);
    if (heater) plant.setPurifierHeater(service, false);
  }
}

export function stopFuelUnits(sim: Simulation): void {
  const { fire, fo, gsp } = sim;
  fire.qcvReleaseAll();
  stopPurifiers(sim);
  fo.heater = false;
  for (const id of OIL_PUMPS) gsp.stopPump(id); // also the ones that stand by: they would take over
  gsp.stopTransfer('hfo');
  gsp.stopTransfer('mgo');
}

export function runningFans({ gsp }: Simulation): readonly StarterDef[] {
  return STARTER_DEFS.filter(({ fan }, i) => fan && gsp.starters[i].running);
}

export function stopFans(sim: Simulation): void {
  for (const { id } of runningFans(sim)) sim.gsp.stopPump(id);
}

/** Asked in every step, so it makes no list. */
export function fansRunning({ gsp }: Simulation): boolean {
  for (let i = 0; i < STARTER_DEFS.length; i++) if (STARTER_DEFS[i].fan && gsp.starters[i].running) return true;
  return false;
}

/** Orders the two fans that both blow in and draw out. False on a dead ship: then no motor starts. */
export function restartFans({ gsp }: Simulation): boolean {
  let blows = false;
  for (const starter of gsp.starters) {
    if (starter.id !== 'no1erf1' && starter.id !== 'no2erf1') continue;
    if (!starter.running && !gsp.refusesStart(starter.id)) gsp.startPump(starter.id);
    if (starter.contactorState !== 'open') blows = true;
  }
  return blows;
}
