import type { Simulation } from '../../core/simulation';
import type { Winch } from '../../plant/deck/deck-state';
import { makeReadyToSail } from '../kit/line-ups';
import type { TrainingShip } from '../kit/training-ship';

/** Indices of windlass W1 and mooring winch M1. */
export const [W1, M1] = [0, 2];
export const windlass = ({ deck }: Simulation): Winch => deck.w[W1];
export const mooringWinch = ({ deck }: Simulation): Winch => deck.w[M1];

const HEAVE = 1;
const VEER = -1;

/** Moves a winch: selected at the panel, converter on, the windlass clutched to its chain, the brake off. */
function drive({ deck }: Simulation, i: number, way: typeof HEAVE | typeof VEER): void {
  const winch = deck.w[i];
  if (deck.sel !== i) deck.selectWinch(i);
  if (winch.vfd === 'OFF') deck.powerWinch(i);
  if (winch.autoTension) deck.toggleAuto(i);
  if (i === W1 && !winch.clutch) {
    winch.brake = true; // the clutch shifts only with the brake on
    deck.toggleClutch(i);
  }
  if (winch.brake) deck.toggleBrake(i);
  if (winch.dir !== way) deck.setDir(i, way);
}

/** These keep a winch doing one thing, whichever of its keys the trainee presses. For a step's `hold`. */
export const keepHeaving =
  (i: number) =>
  (sim: Simulation): void =>
    drive(sim, i, HEAVE);
export const keepVeering =
  (i: number) =>
  (sim: Simulation): void =>
    drive(sim, i, VEER);
export const keepOnBrake =
  (i: number) =>
  ({ deck }: Simulation): void => {
    if (deck.w[i].dir) deck.stopWinch(i);
    if (!deck.w[i].brake) deck.toggleBrake(i);
  };

/** Winch M1 is ready to heave a mooring line, and all others are at rest. */
export function prepareMooringWinch({ deck }: Simulation, ship: TrainingShip): void {
  makeReadyToSail(ship);
  deck.reset();
  deck.selectWinch(M1);
}
