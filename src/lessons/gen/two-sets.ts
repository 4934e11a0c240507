import { setFields } from '../../base/set-fields';
import type { Classroom } from '../kit/classroom';
import { parallelDG, putToSea, runsOnBoard } from '../kit/line-ups';

/** At sea with DG1 alone on the bus, and the power management off. */
export function alone(room: Classroom): void {
  putToSea(room);
  room.sim.plant.pmsAuto = false;
}

/** The same, with DG2 beside it on the bus. */
export function sharing(room: Classroom): void {
  alone(room);
  const { sim } = room;
  setFields(runsOnBoard(sim.plant.dg[1]), { breaker: false, loadKw: 0 });
  parallelDG(sim, 1);
}
