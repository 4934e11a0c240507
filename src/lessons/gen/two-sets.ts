import { setFields } from '../../base/set-fields';
import { parallelDG, putToSea, runsOnBoard } from '../kit/line-ups';
import type { TrainingShip } from '../kit/training-ship';

/** At sea with DG1 alone on the bus, and the power management off. */
export function alone(ship: TrainingShip): void {
  putToSea(ship);
  ship.sim.plant.pmsAuto = false;
}

/** The same, with DG2 beside it on the bus. */
export function sharing(ship: TrainingShip): void {
  alone(ship);
  const { sim } = ship;
  setFields(runsOnBoard(sim.plant.dg[1]), { breaker: false, loadKw: 0 });
  parallelDG(sim, 1);
}
