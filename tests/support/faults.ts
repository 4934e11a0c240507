import { expect } from 'vitest';
import { isLive } from '../../src/core/alarms/alarm-entry';
import type { Simulation } from '../../src/core/simulation';
import { atSea, type TestShip } from './ship';

/** A fault that an instructor injects: how it shows on a ship at sea, and how the plant comes back. */
export interface FaultCase {
  readonly fault: string;
  /** Puts to work what the fault spoils. */
  readonly use?: (sim: Simulation) => void;
  /** What somebody must do for the fault to be noticed. */
  readonly provoke?: (sim: Simulation) => void;
  /** The alarm that tells it, or a reading where no alarm does. */
  readonly shows: string | ((sim: Simulation) => boolean);
  readonly within: number; // s
  /** What is done after the repair. */
  readonly reset?: (sim: Simulation, ship: TestShip) => void;
  readonly well?: (sim: Simulation) => boolean;
  readonly after: number; // s at most
}

export const standing = ({ safety }: TestShip, code: string): boolean =>
  safety.alarms.some(entry => entry.code === code && isLive(entry));

export function showsAndRecovers({ fault, use, provoke, shows, within, reset, well, after }: FaultCase): void {
  const ship = atSea();
  const { sim } = ship;
  const shown = () => (typeof shows === 'string' ? standing(ship, shows) : shows(sim));
  use?.(sim);
  ship.run(5);
  expect(shown(), 'before the fault').toBe(false);
  sim.faults[fault] = true;
  provoke?.(sim);
  ship.until(shown, within);
  sim.faults[fault] = false;
  reset?.(sim, ship);
  ship.until(() => !shown() && (!well || well(sim)), after);
}
