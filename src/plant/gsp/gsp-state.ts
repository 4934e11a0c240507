/**
 * State of the motors in the panels. Their nameplates have the same index in the tables of `gsp-roster`.
 */
import type { AirCompressor } from '../air/air-compressor';
import type { AirDef, EmcyDef, StarterDef } from './gsp-roster';

export const NO_STARTING_CURRENT = 99; // `iT` while no starting current flows

type Contactor = 'open' | 'star' | 'gap' | 'delta' | 'closed';
export type StarterSelector = 'AUTO' | 'MANU';

export const newStarter = ({ id }: StarterDef, sel: StarterSelector | null) => ({
  id,
  running: false, // follows the contactor one step later
  amps: 0,
  tripped: false,
  tripReason: null as string | null,
  contactorState: 'open' as Contactor,
  transT: 0, // s in star, gap or delta
  ocrT: 0, // s above the pick-up of the overcurrent relay
  starting: false,
  iMult: 1, // peak of the present starting current, as a multiple of rated current
  iDur: 1, // s, length of that current
  iT: NO_STARTING_CURRENT, // s since it began
  opStop: false, // stopped by hand: no automatic start until it is put back into service
  sel, // selector on the door; null if there is none
  _plantFlag: null as boolean | null, // running flag of the same machine in its own plant, at the last step
  _runT: 0, // s since the contactor closed
});
export type Starter = ReturnType<typeof newStarter>;

export const newAirStarter = ({ id }: AirDef) => ({
  id,
  running: false,
  isLead: false,
  amps: 0,
  dischargeP: 0, // bar
  loPress: 0, // bar at the starter's oil pressure monitor
  tripped: false, // low oil pressure or overcurrent
  tripReason: null as string | null,
  physTripped: false, // by the machine's own protection
  ocrT: 0, // s above the pick-up of the overcurrent relay
  _wasRun: false,
  _selSaved: null as AirCompressor['sel'] | null, // selector position before the lead's failure held it at OFF
});
export type AirStarter = ReturnType<typeof newAirStarter>;

export const newEmcyUnit = ({ id }: EmcyDef) => ({
  id,
  running: false,
  amps: 0,
  tripped: false,
  tripReason: null as string | null,
  contactorState: 'open' as 'open' | 'closed',
  ocrT: 0, // s
  startCount: 0, // start orders since the transformer was cold
  cooldownT: 0, // s until the compensating transformer is cold again
  lockedOut: false,
  starting: false,
  iT: NO_STARTING_CURRENT, // s
});
export type EmcyUnit = ReturnType<typeof newEmcyUnit>;

export const newTransferPump = (tankLevel: number) => ({
  running: false,
  auto: true, // controlled by the level switches of its tank
  tankLevel, // %
  amps: 0,
  _stuckLogged: false,
  _spillLogged: false, // already logged: oil comes out on deck
});
export type TransferPump = ReturnType<typeof newTransferPump>;
