import { fmt } from '../../../base/format';
import type { Simulation } from '../../../core/simulation';
import type { MachineState } from '../../../panels/machine-state';
import type { PageText } from '../../kit/dom';

/** State of the lamp: green, out, red, or `na`: grey, where there is only a value, as of a tank, a battery or a meter. */
export type RailState = 'run' | 'stop' | 'fault' | 'na';

/** One machine in the list. `at` is a selector for its place on the screen, where a click on the row leads. */
export type RailRow = readonly [name: PageText, state: RailState, value: string, at?: string];
export type RailList = (sim: Simulation) => readonly RailRow[];

/** The lamp of a machine that is in the drawing, too. Both show the same state. */
export const lampOf = (state: MachineState): RailState =>
  state === 'flt' ? 'fault' : state === 'off' ? 'stop' : 'run';

/** The lamp of a machine that counts as stopped while `ready`: switched on, but waiting for its plant to turn it. */
export const lampWhileTurning = (state: MachineState): RailState => (state === 'ready' ? 'stop' : lampOf(state));

/**
 * The lamp of something that does not run, such as a tank or a battery: red while its alarm condition lasts, otherwise grey.
 */
export const faultLamp = (failed: unknown): RailState => (failed ? 'fault' : 'na');

/** The lamp of a machine that has no state in its plant's panel. */
export const machineLamp = (running: unknown, fault?: unknown): RailState =>
  fault ? 'fault' : running ? 'run' : 'stop';

/** The lamp of a breaker: red in fault, otherwise lit while its contacts are closed. Amber in the drawing does not count. */
export const breakerLamp = (state: MachineState, closed: boolean): RailState => machineLamp(closed, state === 'flt');

/** "4.8 bar", or a dash where the instrument has no signal. */
export function withUnit(value: number | null, decimals: number, unit: string): string {
  return value === null || !Number.isFinite(value) ? '—' : `${fmt(value, decimals)} ${unit}`;
}

/** Selector of a machine in the drawing, or of its key. */
export const atDevice = (id: string): string => `[data-dev="${id}"]`;
/** Selector of a reading in the drawing, for a machine without a symbol there. */
export const atValue = (id: string): string => `[data-val="${id}"]`;
/** Selector of a reading in a panel. */
export const atTile = (id: string): string => `[data-tile="${id}"]`;
