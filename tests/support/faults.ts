import { expect } from 'vitest';
import { isLive } from '../../src/core/alarms/alarm-entry';
import type { Simulation } from '../../src/core/simulation';
import { atSea, type TestShip } from './ship';

/** A fault that an instructor injects: how it shows on a ship at sea, and how the plant comes back. */
export interface FaultCase {
  readonly fault: string;
  /** Puts to work what the fault spoils. */
  readonly use?: (sim: Simulation, ship: TestShip) => void;
  /** What somebody must do for the fault to be noticed. */
  readonly provoke?: (sim: Simulation, ship: TestShip) => void;
  /** The alarm that tells it, or a reading where no alarm does. */
  readonly shows: string | ((sim: Simulation) => boolean);
  readonly within: number; // s
  /** What is done after the repair. */
  readonly reset?: (sim: Simulation, ship: TestShip) => void;
  readonly well?: (sim: Simulation) => boolean;
  readonly after: number; // s at most
  /** Puts back what was used. */
  readonly stow?: (sim: Simulation) => void;
  /** Alarms that still stand a quarter of an hour later, and why. */
  readonly leaves?: Readonly<Record<string, string>>;
}

/** A fault that only the log tells, and that does not come when the order is given again after the repair. */
export const says =
  (line: RegExp) =>
  ({ events }: Simulation): boolean =>
    events.slice(0, 2).some(({ text }) => line.test(text));

const QUIET_WITHIN = 15; // min

export const standing = ({ safety }: TestShip, code: string): boolean =>
  safety.alarms.some(entry => entry.code === code && isLive(entry));

export function showsAndRecovers(row: FaultCase): void {
  const { fault, use, provoke, shows, within, reset, well, after, stow, leaves = {} } = row;
  const ship = atSea();
  const { sim, safety } = ship;
  const shown = () => (typeof shows === 'string' ? standing(ship, shows) : shows(sim));
  use?.(sim, ship);
  ship.run(5);
  expect(shown(), 'before the fault').toBe(false);
  sim.faults[fault] = true;
  provoke?.(sim, ship);
  ship.until(shown, within);
  sim.faults[fault] = false;
  reset?.(sim, ship);
  ship.until(() => !shown() && (!well || well(sim)), after);
  stow?.(sim);

  const left = () => [...new Set(safety.alarms.filter(isLive).map(({ code }) => code))].sort();
  const expected = Object.keys(leaves).sort();
  for (let minute = 0; minute < QUIET_WITHIN && left().join() !== expected.join(); minute++) {
    sim.comms.bnwasReset();
    ship.run(60);
  }
  expect(left(), 'alarms that still stand').toEqual(expected);
}
