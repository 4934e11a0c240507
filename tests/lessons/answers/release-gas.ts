import { ER_ROWS } from '../../../src/panels/co2-plates';
import type { Answer } from '../exam-ship';

/** Follows the release plate line by line. */
export const releaseGas =
  (cabinet: 'fcs' | 'room'): Answer =>
  ({ sim }) => {
    sim.co2.erOpenDoor(cabinet);
    for (const { press } of ER_ROWS) press?.(sim.co2);
  };
