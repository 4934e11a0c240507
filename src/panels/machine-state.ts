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

/** What one key says of a pair: which of them runs, "No.1+No.2" or nothing, and which has tripped. */
export function pairSays(...pair: readonly MachineState[]): string {
  const those = (state: MachineState): string =>
    pair.flatMap((one, i) => (one === state ? `No.${i + 1}` : [])).join('+');
  const tripped = those('flt');
  return [those('run'), tripped && `${tripped} TRIPPED`].filter(Boolean).join(' · ');
}
