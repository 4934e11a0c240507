/** The one language of colours in every 3D view. */
import type { Machine, MachineState } from './machine';
import { PAL } from './materials';

export function setMachineState(machine: Machine, state: MachineState): void {
  machine.state = state;
  machine.get('body')?.paint(PAL[state]);
}
