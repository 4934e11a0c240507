const KEY = 'qve_voyage_v1';
const DATABASE = 'qve';
const STORE = 'voyage';
const DATABASE_TIMEOUT = 1000; // ms that the start of the page waits for the database

const database = new Promise<IDBDatabase | null>(resolve => {
  try {
    const opening = indexedDB.open(DATABASE, 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
    opening.onsuccess = () => resolve(opening.result);
    opening.onerror = () => resolve(null);
  } catch {
    resolve(null);
  }
});

/** Sends a request to the database. Resolves to null if there is no database or the request fails. */
async function request<T>(mode: IDBTransactionMode, ask: (store: IDBObjectStore) => IDBRequest<T>): Promise<T | null> {
  try {
    const store = (await database)?.transaction(STORE, mode).objectStore(STORE);
    if (!store) return null;
    const asked = ask(store);
    return await new Promise(resolve => {
      asked.onsuccess = () => resolve(asked.result);
      asked.onerror = () => resolve(null);
    });
  } catch {
    return null;
  }
}

function withLocalStorage<T>(use: (storage: Storage) => T): T | null {
  try {
    return use(localStorage);
  } catch {
    return null;
  }
}

export async function storedVoyages(): Promise<(string | null)[]> {
  const late = new Promise<null>(resolve => setTimeout(resolve, DATABASE_TIMEOUT, null));
  return [
    withLocalStorage(storage => storage.getItem(KEY)),
    await Promise.race([request('readonly', it => it.get(KEY)), late]),
  ];
}

/**
 * Stores the voyage twice. Local storage takes it at once, even while the window closes, but a killed browser loses its last
 * one or two minutes; the database loses only a moment. Errors are ignored: the ship runs on, but the voyage is not kept.
 */
export function storeVoyage(text: string): void {
  withLocalStorage(storage => storage.setItem(KEY, text));
  void request('readwrite', store => store.put(text, KEY));
}

export function clearVoyage(): void {
  withLocalStorage(storage => storage.removeItem(KEY));
  void request('readwrite', store => store.delete(KEY));
}
