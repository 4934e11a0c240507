import { STG_DATA } from './steer-tables';

/** One of the four pump units. What feeds and starts it stands in `STG_DATA`. */
export const newUnit = (_: unknown, i: number) => ({
  no: i + 1,
  run: false,
  ready: false, // running, and past its start delay
  readyT: 0, // s since the start
  readyNeed: STG_DATA.readyS as number, // s of delay after this start
  tripped: false,
  overload: false,
  noVolt: false, // dropped off a dead board
  wasRunning: false, // comes back with its supply
  relief: null as number | null, // number of the unit that is to take over from it
  locked: false, // hydraulic lock
  lockAlarm: false,
  discT: 0, // s of command without an answer
  hunt: 0, // s of running against a lock
});
export type PowerUnit = ReturnType<typeof newUnit>;

export const newSump = () => ({ level: 100, low: false, filling: false }); // %

export type SteeringMethod = 'FU' | 'NFU' | 'LOCAL';

export const LEVER = { hardport: -35, port: -15, mid: 0, stbd: 15, hardstbd: 35 } as const; // °
export type LeverOrder = keyof typeof LEVER;
