/** Parts that cannot be tapped: the set's bed, whose stripe shows a start from afar, and the supports of silencers and tank. */
import type { Simulation } from '../../core/simulation';
import { spinning, states } from '../../panels/eg-panel';
import { PAL } from '../../zaza3r/library/materials';
import type { Scenery } from '../../zaza3r/live/live-spec';
import { FACING_VIEWER, SILENCERS_X, TANK_AT } from './eg-layout';
import { BEDPLATE, STANCHION, TANK_STAND } from './genset.parts';

function stripeColour(ship: Simulation): number {
  const { eg } = ship.plant;
  if (states(ship).engine === 'flt') return PAL.fault;
  if (eg.state === 'RUNNING') return PAL.run;
  return spinning(eg) ? PAL.warn : PAL.stop;
}

export const EG_SCENERY: readonly Scenery[] = [
  { kind: 'foundation', shape: BEDPLATE, at: [0, 0, 0], colours: { stripe: stripeColour } },
  { kind: 'foundation', shape: TANK_STAND, at: [TANK_AT[0], 0, TANK_AT[2]] },
  ...SILENCERS_X.map((x): Scenery => ({ shape: STANCHION, at: [x, 0, 1], turn: FACING_VIEWER })),
];
