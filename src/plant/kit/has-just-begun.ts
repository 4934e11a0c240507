/**
 * True only in the step in which the condition `holds` begins, so that it is logged once. `record[flag]` remembers it until
 * `over`, which may come later than the end of `holds`.
 */
export function hasJustBegun<F extends string>(
  record: Record<F, boolean>,
  flag: F,
  holds: boolean,
  over: boolean = !holds,
): boolean {
  if (record[flag]) {
    if (over) record[flag] = false;
    return false;
  }
  record[flag] = holds;
  return holds;
}
