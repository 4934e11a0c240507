import { DECK_AND_CABIN_DRILLS } from './deck-and-cabins';
import type { FaultDrill } from './drill';
import { ENGINE_SYSTEM_DRILLS } from './engine-systems';
import { GENERATOR_DRILLS } from './generators';
import { MAIN_ENGINE_DRILLS } from './main-engine';
import { SAFETY_AND_BRIDGE_DRILLS } from './safety-and-bridge';
import { STEAM_AND_PURIFIER_DRILLS } from './steam-and-purifiers';
import { SWITCHBOARD_DRILLS } from './switchboards';
import { WATER_AND_WASTE_DRILLS } from './water-and-waste';

/** Every fault of the ship, and how it shows. The files are divided like those of `lessons/fixes` and `tests/plant/faults`. */
export const FAULT_DRILLS: readonly FaultDrill[] = [
  ...GENERATOR_DRILLS,
  ...ENGINE_SYSTEM_DRILLS,
  ...MAIN_ENGINE_DRILLS,
  ...SWITCHBOARD_DRILLS,
  ...STEAM_AND_PURIFIER_DRILLS,
  ...WATER_AND_WASTE_DRILLS,
  ...DECK_AND_CABIN_DRILLS,
  ...SAFETY_AND_BRIDGE_DRILLS,
];
