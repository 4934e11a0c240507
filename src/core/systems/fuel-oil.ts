/** Fuel booster loop of the main engine. Its record also holds the fuel service of the generator engines. */
import type { Simulation } from '../simulation';

export const newFuelOil = () => ({
  sup1: false,
  sup2: false,
  supplyPump: false, // derived from the two above
  circ1: false,
  circ2: false,
  circPump: false, // derived from the two above
  heater: false,
  mode: 'MDO' as 'MDO' | 'HFO',
  pressure: 0, // bar in the booster rail
  supPress: 0, // bar after the supply pumps
  temp: 35, // °C
  viscosity: 14, // cSt
  filterDp: 0.25, // bar
  consumption: 0, // t/day
  hfoGrade: 'HFO' as 'HFO' | 'LSHFO',
  servLevel: 75, // %
  servSuction: true,
  servName: 'HFO SERV(P)',
  filterSel: 'A' as 'A' | 'B',
  filterDpBias: 0, // bar of fouling
  filterFreshTimer: 0, // s
  bypassOpen: false,
  supSuction: true,
  supDisch: true,
  circSuction: true,
  circDisch: true,
  fmBypass: false,
  heaterBypass: false,
  returnValve: true,
  mgoSel: 'MGO' as 'MGO' | 'LSMGO',
  geMode: 'HFO' as 'HFO' | 'MGO',
  geMgoSel: 'MGO' as 'MGO' | 'LSMGO',
  geMgoPump: false,
  geEmcyMgoPump: false,
  gePress: 6.0, // bar
  geTemp: 150, // °C
  geVisc: 13, // cSt
  geFeeding: true,
  geFeedBy: 'gsp' as 'gsp' | 'mgo' | 'emcy' | null,
  geDriveAir: 8, // bar
  oe405: true,
  oe059: true,
});
export type FuelOil = ReturnType<typeof newFuelOil>;

/** The valves of the booster loop that an operator opens and shuts. */
export type FuelValve =
  'supSuction' | 'supDisch' | 'circSuction' | 'circDisch' | 'fmBypass' | 'heaterBypass' | 'returnValve';

export function foTogglePump(_sim: Simulation, _group: string, _idx: number): void {}

export function foChangeoverFilter(_sim: Simulation): void {}

export function foSelfCleanFilter(_sim: Simulation): void {}

export function foSetGrade(_sim: Simulation, _grade: string): void {}

export function foToggleValve(_sim: Simulation, _key: FuelValve, _tag: string, _name: string): void {}

export function foSetMgoSource(_sim: Simulation, _sel: string): void {}

export function tickFuelOil(_sim: Simulation, _dt: number): void {}

export function foToggleBypass(_sim: Simulation): void {}
