import type { Simulation } from '../../core/simulation';
import { attributeOf, classOf, oneClassOf, textOf } from './dom';

/**
 * The living half of a drawing: tables that say what each part shows. Parts are looked up once; the function returned
 * writes what has changed since the last refresh. Several parts may share an id and then show the same.
 */
export type MachineState = 'run' | 'off' | 'flt' | 'ready';
export type Severity = '' | 'warn' | 'alarm' | 'good';

export interface MimicTables {
  /** Legs of the plant's panel to speeds or truths: a pipe flows while its leg is above 0. */
  readonly flows?: (sim: Simulation) => Readonly<Record<string, number | boolean>>;
  /** Pipe id → leg, where they differ. */
  readonly legs?: Readonly<Record<string, string>>;
  /** Machines and breakers: id of `data-dev`, state. */
  readonly machines?: readonly (readonly [id: string, state: (sim: Simulation) => MachineState])[];
  /** Valves: selector or id of `data-dev`, open, in alarm. */
  readonly valves?: readonly (readonly [
    id: string,
    open: (sim: Simulation) => unknown,
    alarm?: (sim: Simulation) => unknown,
  ])[];
  /** Three-way pointers: id of `data-lo3w`, degrees from straight up. */
  readonly pointers?: readonly (readonly [id: string, angle: (sim: Simulation) => number])[];
  /** Living texts: id of `data-val`, text, colour. */
  readonly values?: readonly (readonly [
    id: string,
    text: (sim: Simulation) => string,
    look?: (sim: Simulation) => Severity,
  ])[];
  /** Tanks: id of `data-tank`, level in per cent, colour. */
  readonly tanks?: readonly (readonly [
    id: string,
    level: (sim: Simulation) => number,
    look?: (sim: Simulation) => Severity,
  ])[];
}

type Refresh = (sim: Simulation) => void;

export function liveMimic(svg: Element, tables: MimicTables): Refresh {
  const find = (selector: string): Element[] => [...svg.querySelectorAll(selector)];
  const steps: Refresh[] = [];

  if (tables.flows) {
    const { flows, legs = {} } = tables;
    const runs = find('[data-pipe]').map(pipe => {
      const id = pipe.getAttribute('data-pipe') ?? '';
      return { leg: legs[id] ?? id, dry: classOf(pipe, 'flow-off') };
    });
    steps.push(sim => {
      const now = flows(sim);
      for (const { leg, dry } of runs) dry(!(Number(now[leg] ?? 1) > 0));
    });
  }
  for (const [id, state] of tables.machines ?? []) {
    for (const node of find(`[data-dev="${id}"]`)) {
      node.classList.remove('mch-off');
      const write = oneClassOf<MachineState>(node, 'mch-');
      steps.push(sim => write(state(sim)));
    }
  }
  for (const [id, open, alarm] of tables.valves ?? []) {
    for (const node of find(id.startsWith('[') ? id : `[data-dev="${id}"]`)) {
      steps.push(sim => setValveState(node, open(sim), alarm?.(sim)));
    }
  }
  for (const [id, angle] of tables.pointers ?? []) {
    for (const node of find(`[data-lo3wptr="${id}"]`)) {
      const write = attributeOf(node, 'style');
      steps.push(sim => write(`transform:rotate(${angle(sim)}deg)`));
    }
  }
  for (const [id, text, look] of tables.values ?? []) {
    for (const node of find(`[data-val="${id}"], [data-3port="${id}"]`)) {
      const write = textOf(node);
      const paint = oneClassOf<Severity>(node);
      steps.push(sim => {
        write(text(sim));
        if (look) paint(look(sim));
      });
    }
  }
  for (const [id, level, look] of tables.tanks ?? []) {
    for (const node of find(`[data-tank="${id}"]`)) steps.push(liveTank(node, level, look));
  }
  return sim => {
    for (const step of steps) step(sim);
  };
}

const LOW_TANK = 12; // %; from here down the little that is left is drawn stronger

function liveTank(node: Element, level: (sim: Simulation) => number, look?: (sim: Simulation) => Severity): Refresh {
  const fill = attributeOf(node.querySelector('.level'), 'style');
  const figure = node.querySelector('.val');
  const write = textOf(figure);
  const paints = [oneClassOf<Severity>(figure), oneClassOf<Severity>(node.querySelector('.box'))];
  const low = classOf(node, 'low');
  return sim => {
    const now = level(sim);
    write(Number.isFinite(now) ? `${Math.round(now)} %` : '—');
    fill(`transform:scaleY(${Math.min(1, Math.max(0, now / 100 || 0)).toFixed(3)})`);
    low(now < LOW_TANK);
    if (look) for (const paint of paints) paint(look(sim));
  };
}

/** Alarm wins over open. Nothing is written to a valve that already shows its state. */
export function setValveState(node: Element | null, open: unknown, alarm?: unknown): void {
  const state = alarm ? 'v-alarm' : open ? 'v-open' : 'v-shut';
  if (!node || node.getAttribute('data-vst') === state) return;
  node.classList.remove('v-open', 'v-shut', 'v-alarm');
  node.classList.add(state);
  node.setAttribute('data-vst', state);
}

/** The state of a machine from its two usual truths. */
export const mst = (on: unknown, fault?: unknown): 'run' | 'off' | 'flt' => (fault ? 'flt' : on ? 'run' : 'off');
