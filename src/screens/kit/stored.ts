/** Small settings of the page. What cannot be read counts as absent, and what cannot be written is forgotten in silence. */
export function stored(key: string): string | null {
  try {
    return localStorage.getItem(key);
  } catch {
    return null;
  }
}

export function store(key: string, value: string): void {
  try {
    localStorage.setItem(key, value);
  } catch {
    // the page goes on without the memory
  }
}

/** A stored list of texts; anything else counts as absent. */
export function storedList(key: string): string[] | null {
  try {
    const list: unknown = JSON.parse(stored(key) ?? '');
    return Array.isArray(list) ? list.filter(item => typeof item === 'string') : null;
  } catch {
    return null;
  }
}
