import { expect } from 'vitest';
import { isLive } from '../../src/core/alarms/alarm-entry';
import type { Simulation } from '../../src/core/simulation';
import { type FaultDrill, faultShows } from '../../src/lessons/faults/drill';
import { atSea, type TestShip } from './ship';

/** How the plant recovers after a fault has been repaired. */
export interface Recovery {
  /** What the operator does after the repair. */
  readonly reset?: (sim: Simulation, ship: TestShip) => void;
  /** Another condition for the plant to count as recovered. */
  readonly isWell?: (sim: Simulation) => boolean;
  readonly after: number; // s at most
  /** Undoes what `prepare` has set up. */
  readonly undo?: (sim: Simulation) => void;
  /** Alarms that still stand a quarter of an hour later, and why. */
  readonly remainingAlarms?: Readonly<Record<string, string>>;
}
export type Recoveries = Readonly<Record<string, Recovery>>;

const QUIET_WITHIN = 15; // min

export function showsAndRecovers(row: FaultDrill & Recovery): void {
  const { fault, prepare, provoke, within, reset, isWell, after, undo, remainingAlarms = {} } = row;
  const ship = atSea();
  const { sim, safety } = ship;
  const shown = () => faultShows(ship, row);
  prepare?.(sim, ship);
  ship.run(5);
  expect(shown(), 'before the fault').toBe(false);
  sim.faults[fault] = true;
  provoke?.(sim, ship);
  ship.until(shown, within);
  sim.faults[fault] = false;
  reset?.(sim, ship);
  ship.until(() => !shown() && (!isWell || isWell(sim)), after);
  undo?.(sim);

  const left = () => [...new Set(safety.alarms.filter(isLive).map(({ code }) => code))].sort();
  const expected = Object.keys(remainingAlarms).sort();
  for (let minute = 0; minute < QUIET_WITHIN && left().join() !== expected.join(); minute++) {
    sim.comms.bnwasReset();
    ship.run(60);
  }
  expect(left(), 'alarms that still stand').toEqual(expected);
}
