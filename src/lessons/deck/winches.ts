import type { Simulation } from '../../core/simulation';
import type { Winch } from '../../plant/deck/deck-state';

export const [ANCHOR, MOORING] = [0, 2];
export const w1 = ({ deck }: Simulation): Winch => deck.w[ANCHOR];
export const m1 = ({ deck }: Simulation): Winch => deck.w[MOORING];
