/** Colours that show the state of machines, the same in every 3D view. */
import type { BodyState, Machine } from './machine';
import { PAL } from './materials';

export function setMachineState(machine: Machine, state: BodyState): void {
  machine.state = state;
  machine.get('body')?.paint(PAL[state]);
}

/** Colour of a heating surface that is on. */
export const HEATING_COLOUR = 0xff7a3a;
/** Colours the band round a heater. */
export const setHeating = (heater: Machine, on: boolean): void =>
  heater.get('glow')?.paint(on ? HEATING_COLOUR : PAL.cowl);
