/** The five exhaust uptakes of the scrubber, numbered as in `SCR_DAMPERS`: the main engine, then the generators. */
import { clamp } from '../../base/maths';
import type { Simulation } from '../../core/simulation';
import { givesExhaust } from '../kit/engine';
import type { Scrubber } from './scrubber';
import { SCR_DAMPERS, SCR_DATA } from './scrubber-tables';

const DG_KW = 4100; // kW of a generator's engine, not of its alternator

/** The uptake's share of the scrubber's rated gas flow. */
export const uptakeWeight = (i: number): number => (i === 0 ? 0.62 : 0.095);

export function uptakeRuns(sim: Simulation, i: number): boolean {
  if (i === 0) return givesExhaust(sim);
  const { state } = sim.plant.dg[i - 1];
  return state === 'RUNNING' || state === 'COOLDOWN';
}

export function uptakeLoad(sim: Simulation, i: number): number {
  if (!uptakeRuns(sim, i)) return 0;
  return i === 0 ? sim.load / 100 : clamp(sim.plant.dg[i - 1].loadKw / DG_KW, 0, 1.1);
}

export function anyEngineRuns(sim: Simulation): boolean {
  for (let i = 0; i < SCR_DAMPERS.length; i++) if (uptakeRuns(sim, i)) return true;
  return false;
}

const scrubbed = ({ sim, damper }: Scrubber, i: number): boolean => damper[SCR_DAMPERS[i].id] && uptakeRuns(sim, i);

/** Exhaust that the dampers lead into the scrubber, kg/s. */
export function exhaustTaken(scrubber: Scrubber): number {
  let flow = 0;
  for (let i = 0; i < SCR_DAMPERS.length; i++) {
    if (scrubbed(scrubber, i)) {
      flow += SCR_DATA.maxExh * uptakeWeight(i) * (0.25 + 0.75 * uptakeLoad(scrubber.sim, i));
    }
  }
  return flow;
}

/** Load of the scrubbed engines, 0 to 1. It reaches 1 at 70 %, above which their gas gets no hotter or sootier. */
export function scrubbedLoad(scrubber: Scrubber): number {
  let load = 0;
  for (let i = 0; i < SCR_DAMPERS.length; i++) {
    if (scrubbed(scrubber, i)) load += uptakeLoad(scrubber.sim, i) * uptakeWeight(i);
  }
  return clamp(load / 0.7, 0, 1);
}
