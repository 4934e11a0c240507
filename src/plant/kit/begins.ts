/**
 * True only in the step in which a condition begins: for a line that must not be said again while it lasts.
 * A flag of the record remembers it until the condition is over, which may be later than when it first fails to hold.
 */
export function begins<F extends string>(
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
