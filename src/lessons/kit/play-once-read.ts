import type { Step } from './lesson';
import type { TrainingShip } from './training-ship';

const PAUSE = 1; // s of silence after which title and text have both been read

/**
 * Plays a 3D sequence that explains itself aloud, once the step has been read. If no voice reads, it begins after a second. The
 * step stays for `lasts` seconds at least.
 */
export function playOnceRead(lasts: number, play: (ship: TrainingShip) => void): Pick<Step, 'act' | 'tick' | 'lasts'> {
  let silence = 0;
  let played = false;
  return {
    lasts,
    act: () => {
      silence = 0;
      played = false;
    },
    tick: (sim, seconds, ship) => {
      silence = sim.page.speaking() ? 0 : silence + seconds;
      if (played || silence < PAUSE) return;
      played = true;
      play(ship);
    },
  };
}
