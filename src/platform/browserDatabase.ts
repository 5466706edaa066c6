import {keepResult} from './keepResult';

export const settled = <Result>(request: IDBRequest): Promise<Result> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result as Result);
    request.onerror = () => reject(request.error ?? new Error('The browser could not store or read this.'));
  });

/**
 * A database in the browser (IndexedDB) with these tables. Unlike `storage` it also takes objects such as a
 * `CryptoKey`, which the page can use but not read or export.
 */
export const browserDatabase = <Table extends string>(name: string, tables: readonly Table[]) => {
  const open = keepResult(() => {
    const request = indexedDB.open(name, 1);
    request.onupgradeneeded = () => tables.forEach(table => request.result.createObjectStore(table));
    return settled<IDBDatabase>(request);
  });
  return async (table: Table, mode: 'readonly' | 'readwrite'): Promise<IDBObjectStore> =>
    (await open()).transaction(table, mode).objectStore(table);
};
