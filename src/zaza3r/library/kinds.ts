import type { Parts } from './parts';

/**
 * Rows made to measure, and made once for each measure. A kind of machine is its list of rows: all that share a list
 * share their draw calls.
 */
export function kinds<A extends readonly unknown[]>(make: (...measures: A) => Parts): (...measures: A) => Parts {
  const made = new Map<string, Parts>();
  return (...measures) => {
    const key = JSON.stringify(measures);
    const rows = made.get(key) ?? make(...measures);
    made.set(key, rows);
    return rows;
  };
}
