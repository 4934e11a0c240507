/**
 * One truth for a motor that another plant models too. Its starter and that plant's flag follow each other: what the
 * starter does shows in the flag, and a flag that somebody else has changed is an order to the starter.
 */
import type { Simulation } from '../../core/simulation';
import type { Gsp } from './gsp';
import { adoptRunning } from './gsp-electrical';
import { STARTER_AT, STARTER_DEFS } from './gsp-roster';

interface Binding {
  readonly id: string;
  readonly get: (sim: Simulation) => boolean;
  readonly set: (sim: Simulation, running: boolean) => void;
  /** Whether a stop that came through the flag was given by hand. Absent: always. */
  readonly byHand?: (sim: Simulation) => boolean;
}

type Flags<K extends string> = Record<K, boolean>;

/** A pair of machines and their flags in one record of the ship. */
const pair = <K extends string>(
  ids: [string, string],
  record: (sim: Simulation) => Flags<K>,
  flags: [K, K],
): Binding[] =>
  ids.map((id, i) => ({
    id,
    get: sim => record(sim)[flags[i]],
    set: (sim, running) => {
      (record(sim) as Flags<string>)[flags[i]] = running;
    },
  }));

/** The low-temperature pumps log their own stops, so only a stop by hand or a dead board goes through their own order. */
const lowTempPump = (id: string, i: number): Binding => ({
  id,
  get: ({ cool }) => cool.ltPumps[i].running,
  set: (sim, running) => {
    if (running) sim.cool.ltStartPump(i);
    else if (sim.gsp.starters[STARTER_AT[id]].opStop || !sim.lvPowerAvailable()) sim.cool.ltStopPump(i);
    else sim.cool.ltPumps[i].running = false;
  },
  byHand: ({ cool }) => cool.ltPumps[i].opStop, // the energy-saving system stops one too, and may want it back
});

const BINDINGS: readonly Binding[] = [
  ...pair(['no1melo', 'no2melo'], sim => sim.lo, ['pump1', 'pump2']),
  ...pair(['no1jcw', 'no2jcw'], sim => sim.jcw, ['pump1', 'pump2']),
  ...['no1lt', 'no2lt', 'no3lt'].map(lowTempPump),
  ...pair(['no1bfeed', 'no2bfeed'], sim => sim.boiler, ['feedPump1', 'feedPump2']),
  ...pair(['no1bcirc', 'no2bcirc'], sim => sim.boiler, ['circPump1', 'circPump2']),
  ...pair(['no1fosup', 'no2fosup'], sim => sim.fo, ['sup1', 'sup2']),
  ...pair(['no1focirc', 'no2focirc'], sim => sim.fo, ['circ1', 'circ2']),
  ...pair(['no1bfgs', 'no2bfgs'], sim => sim.bilge, ['bfgs1', 'bfgs2']),
  ...pair(['no1stlo', 'no2stlo'], sim => sim.stern, ['stlo1', 'stlo2']),
  ...pair(['no1fwd', 'no2fwd'], sim => sim.stern, ['fwd1', 'fwd2']),
  ...pair(['no1ball', 'no2ball'], sim => sim.bwt, ['bwP1', 'bwP2']),
];

export function syncPhysical(gsp: Gsp): void {
  for (const binding of BINDINGS) syncStarter(gsp, binding);
}

function syncStarter(gsp: Gsp, binding: Binding): void {
  const { sim } = gsp;
  const i = STARTER_AT[binding.id];
  const starter = gsp.starters[i];
  const flag = binding.get(sim);
  const seen = starter._plantFlag;
  const open = starter.contactorState === 'open';
  if (flag && open) {
    if (seen === null && !starter.tripped) adoptRunning(starter, STARTER_DEFS[i]);
    else if (seen === false) obeyStart(gsp, binding);
    else binding.set(sim, false); // the motor has dropped out
  } else if (!flag && !open) {
    if (seen) obeyStop(gsp, binding);
    else if (starter.running) binding.set(sim, true);
  }
  starter._plantFlag = binding.get(sim);
}

/** A start from the machine's own mimic, or from the power plant while it restores a board. */
function obeyStart(gsp: Gsp, { id, set }: Binding): void {
  const section = STARTER_DEFS[STARTER_AT[id]].panel === 'no1' ? 'A' : 'B';
  gsp.startPump(id, gsp._autoRestoreT[section] > 0);
  if (gsp.starters[STARTER_AT[id]].contactorState === 'open') set(gsp.sim, false);
}

function obeyStop(gsp: Gsp, { id, byHand }: Binding): void {
  const starter = gsp.starters[STARTER_AT[id]];
  const wasMarked = starter.opStop;
  gsp.stopPump(id);
  if (byHand && !byHand(gsp.sim)) starter.opStop = wasMarked;
}

/** The engine room counts as ventilated while one of its fans runs. A release of CO2 keeps its own record. */
export function tellVentilation({ starters, sim }: Gsp): void {
  const { er } = sim.co2;
  let fans = false;
  for (let i = 0; i < STARTER_DEFS.length; i++) if (STARTER_DEFS[i].fan && starters[i].running) fans = true;
  if (!fans) er.ventStopped = true;
  else if (!er.discharging && !er.discharged) er.ventStopped = false;
}
