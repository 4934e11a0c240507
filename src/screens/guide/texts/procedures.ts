import { AUXILIARY_PROCEDURES } from './auxiliaries';
import { BRIDGE_PROCEDURES } from './bridge';
import { DECK_AND_SAFETY_PROCEDURES } from './deck-and-safety';
import { ELECTRICAL_PROCEDURES } from './electrical';
import { MAIN_ENGINE_PROCEDURES } from './main-engine';
import { POLLUTION_PROCEDURES } from './pollution';
import type { Procedure } from './procedure';

/** Procedures of all machines, by the screen on which they are carried out, in the order of the menu. */
export const PROCEDURES: Readonly<Record<string, Procedure>> = {
  ...MAIN_ENGINE_PROCEDURES,
  ...ELECTRICAL_PROCEDURES,
  ...AUXILIARY_PROCEDURES,
  ...POLLUTION_PROCEDURES,
  ...DECK_AND_SAFETY_PROCEDURES,
  ...BRIDGE_PROCEDURES,
};
