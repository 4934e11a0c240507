import type { Plant } from '../../plant/power/power';
import type { Simulation } from '../simulation';

/** What the general merge cannot do for the plants after a voyage has been resumed. */
type Fields = Record<string, any>;

/** Lists that a fresh ship has empty: cut to her length they would come back without fires, keys and targets. */
const WHOLE_LISTS = [
  ['fire', 'fireList'],
  ['fire', 'disablements'],
  ['hv', 'keyBox', 'inserted'],
  ['nav', 'targets'],
  ['thruster', 'startsHist'],
] as const;

export function restorePlant(sim: Simulation, saved: object): void {
  for (const path of WHOLE_LISTS) restoreWhole(sim, saved, path);
  if ('_resvStarting' in sim.thruster) sim.thruster._resvStarting = null; // asked for anew in the next step
  restorePower(sim.plant);
}

function restoreWhole(sim: Fields, saved: Fields, path: readonly string[]): void {
  const name = path[path.length - 1];
  const holder = (ship: Fields): Fields | undefined => path.slice(0, -1).reduce((record, key) => record?.[key], ship);
  const [live, kept] = [holder(sim), holder(saved)];
  if (live && Array.isArray(live[name]) && Array.isArray(kept?.[name])) live[name] = kept[name];
}

/**
 * Sequences under way point into the plant and hold orders, so they are begun anew. The recovery from a blackout starts when
 * the bus dies, which a ship that resumes in the dark does not see: she is given it here.
 */
function restorePower(plant: Plant): void {
  plant._restartQueue = plant._lvRestartQueue = null;
  plant._restartT = plant._lvRestartT = 0;
  plant._pmsStarting = plant._pmsStopping = plant._boSet = plant._deadBusCloser = null;
  plant._boTried = [];
  for (const set of plant.dg) set._forceOpenArm = set._forceOpenArmUntil = 0; // the window runs on the wall clock
  if (!plant.busLive && plant.pmsAuto) {
    plant._pmsBlackoutStart();
    return;
  }
  plant._boActive = plant._boStallLogged = plant.pmsRecoveryStalled = false;
  plant._boT = plant._boStallT = 0;
}
