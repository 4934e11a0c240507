import type { FaultId } from '../../core/fault-id';
import type { Simulation } from '../../core/simulation';
import type { Fault } from '../kit/tables';
import { DG_DATA } from './power-tables';

/** Faults of a generator set. Their ids begin with the set: dg1LoLeak, dg3PrelubeFail. */
const SET_FAULTS = {
  PrelubeFail: 'prelubrication pressure will not build (PAL25)',
  Governor: 'governor runs away — overspeed',
  LoLeak: 'lub. oil leak — low pressure, down to a trip as load comes on',
  PreheatFail: 'jacket-water preheater failure (cold standby)',
  HtValve: 'HT thermostat stuck toward bypass',
  CoolerFoul: 'HT cooler fouled',
  TcLoLow: 'turbocharger lub. oil pressure low',
  Injector: 'injector failure on cylinder No.5',
  LoTempHigh: 'lub. oil inlet temperature high',
  NozzleCoolFail: 'nozzle cooling water failure',
  FoFilterFoul: 'FO duplex filter clogging',
  LoFilterFoul: 'LO duplex filter clogging',
  TcSurge: 'turbocharger fouling until it surges',
  OilMist: 'crankcase oil mist',
  CylLubeFail: 'cylinder lubricator flow lost',
} as const;
export type SetFault = keyof typeof SET_FAULTS;
export type SetFaultId = `dg${1 | 2 | 3 | 4}${SetFault}`;

const SETS = Array.from({ length: DG_DATA.count }, (_, index) => index + 1);
const suffixes = Object.keys(SET_FAULTS) as SetFault[];

/** The fault ids of each set, built once because every step needs them. */
export const DG_FAULT_IDS = SETS.map(
  n => Object.fromEntries(suffixes.map(suffix => [suffix, `dg${n}${suffix}`])) as Record<SetFault, SetFaultId>,
);

export type SetFaults = Readonly<Record<SetFault, boolean>>;
const noFaults = () => Object.fromEntries(suffixes.map(suffix => [suffix, false])) as Record<SetFault, boolean>;
const HEALTHY: SetFaults = noFaults();
const activeFaults = noFaults();
const FAULT_BY_ID = DG_FAULT_IDS.map(ids => new Map<string, SetFault>(suffixes.map(suffix => [ids[suffix], suffix])));

/**
 * The active faults of a set. The result is valid only until the next call. It reads the ship's active faults, nearly always
 * none, instead of looking up sixty ids in every step.
 */
export function faultsOfSet(faults: Simulation['faults'], no: number): SetFaults {
  let result = HEALTHY;
  for (const id in faults) {
    const fault = faults[id as FaultId] && FAULT_BY_ID[no - 1].get(id);
    if (!fault) continue;
    if (result === HEALTHY) result = Object.assign(activeFaults, HEALTHY);
    activeFaults[fault] = true;
  }
  return result;
}

export const POWER_FAULTS: readonly Fault[] = [
  ...SETS.flatMap(n =>
    suffixes.map(id => ({ id: DG_FAULT_IDS[n - 1][id], label: `DG${n} ${SET_FAULTS[id]}`, sys: 'DG' })),
  ),
  { id: 'blackoutTrip', label: 'BLACKOUT — all generator breakers trip', sys: 'ELEC' },
  { id: 'reeferSurge', label: 'Reefer surge — 2,600 kW more on the reefer switchboard', sys: 'ELEC' },
  { id: 'purBowlLeak', label: 'FO purifier bowl does not close (oil to sludge)', sys: 'PURIF' },
  { id: 'purHeaterFail', label: 'Purifier feed heaters failed', sys: 'PURIF' },
];
