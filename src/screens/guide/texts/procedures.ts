import { AUXILIARIES } from './auxiliaries';
import { BRIDGE } from './bridge';
import { DECK_AND_SAFETY } from './deck-and-safety';
import { ELECTRICAL } from './electrical';
import { MAIN_ENGINE } from './main-engine';
import { POLLUTION } from './pollution';
import type { Procedure } from './procedure-form';

/** Procedures of all machines, by the screen on which they are carried out, in the order of the menu. */
export const PROCEDURES: Readonly<Record<string, Procedure>> = {
  ...MAIN_ENGINE,
  ...ELECTRICAL,
  ...AUXILIARIES,
  ...POLLUTION,
  ...DECK_AND_SAFETY,
  ...BRIDGE,
};
