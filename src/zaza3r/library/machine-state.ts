/** The one language of colours in every 3D view. */
import type { Machine, MachineState } from './machine';
import { PAL } from './materials';

export function setMachineState(machine: Machine, state: MachineState): void {
  machine.state = state;
  machine.get('body')?.paint(PAL[state]);
}

/** Of a heating surface. */
export const HOT = 0xff7a3a;
/** The band round a heater. */
export const setHeating = (heater: Machine, on: boolean): void => heater.get('glow')?.paint(on ? HOT : PAL.cowl);
