import type { Simulation } from '../../core/simulation';
import type { Winch } from '../../plant/deck/deck-state';
import { lieStill } from '../kit/line-ups';
import type { TrainingShip } from '../kit/training-ship';

export const [ANCHOR, MOORING] = [0, 2];
export const w1 = ({ deck }: Simulation): Winch => deck.w[ANCHOR];
export const m1 = ({ deck }: Simulation): Winch => deck.w[MOORING];

const HEAVE = 1;
const VEER = -1;

/** Moves a winch: converter on, the windlass clutched to its chain, the brake off. */
function drive({ deck }: Simulation, i: number, way: typeof HEAVE | typeof VEER): void {
  const winch = deck.w[i];
  if (winch.vfd === 'OFF') deck.powerWinch(i);
  if (i === ANCHOR && !winch.clutch) {
    winch.brake = true; // the clutch shifts only with the brake on
    deck.toggleClutch(i);
  }
  if (winch.brake) deck.toggleBrake(i);
  if (winch.dir !== way) deck.setDir(i, way);
}

/** These keep a winch doing one thing, whichever of its keys the trainee presses. For a step's `hold`. */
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

/** Winch M1 is ready to heave a mooring line, and all others are at rest. */
export function atTheLine({ deck }: Simulation, ship: TrainingShip): void {
  lieStill(ship);
  deck.reset();
  deck.selectWinch(MOORING);
}
