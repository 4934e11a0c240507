import type { AirUnit } from '../air/air-unit';
import type { AirDef, EmcyDef, StarterDef } from './gsp-roster';

/** What lives behind a door. Nameplate and settings stand in the roster, at the same place of its list. */
export const NO_STEP = 99; // `iT` while no starting current flows

export type Contactor = 'open' | 'star' | 'gap' | 'delta' | 'closed';
export type Selector = 'AUTO' | 'MANU';

export const newStarter = ({ id }: StarterDef, sel: Selector | null) => ({
  id,
  running: false, // follows the contactor one step later
  amps: 0,
  tripped: false,
  tripReason: null as string | null,
  contactorState: 'open' as Contactor,
  transT: 0, // s in star, gap or delta
  ocrT: 0, // s above the pick-up of the overcurrent relay
  starting: false,
  iMult: 1, // the starting current now flowing: its peak as a multiple of rated current,
  iDur: 1, // its length in s,
  iT: NO_STEP, // and how long it has lasted
  opStop: false, // stopped by hand: no stand-by start until somebody puts it back into service
  sel, // selector on the door; null: none fitted
  _plantFlag: null as boolean | null, // the same machine's flag in its own plant, as last seen
  _runT: 0, // s since the contactor closed
});
export type Starter = ReturnType<typeof newStarter>;

export const newAirView = ({ id }: AirDef) => ({
  id,
  running: false,
  isLead: false,
  amps: 0,
  dischargeP: 0, // bar
  loPress: 0, // bar at the starter's oil pressure monitor
  tripped: false, // by that monitor
  tripReason: null as string | null,
  physTripped: false, // by the machine's own protection
  ocrT: 0, // s above the pick-up of the overcurrent relay
  _wasRun: false,
  _selSaved: null as AirUnit['sel'] | null, // selector of a machine that the lead's failure holds off
});
export type AirView = ReturnType<typeof newAirView>;

export const newEmcyUnit = ({ id }: EmcyDef) => ({
  id,
  running: false,
  amps: 0,
  tripped: false,
  tripReason: null as string | null,
  contactorState: 'open' as 'open' | 'closed',
  ocrT: 0, // s
  startCount: 0, // start orders since then, counted against the placard
  cooldownT: 0, // s until the compensating transformer is cold again
  lockedOut: false,
  starting: false,
  iT: NO_STEP, // s
});
export type EmcyUnit = ReturnType<typeof newEmcyUnit>;

export const newTransferPump = (tankLevel: number) => ({
  running: false,
  auto: true, // the level switches of its tank command it
  tankLevel, // %
  amps: 0,
  _stuckLogged: false,
  _spillLogged: false, // oil comes out on deck, and the log says so
});
export type TransferPump = ReturnType<typeof newTransferPump>;
