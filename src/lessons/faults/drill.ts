import { isLive } from '../../core/alarms/alarm-entry';
import type { FaultId } from '../../core/fault-id';
import type { Ship } from '../../core/ship';
import type { Simulation } from '../../core/simulation';

/** A ship whose time the caller lets pass. */
export interface SteppedShip extends Ship {
  run(seconds: number): void;
  until(reached: () => unknown, within: number): unknown;
}
type Action = (sim: Simulation, ship: SteppedShip) => void;

/** A fault that an instructor can inject, and how it shows on a ship at sea. */
export interface FaultDrill {
  readonly fault: FaultId;
  /** Code of the alarm that it raises, or a check of a reading if it raises none. */
  readonly shows: string | ((sim: Simulation) => boolean);
  readonly within: number; // s until it shows
  /** Puts the machine to work before the fault is set. */
  readonly prepare?: Action;
  /** The operation that makes the fault show. */
  readonly provoke?: Action;
  /** s in which the trainee can look for it, if nothing draws his attention to it. */
  readonly searchTime?: number;
}

export const drill = (
  fault: FaultId,
  shows: FaultDrill['shows'],
  within: number,
  how: Pick<FaultDrill, 'prepare' | 'provoke' | 'searchTime'> = {},
): FaultDrill => ({ fault, shows, within, ...how });

/** For a fault that shows only in the log. Only the two newest lines count, so that a new try after the repair can be checked. */
export const logSays =
  (line: RegExp) =>
  ({ events }: Simulation): boolean =>
    events.slice(0, 2).some(({ text }) => line.test(text));

export const hasLiveAlarm = ({ safety }: Ship, code: string): boolean =>
  safety.alarms.some(entry => entry.code === code && isLive(entry));

export const faultShows = (ship: Ship, { shows }: FaultDrill): boolean =>
  typeof shows === 'string' ? hasLiveAlarm(ship, shows) : shows(ship.sim);
