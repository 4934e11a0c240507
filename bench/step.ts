import { SafetySystem } from '../src/core/alarms/safety-system';
import { setScenario } from '../src/core/scenario';
import { runSteps, STEP } from '../src/core/ship';
import { Simulation } from '../src/core/simulation';

// Prints how long a whole step of the ship takes on one core, and each model's share of it.
const CHUNK = 500;
const WARM_UP = 100_000; // steps until the ship's code is compiled for good

/** µs per call: the best of many short runs, since other programs can only make it slower. */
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
const ship = { sim, safety };
const step = () => {
  sim.tick(STEP);
  safety.tick(STEP);
};
const print = (what: string, microseconds: number) => console.log(`${what.padEnd(12)} ${microseconds.toFixed(2)} µs`);

setScenario(ship, 'sea');
runSteps(ship, WARM_UP);
print('at sea', cost(step, 5));
print(
  'alarm scan',
  cost(() => safety.tick(STEP), 0.5),
);
for (const [name, model] of Object.entries(sim)) {
  if (typeof model?.tick === 'function')
    print(
      name,
      cost(() => model.tick(STEP), 0.2),
    );
}

setScenario(ship, 'sea');
sim.plant.pmsAuto = false;
for (const set of sim.plant.dg) if (set.breaker) sim.plant.tripDG(set, 'bench');
runSteps(ship, WARM_UP / 10);
print('blackout', cost(step, 5));
