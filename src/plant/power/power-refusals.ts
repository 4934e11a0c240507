import type { LogKind } from '../kit/tables';
import type { Plant } from './power';
import type { GeneratorSet } from './power-state';

/** One reason to refuse an order to a generator set: the condition, the log line and the kind of that line. */
export type SetRefusal = readonly [
  holds: (set: GeneratorSet, plant: Plant) => unknown,
  line?: (set: GeneratorSet, plant: Plant) => string,
  kind?: LogKind,
];

/** True if a row refuses the order; the row's line, if it has one, is then logged, as a warning unless the row says otherwise. */
export function refusesSet(plant: Plant, set: GeneratorSet, rows: readonly SetRefusal[]): boolean {
  const row = rows.find(([holds]) => holds(set, plant));
  if (row?.[1]) plant.log(row[1](set, plant), row[2] ?? 'warn');
  return row !== undefined;
}
