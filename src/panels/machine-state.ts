/** What a machine shows on every face of the ship. */
export type MachineState = 'run' | 'off' | 'flt' | 'ready';

/** The state of a machine from its two usual truths; a fault shows whether it runs or not. */
export const machineState = (running: unknown, fault?: unknown): MachineState =>
  fault ? 'flt' : running ? 'run' : 'off';
