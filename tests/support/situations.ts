/** Ships in all kinds of situations: at sea, cold, in a blackout, and after each fault that can be set. */
import { FAULT_DRILLS } from '../../src/lessons/faults';
import { atSea, cold, ready, type TestShip } from './ship';
import { IS_SOAK } from './soak';

const after = (seconds: number, ship: TestShip): TestShip => {
  ship.run(seconds);
  return ship;
};

/** A ship whose main generators have all tripped; with `emergency` MANUAL the emergency generator stays off, too. */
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

/** All four generators have the same faults, so the short run takes those of one. */
const DRILLS = IS_SOAK ? FAULT_DRILLS : FAULT_DRILLS.filter(({ fault }) => !/^dg[134]/.test(fault));

/** Ships at sea with one fault each, after it has shown. */
export const WITH_FAULT: Readonly<Record<string, () => TestShip>> = Object.fromEntries(
  DRILLS.map(({ fault, prepare, provoke, within }) => [
    fault,
    () => {
      const ship = atSea();
      const { sim } = ship;
      prepare?.(sim, ship);
      ship.run(5);
      sim.faults[fault] = true;
      provoke?.(sim, ship);
      return after(within + 5, ship);
    },
  ]),
);
