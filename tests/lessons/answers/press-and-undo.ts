import type { ExamShip } from '../exam-ship';

/** Presses a key and undoes it after some seconds, by default with the same key. */
export function pressAndUndo(ship: ExamShip, press: () => unknown, seconds = 0.4, undo = press): void {
  press();
  ship.run(seconds);
  undo();
}
