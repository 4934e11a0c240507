/** State of a machine on all screens and in all rooms. `ready` is amber: no fault, but not in normal service either. */
export type MachineState = 'run' | 'off' | 'flt' | 'ready';

/** State of a machine that runs or not. A fault takes precedence. */
export const machineState = (running: unknown, fault?: unknown): MachineState =>
  fault ? 'flt' : running ? 'run' : 'off';

/** State of a generator: running once it is on its bus. If it only turns it is live all the same, so it is amber. */
export const generatorState = (onBus: unknown, turns: unknown, tripped: unknown): MachineState =>
  tripped ? 'flt' : onBus ? 'run' : turns ? 'ready' : 'off';

/** State of several machines that share a lamp: a fault takes precedence, then one that runs. */
export const jointState = (...states: readonly MachineState[]): MachineState =>
  (['flt', 'run', 'ready'] as const).find(state => states.includes(state)) ?? 'off';

/** Text on the common key of a pair: which machines run, as "No.1+No.2" or nothing, and which have tripped. */
export function pairText(...pair: readonly MachineState[]): string {
  const those = (state: MachineState): string =>
    pair.flatMap((one, i) => (one === state ? `No.${i + 1}` : [])).join('+');
  const tripped = those('flt');
  return [those('run'), tripped && `${tripped} TRIPPED`].filter(Boolean).join(' · ');
}
