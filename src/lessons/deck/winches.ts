import type { Simulation } from '../../core/simulation';
import type { Winch } from '../../plant/deck/deck-state';
import type { Classroom } from '../kit/classroom';
import { lieStill } from '../kit/line-ups';

export const [ANCHOR, MOORING] = [0, 2];
export const w1 = ({ deck }: Simulation): Winch => deck.w[ANCHOR];
export const m1 = ({ deck }: Simulation): Winch => deck.w[MOORING];

/** M1 heaves a mooring line, and nothing else on deck moves. */
export function heaveLine({ deck }: Simulation, room: Classroom): void {
  lieStill(room);
  deck.reset();
  deck.selectWinch(MOORING);
  deck.powerWinch(MOORING);
  deck.toggleBrake(MOORING);
  deck.heave(MOORING);
}
