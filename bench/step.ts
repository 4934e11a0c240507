import { SafetySystem } from '../src/core/alarms/safety-system';
import { setScenario } from '../src/core/scenario';
import { Simulation } from '../src/core/simulation';

// What a whole step of the ship costs on one core, and each model's share of it.
const DT = 0.2;
const CHUNK = 500;
const WARM_UP = 100_000; // steps until the ship's code is compiled for good

/** µs a call: the best of many short runs, since a busy machine only ever adds. */
function cost(call: () => void, seconds: number): number {
  let best = Number.POSITIVE_INFINITY;
  for (const end = performance.now() + seconds * 1000; performance.now() < end; ) {
    const from = performance.now();
    for (let n = 0; n < CHUNK; n++) call();
    best = Math.min(best, ((performance.now() - from) * 1000) / CHUNK);
  }
  return best;
}

const sim = new Simulation();
const safety = new SafetySystem(sim);
const step = () => {
  sim.tick(DT);
  safety.tick(DT);
};
const print = (what: string, microseconds: number) => console.log(`${what.padEnd(12)} ${microseconds.toFixed(2)} µs`);

setScenario({ sim, safety }, 'sea');
for (let n = 0; n < WARM_UP; n++) step();
print('at sea', cost(step, 5));
print(
  'alarm scan',
  cost(() => safety.tick(DT), 0.5),
);
for (const [name, model] of Object.entries(sim)) {
  if (typeof model?.tick === 'function')
    print(
      name,
      cost(() => model.tick(DT), 0.2),
    );
}

setScenario({ sim, safety }, 'sea');
sim.plant.pmsAuto = false;
for (const set of sim.plant.dg) if (set.breaker) sim.plant.tripDG(set, 'bench');
for (let n = 0; n < WARM_UP / 10; n++) step();
print('blackout', cost(step, 5));
