import { runSteps, type Ship, STEP } from '../ship';

/** A state of the ship that is hard to save and resume. The self-test resumes a ship from each. */
interface ResumeCase {
  readonly id: string;
  readonly what: string;
  set(ship: Ship): void;
}

const SURVIVE = 150; // steps: 30 s of plant time

export const RESUME_CASES: readonly ResumeCase[] = [
  { id: 'sea-baseline', what: 'ordinary seagoing plant (control case)', set: () => {} },
  {
    id: 'blackout-dark',
    what: 'dead ship, blackout recovery just begun, pointers into the generator list',
    set({ sim: { plant } }) {
      for (const set of plant.dg) Object.assign(set, { breaker: false, state: 'STOPPED', rpm: 0 });
      plant.busLive = plant.busSec.A.live = plant.busSec.B.live = false;
      plant._pmsBlackoutStart();
      plant._boSet = plant._deadBusCloser = plant.dg[1];
    },
  },
  {
    id: 'blackout-restoring',
    what: 'bus live again, restart queue half done, a generator on its way',
    set({ sim: { plant } }) {
      plant._pmsBlackoutStart();
      plant._restartQueue?.splice(0, 2);
      plant._restartT = 6;
      plant.busLive = plant.busSec.A.live = true;
      plant._pmsStarting = plant.dg[2];
    },
  },
  {
    id: 'lv-restart',
    what: '440 V board half way through its own sequential restart, a generator on its way out',
    set({ sim: { plant } }) {
      plant._startLvRestart();
      plant._lvRestartQueue?.splice(0, 1);
      plant._lvRestartT = 6;
      plant._pmsStopping = plant.dg[3];
    },
  },
  {
    id: 'machines-starting',
    what: 'a generator cranking, all purifiers separating, compressors in AUTO',
    set({ sim: { plant, air } }) {
      Object.assign(plant.dg[1], { state: 'STARTING', startTimer: 3, rpm: 260, prelube: 0.2 });
      plant._pmsStarting = plant.dg[1];
      plant.foPur.running = plant.loPur.running = true;
      for (const machine of plant.foPurSets) Object.assign(machine, { run: true, feed: true, heater: true });
      air.compressorAuto = true;
    },
  },
  {
    id: 'alarms-standing',
    what: 'oil, jacket water and fuel pumps stopped, their alarms standing',
    set(ship) {
      const { lo, jcw, fo } = ship.sim;
      lo.pump1 = lo.pump2 = jcw.pump1 = jcw.pump2 = false;
      fo.supplyPump = fo.circPump = false;
      runSteps(ship, 120);
    },
  },
];

/** Runs a resumed ship for half a minute and returns all errors found. */
export function verifyResumed(ship: Ship): string[] {
  const { sim, safety } = ship;
  const { plant } = sim;
  const wrong: string[] = [];
  const expect = (holds: boolean, otherwise: string) => holds || wrong.push(otherwise);

  expect(sim.speedFactor === 1, `speedFactor came back as ${sim.speedFactor}, not 1`);
  const from = sim.t;
  for (let tick = 1; tick <= SURVIVE; tick++) {
    try {
      runSteps(ship, 1);
    } catch (error) {
      const at = `tick ${tick} of ${SURVIVE} (${(tick * STEP).toFixed(1)} s in)`;
      wrong.push(`THREW while ticking — ${at}: ${(error as Error).message}`);
      break;
    }
  }
  expect(sim.t > from, 'sim.t did not advance');
  for (const queue of ['_restartQueue', '_lvRestartQueue'] as const) {
    const steps = plant[queue] ?? [];
    if (!Array.isArray(steps)) wrong.push(`${queue} is not an array`);
    else {
      for (const [index, { name, fn }] of steps.entries()) {
        const hollow = `${queue}[${index}] ('${name}') came back WITHOUT its fn — the hollow-queue crash is back`;
        expect(typeof fn === 'function', hollow);
      }
    }
  }
  for (const pointer of ['_pmsStarting', '_pmsStopping', '_boSet', '_deadBusCloser'] as const) {
    const set = plant[pointer];
    const ghost = `${pointer} points at a DETACHED CLONE of DG${set?.id}, not at plant.dg — the PMS would drive a ghost`;
    expect(!set || plant.dg.includes(set), ghost);
  }
  const supervised = plant.busLive || !plant.pmsAuto || plant._boActive;
  expect(supervised, 'the 6.6 kV bus is DEAD, the PMS is in AUTO and NOTHING is supervising the recovery — stranded');
  expect(plant.dg.length === 4, `plant.dg has ${plant.dg.length} generators, expected 4`);
  expect(Number.isFinite(plant.busVolt + plant.busFreq), 'bus volts/Hz are not finite numbers');
  expect(Number.isFinite(plant.tanks.hfoService), 'fuel tank levels did not survive');
  expect(Array.isArray(safety.alarms), 'safety.alarms is not an array');
  expect(Array.isArray(plant._boTried), '_boTried came back as something other than a list');
  return wrong;
}
