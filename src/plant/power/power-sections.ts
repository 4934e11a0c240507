/**
 * Which sets are on which bus section. Section A is 6.6 kV bus No.1 with DG1 and DG2, section B is bus No.2 with DG3 and DG4;
 * the bus tie joins them. Its state is always read from the high-voltage board, never copied.
 */
import type { Plant } from './power';
import type { GeneratorSet, Section } from './power-state';

/** Sets that share one frequency and one load. */
export interface ElectricalGroup {
  readonly hasA: boolean;
  readonly hasB: boolean;
}
const WHOLE_BOARD: readonly ElectricalGroup[] = [{ hasA: true, hasB: true }];
const TWO_BOARDS: readonly ElectricalGroup[] = [
  { hasA: true, hasB: false },
  { hasA: false, hasB: true },
];

export const electricalGroups = (plant: Plant): readonly ElectricalGroup[] =>
  plant.tieClosed() ? WHOLE_BOARD : TWO_BOARDS;
export const inGroup = (group: ElectricalGroup, set: GeneratorSet): boolean => (set.id <= 2 ? group.hasA : group.hasB);

/** The electrical group to which this section belongs now. */
export const groupOfSection = (plant: Plant, sec: Section): ElectricalGroup =>
  electricalGroups(plant)[plant.tieClosed() || sec === 'A' ? 0 : 1];

/** The section of a set; `id` counts from 1. */
export const sectionOfSet = (set: GeneratorSet): Section => (set.id <= 2 ? 'A' : 'B');

/** Running at speed, connected or not. */
export const isTurning = ({ state }: GeneratorSet): boolean => state === 'RUNNING' || state === 'COOLDOWN';
export const isConnected = (set: GeneratorSet): boolean => set.breaker && set.state === 'RUNNING';

export function connectedCount(plant: Plant, group?: ElectricalGroup): number {
  let count = 0;
  for (const set of plant.dg) if (isConnected(set) && (!group || inGroup(group, set))) count++;
  return count;
}

export function anyConnectedOn(plant: Plant, sec: Section): boolean {
  const first = sec === 'A' ? 0 : 2;
  return isConnected(plant.dg[first]) || isConnected(plant.dg[first + 1]);
}

/** True if the 440 V main board is live. Until the switchboards have been created, it follows the 6.6 kV bus. */
export const lvBoardLive = (plant: Plant): boolean => plant.sim.hv?.lv.live ?? plant.busLive;
