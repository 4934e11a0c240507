import { isLive } from '../../core/alarms/alarm-entry';
import type { FaultId } from '../../core/fault-id';
import type { Ship } from '../../core/ship';
import type { Simulation } from '../../core/simulation';

/** A ship that the caller steps. */
export interface Stage extends Ship {
  run(seconds: number): void;
  until(reached: () => unknown, within: number): unknown;
}
type Action = (sim: Simulation, ship: Stage) => void;

/** A fault that an instructor can inject, and how it shows on a ship at sea. */
export interface FaultDrill {
  readonly fault: FaultId;
  /** Code of the alarm that it raises, or a check of a reading if it raises none. */
  readonly shows: string | ((sim: Simulation) => boolean);
  readonly within: number; // s until it shows
  /** Puts the machine to work before the fault is set. */
  readonly use?: Action;
  /** The operation that makes the fault show. */
  readonly provoke?: Action;
  /** s that the trainee needs to find it, if nothing draws his attention to it. */
  readonly look?: number;
}

export const drill = (
  fault: FaultId,
  shows: FaultDrill['shows'],
  within: number,
  how: Pick<FaultDrill, 'use' | 'provoke' | 'look'> = {},
): FaultDrill => ({ fault, shows, within, ...how });

/** For a fault that shows only in the log. Only the two newest lines count, so that a new try after the repair can be checked. */
export const says =
  (line: RegExp) =>
  ({ events }: Simulation): boolean =>
    events.slice(0, 2).some(({ text }) => line.test(text));

export const standing = ({ safety }: Ship, code: string): boolean =>
  safety.alarms.some(entry => entry.code === code && isLive(entry));

export const hasShown = (ship: Ship, { shows }: FaultDrill): boolean =>
  typeof shows === 'string' ? standing(ship, shows) : shows(ship.sim);
