/** What a machine shows on every face of the ship. */
export type MachineState = 'run' | 'off' | 'flt' | 'ready';

/** The state of a machine from its two usual truths; a fault shows whether it runs or not. */
export const machineState = (running: unknown, fault?: unknown): MachineState =>
  fault ? 'flt' : running ? 'run' : 'off';

/** A generator is in service on its bus. One that turns without it is live all the same: amber. */
export const generatorState = (onBus: unknown, turns: unknown, tripped: unknown): MachineState =>
  tripped ? 'flt' : onBus ? 'run' : turns ? 'ready' : 'off';

/** Of several machines that share one lamp: a fault wins, then one that runs. */
export const jointState = (...states: readonly MachineState[]): MachineState =>
  (['flt', 'run', 'ready'] as const).find(state => states.includes(state)) ?? 'off';

/** Which of a pair runs: "No.1", "No.1+No.2", or nothing. */
export const whichOf = (one: boolean, two: boolean): string => [one && 'No.1', two && 'No.2'].filter(Boolean).join('+');
