import { STG_DATA } from './steer-tables';

/** One of the four pump units. Its supply and its type of starter are in `STG_DATA`. */
export const newPowerUnit = (_: unknown, i: number) => ({
  no: i + 1,
  run: false,
  ready: false, // running, and past its start delay
  readyT: 0, // s since the start
  readyNeed: STG_DATA.readyS as number, // s of delay after this start
  tripped: false,
  overload: false,
  noVolt: false, // stopped because its board went dead
  wasRunning: false, // restarts when its supply returns
  relief: null as number | null, // number of the unit that is to take over from it
  locked: false, // hydraulic lock
  lockAlarm: false,
  discT: 0, // s for which it has not followed a command
  hunt: 0, // s of running while locked
});
export type PowerUnit = ReturnType<typeof newPowerUnit>;

export const newSump = () => ({ level: 100, low: false, filling: false }); // %

export type SteeringMethod = 'FU' | 'NFU' | 'LOCAL';

export const LEVER_ANGLES = { hardport: -35, port: -15, mid: 0, stbd: 15, hardstbd: 35 } as const; // °
export type LeverOrder = keyof typeof LEVER_ANGLES;
