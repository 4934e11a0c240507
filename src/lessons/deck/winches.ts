import type { Simulation } from '../../core/simulation';
import type { Winch } from '../../plant/deck/deck-state';
import type { Classroom } from '../kit/classroom';
import { lieStill } from '../kit/line-ups';

export const [ANCHOR, MOORING] = [0, 2];
export const w1 = ({ deck }: Simulation): Winch => deck.w[ANCHOR];
export const m1 = ({ deck }: Simulation): Winch => deck.w[MOORING];

const HEAVE = 1;
const VEER = -1;

/** Converter on, the windlass on its chain, the brake off, and moving that way. */
function drive({ deck }: Simulation, i: number, way: typeof HEAVE | typeof VEER): void {
  const winch = deck.w[i];
  if (winch.vfd === 'OFF') deck.powerWinch(i);
  if (i === ANCHOR && !winch.clutch) {
    winch.brake = true; // else the clutch does not shift
    deck.toggleClutch(i);
  }
  if (winch.brake) deck.toggleBrake(i);
  if (winch.dir !== way) deck.setDir(i, way);
}

/** What a winch does in a step, whichever of its keys is pressed. Each for a `hold`. */
export const heaves =
  (i: number) =>
  (sim: Simulation): void =>
    drive(sim, i, HEAVE);
export const veers =
  (i: number) =>
  (sim: Simulation): void =>
    drive(sim, i, VEER);
export const holdsByBrake =
  (i: number) =>
  ({ deck }: Simulation): void => {
    if (deck.w[i].dir) deck.stopWinch(i);
    if (!deck.w[i].brake) deck.toggleBrake(i);
  };

/** M1 is about to heave a mooring line, and nothing else on deck moves. */
export function atTheLine({ deck }: Simulation, room: Classroom): void {
  lieStill(room);
  deck.reset();
  deck.selectWinch(MOORING);
}
