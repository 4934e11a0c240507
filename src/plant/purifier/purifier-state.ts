/** State of each purifier and of each service, fuel and lubricating oil. That of a service is derived from its purifiers. */
export type PurifierKind = 'fo' | 'lo';

const newMachine = (kind: PurifierKind, no: number) => ({
  no,
  kind,
  run: false,
  feed: false,
  heater: false,
  hours: 0,
  suc: true,
});
export type Purifier = ReturnType<typeof newMachine>;
export const newPurifiers = (kind: PurifierKind, count: number): Purifier[] =>
  Array.from({ length: count }, (_, index) => newMachine(kind, index + 1));

const newService = <Suction extends string>(feedTemp: number, heaterSet: number, suction: Suction) => ({
  running: false,
  heater: false,
  feedTemp, // °C
  backPressure: 0, // bar
  heaterSet, // °C
  suction,
  throughput: 0, // t/h
  machines: 0, // number that separate oil now
  bowlSludge: 0, // t
  sinceStart: 0, // s
  dischargeTimer: 0, // s
  discharging: false,
  _dis: 0, // s left of a discharge
  tripReason: null as string | null,
});
export const newFuelService = () => newService<'HFO' | 'LSHFO'>(60, 98, 'HFO');
export const newOilService = () => newService<'SUMP' | 'SETT'>(50, 90, 'SUMP');
export type PurifierService = ReturnType<typeof newFuelService> | ReturnType<typeof newOilService>;
