import { setFields } from '../../base/set-fields';
import { parallelDG, putSetOnBoard, putToSea } from '../kit/line-ups';
import type { TrainingShip } from '../kit/training-ship';

/** At sea with DG1 alone on the bus, and the power management off. */
export function runDg1Alone(ship: TrainingShip): void {
  putToSea(ship);
  ship.sim.plant.pmsAuto = false;
}

/** The same, with DG2 beside it on the bus. */
export function runDg1AndDg2(ship: TrainingShip): void {
  runDg1Alone(ship);
  const { sim } = ship;
  setFields(putSetOnBoard(sim.plant.dg[1]), { breaker: false, loadKw: 0 });
  parallelDG(sim, 1);
}
