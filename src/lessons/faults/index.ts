import { AUXILIARY_DRILLS } from './auxiliary-faults';
import { BRIDGE_DRILLS } from './bridge-faults';
import type { FaultDrill } from './drill';
import { ENGINE_DRILLS } from './engine-faults';
import { POWER_DRILLS } from './power-faults';

/** Every fault of the ship, and how it comes to show. */
export const FAULT_DRILLS: readonly FaultDrill[] = [
  ...ENGINE_DRILLS,
  ...POWER_DRILLS,
  ...AUXILIARY_DRILLS,
  ...BRIDGE_DRILLS,
];
