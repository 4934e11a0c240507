/**
 * Where the voyage is kept, twice: local storage takes it at once, also while the window closes, but a killed browser loses
 * its last one or two minutes there; the database loses a moment. Nothing here ever fails: without storage the ship sails,
 * only unremembered.
 */
const KEY = 'qve_voyage_v1';
const DATABASE = 'qve';
const SHELF = 'voyage';
const PATIENCE = 1000; // ms that the start waits for the database

const database = new Promise<IDBDatabase | null>(resolve => {
  try {
    const opening = indexedDB.open(DATABASE, 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(SHELF);
    opening.onsuccess = () => resolve(opening.result);
    opening.onerror = () => resolve(null);
  } catch {
    resolve(null);
  }
});

/** One order to the database; null if it has none or refuses. */
async function order<T>(mode: IDBTransactionMode, ask: (shelf: IDBObjectStore) => IDBRequest<T>): Promise<T | null> {
  try {
    const shelf = (await database)?.transaction(SHELF, mode).objectStore(SHELF);
    if (!shelf) return null;
    const asked = ask(shelf);
    return await new Promise(resolve => {
      asked.onsuccess = () => resolve(asked.result);
      asked.onerror = () => resolve(null);
    });
  } catch {
    return null;
  }
}

function locally<T>(use: (storage: Storage) => T): T | null {
  try {
    return use(localStorage);
  } catch {
    return null;
  }
}

export async function storedVoyages(): Promise<(string | null)[]> {
  const late = new Promise<null>(resolve => setTimeout(resolve, PATIENCE, null));
  return [locally(storage => storage.getItem(KEY)), await Promise.race([order('readonly', it => it.get(KEY)), late])];
}

export function storeVoyage(text: string): void {
  locally(storage => storage.setItem(KEY, text));
  void order('readwrite', shelf => shelf.put(text, KEY));
}

export function clearVoyage(): void {
  locally(storage => storage.removeItem(KEY));
  void order('readwrite', shelf => shelf.delete(KEY));
}
