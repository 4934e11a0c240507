import type { FaultId } from '../../src/core/fault-id';
import { Simulation } from '../../src/core/simulation';
import { ALL_FAULTS } from '../../src/core/systems';
import type { TestShip } from './ship';

/**
 * A step of a random test: an operation of a model, so many steps of the ship, or a fault that is set or cleared. The
 * list of them depends on a seed alone, so it can be repeated, shortened and printed.
 */
export type Action =
  | readonly [model: string, operation: string, ...words: unknown[]]
  | readonly [steps: number, dt: number]
  | readonly [fault: string, stands: boolean];

type Model = Record<string, unknown>;
type Operation = (...words: unknown[]) => unknown;

/** Methods that no operator calls, such as the stages of a step. */
const INTERNAL =
  /^(_|tick|constructor$|reset$|renew$|log$|msg$|random$|restartTimers$|presetRunning$|stopCylOilTransfer$|updateStateMachine$|turnShip$)/;
/** Parameters that are records: no operator calls a method with one of them. If you rename one in a model, rename it here. */
const TAKES_RECORD = /^(dt|_dt|g|s|comp|cause|channel|starter|winch|queue|cond|text|kind|mainFeed|points|stroking)$/;
/** Queries whose callers always name an existing machine. */
const QUERIES = /^(timing|syncCheck|gcbAvailable|gcbConnectable|badSyncTrip|armedLow|refusalOf)$/;

const modelsOf = (ship: TestShip): Record<string, Model> => ({
  sim: ship.sim as unknown as Model,
  safety: ship.safety as unknown as Model,
  ...Object.fromEntries(Object.entries(ship.sim).filter(([, value]) => typeof value?.tick === 'function')),
});

/** Parameter names of an operation, read from its source text. */
const parameters = (operation: Operation): string[] =>
  (/\(([^)]*)\)/.exec(Function.prototype.toString.call(operation))?.[1] ?? '')
    .split(',')
    .map(parameter => parameter.split('=')[0].trim())
    .filter(Boolean);

/** Keys and short strings of a model, down to the third level. Its operations take such names. */
function vocabulary(model: Model): string[] {
  const words = new Set<string>();
  const gather = (value: unknown, depth: number): void => {
    if (typeof value === 'string' && value.length < 20) words.add(value);
    if (typeof value !== 'object' || !value || depth > 3) return;
    for (const [key, inner] of Object.entries(value)) {
      if (!Array.isArray(value)) words.add(key);
      gather(inner, depth + 1);
    }
  };
  gather({ ...model, events: [], channels: [], sim: null }, 0);
  return [...words];
}

const WRONG = ['', 'nothing of that name', 'constructor', '__proto__', 'toString'];
const MODES = ['AUTO', 'MANUAL', 'OFF', 'ON', 'MANU', 'ECR', 'WH', 'MGO', 'HFO', 'A', 'B', 'P', 'S', 'fo', 'lo', 'hfo'];
const YES_NO = /^(on|auto|quiet|unloading|hardwired|held|cancellable|v)$/;
const PLACES = /^(i|idx|index|n|no|num|from|stage|engineer|bus|stop)$/;
const AMOUNTS = /^(pct|deg|min|minutes|nm|m|kw|hz|d|steps|strokes|rpm|intensity|secs|course|points|total|dPh|seq)$/;
const DIRECTIONS: Readonly<Record<string, readonly unknown[]>> = {
  deck: [-1, 0, 1],
  thruster: [-1, 1],
  gauge: ['OPEN', 'CLOSE'],
};

interface Callable {
  readonly model: string;
  readonly operation: string;
  readonly words: readonly string[];
  readonly parameters: readonly string[];
}

function callables(ship: TestShip): Callable[] {
  return Object.entries(modelsOf(ship)).flatMap(([model, record]) => {
    const names = new Set<string>();
    for (let at = Object.getPrototypeOf(record); at !== Object.prototype; at = Object.getPrototypeOf(at)) {
      for (const name of Object.getOwnPropertyNames(at)) {
        if (
          !INTERNAL.test(name) &&
          !QUERIES.test(name) &&
          typeof Object.getOwnPropertyDescriptor(at, name)?.value === 'function'
        )
          names.add(name);
      }
    }
    const words = vocabulary(record);
    return [...names]
      .map(operation => ({ model, operation, words, parameters: parameters(record[operation] as Operation) }))
      .filter(callable => !callable.parameters.some(name => TAKES_RECORD.test(name)));
  });
}

/** Random actions, always the same for the same seed. */
export function randomActions(ship: TestShip, seed: number, length: number): Action[] {
  const dice = new Simulation(); // only used for random numbers
  dice.seed = seed;
  const all = callables(ship);
  const pick = <T>(list: readonly T[]): T => list[Math.floor(dice.random() * list.length)];
  const argument = (callable: Callable, name: string): unknown => {
    const chance = dice.random();
    if (YES_NO.test(name)) return chance < 0.5;
    if (AMOUNTS.test(name)) return chance < 0.1 ? pick([0, -1, 1e6]) : Math.round(chance * 2000 - 200) / 10;
    if (PLACES.test(name)) return Math.floor(dice.random() * 7) - (chance < 0.1 ? 3 : 0);
    if (name === 'dir') return pick(DIRECTIONS[callable.model]);
    if (chance < 0.05) return pick(WRONG);
    return pick(chance < 0.3 ? MODES : callable.words);
  };
  return Array.from({ length }, (): Action => {
    const chance = dice.random();
    if (chance < 0.25)
      return [1 + Math.floor(dice.random() ** 4 * 600), pick([0.2, 0.2, 0.2, 0.05 + 0.15 * dice.random(), 0.001])];
    if (chance < 0.28) return [pick(ALL_FAULTS).id, dice.random() < 0.6];
    const callable = pick(all);
    return [callable.model, callable.operation, ...callable.parameters.map(name => argument(callable, name))];
  });
}

export function performAction(ship: TestShip, action: Action): void {
  const [what, how, ...words] = action;
  if (typeof what === 'number') {
    for (let n = 0; n < what; n++) {
      ship.sim.tick(how as number);
      ship.safety.tick(how as number);
    }
  } else if (typeof how === 'boolean') ship.sim.faults[what as FaultId] = how;
  else (modelsOf(ship)[what][how as string] as Operation)(...words);
}

/** Shortens a failing list: leaves out halves, quarters and at last single actions, as long as it still fails. */
export function shrink(actions: readonly Action[], fails: (actions: readonly Action[]) => boolean): Action[] {
  let rest = [...actions];
  for (let size = Math.ceil(rest.length / 2); size >= 1; size = size === 1 ? 0 : Math.ceil(size / 2)) {
    for (let at = 0; at < rest.length; ) {
      const without = [...rest.slice(0, at), ...rest.slice(at + size)];
      if (fails(without)) rest = without;
      else at += size;
    }
  }
  return rest;
}
