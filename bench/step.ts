import { SafetySystem } from '../src/core/alarms/safety-system';
import { setScenario } from '../src/core/scenario';
import { Simulation } from '../src/core/simulation';

// What a whole step of the ship costs on one core, and each model's share of it.
const DT = 0.2;
const STEPS = 20_000;
const sim = new Simulation();
const safety = new SafetySystem(sim);
setScenario({ sim, safety }, 'sea');

/** µs a call: the best of several runs, since a busy machine only ever adds. */
function cost(call: () => void): number {
  let best = Number.POSITIVE_INFINITY;
  for (let round = 0; round < 9; round++) {
    const from = performance.now();
    for (let n = 0; n < STEPS; n++) call();
    best = Math.min(best, ((performance.now() - from) * 1000) / STEPS);
  }
  return best;
}

const whole = cost(() => {
  sim.tick(DT);
  safety.tick(DT);
});
console.log(`whole step   ${whole.toFixed(2)} µs`);
console.log(`alarm scan   ${cost(() => safety.tick(DT)).toFixed(2)} µs`);
for (const [name, model] of Object.entries(sim)) {
  if (typeof model?.tick === 'function') console.log(`${name.padEnd(12)} ${cost(() => model.tick(DT)).toFixed(2)} µs`);
}
