import type { Parts } from './parts';

/**
 * Caches the parts lists that `make` builds, so that equal arguments give the same list. Machines with the same list share
 * their draw calls.
 */
export function cachedParts<A extends readonly unknown[]>(make: (...measures: A) => Parts): (...measures: A) => Parts {
  const cache = new Map<string, Parts>();
  return (...measures) => {
    const key = JSON.stringify(measures);
    const rows = cache.get(key) ?? make(...measures);
    cache.set(key, rows);
    return rows;
  };
}
