/** The ship as she is when things are not as they should be: dark, cold, after each fault that an instructor can set. */
import { FAULT_DRILLS } from '../../src/lessons/faults';
import { atSea, cold, ready, type TestShip } from './ship';
import { FULL } from './soak';

const after = (seconds: number, ship: TestShip): TestShip => {
  ship.run(seconds);
  return ship;
};

/** Every main generator has tripped, and nobody starts another one; the emergency generator may be away from its post, too. */
function dark(seconds: number, emergency: 'AUTO' | 'MANUAL' = 'AUTO'): TestShip {
  const ship = after(30, atSea());
  const { plant } = ship.sim;
  plant.eg.mode = emergency;
  plant.pmsAuto = false;
  for (const set of plant.dg) plant.tripDG(set, 'test of a blackout');
  return after(seconds, ship);
}

export const SITUATIONS: Readonly<Record<string, () => TestShip>> = {
  'at sea': () => after(30, atSea()),
  'ready for sea': () => after(30, ready()),
  'a cold ship': () => after(30, cold()),
  'the first seconds of a blackout': () => dark(3),
  'a blackout': () => dark(120),
  'no board alive': () => dark(120, 'MANUAL'),
};

/** The four generator sets fail alike. */
const DRILLS = FULL ? FAULT_DRILLS : FAULT_DRILLS.filter(({ fault }) => !/^dg[134]/.test(fault));

/** At sea with one fault, when it has shown. */
export const FAULTY: Readonly<Record<string, () => TestShip>> = Object.fromEntries(
  DRILLS.map(({ fault, use, provoke, within }) => [
    fault,
    () => {
      const ship = atSea();
      const { sim } = ship;
      use?.(sim, ship);
      ship.run(5);
      sim.faults[fault] = true;
      provoke?.(sim, ship);
      return after(within + 5, ship);
    },
  ]),
);
