/*
 * Keeps secrets for a page behind get, set and remove, in one of two ways chosen when the module
 * loads: encrypted in a database where the browser offers its crypto calls, or else in memory.
 * Encrypted reads and writes share one connection and one key, both held as promises so that calls
 * at the same time wait for the same one. A failure drops the promise, and the next call tries
 * again.
 */
import { answer } from '../settle';

// Browsers have no keychain: values lie in IndexedDB, encrypted with a key that cannot be exported.
const result = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let opened: Promise<IDBDatabase> | undefined;
const forget = () => {
  opened = undefined;
};
async function open(): Promise<IDBDatabase> {
  const opening = indexedDB.open('secure', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('kept');
  const db = await result(opening);
  db.onclose = forget; // the browser has cleared what it keeps for the page
  return db;
}

async function use<T>(mode: IDBTransactionMode, work: (box: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  opened ??= open();
  opened.catch(forget);
  return result(work((await opened).transaction('kept', mode).objectStore('kept')));
}

async function findKey(): Promise<CryptoKey> {
  // The key lies in the same store as the values, so no secret may take this name.
  const kept: CryptoKey | undefined = await use('readonly', (box) => box.get('#key'));
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  await use('readwrite', (box) => box.put(made, '#key'));
  return made;
}
let found: Promise<CryptoKey> | undefined;
const key = () => {
  found ??= findKey().catch((error) => {
    found = undefined;
    throw error;
  });
  return found;
};

const encrypted = {
  get: (name: string) =>
    answer(async () => {
      const kept = await use('readonly', (box) => box.get(name));
      if (!kept) return undefined;
      return new TextDecoder().decode(
        await crypto.subtle.decrypt({ name: 'AES-GCM', iv: kept.iv }, await key(), kept.data),
      );
    }, 5000),
  set: (name: string, value: string, _always = false): Promise<void> =>
    answer(async () => {
      // AES-GCM must never meet the same iv twice under one key, so each write draws a new one and
      // stores it beside the data for decrypting.
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await key(), new TextEncoder().encode(value));
      // The transaction starts only after the encryption, since IndexedDB closes one that is left
      // idle during other work.
      await use('readwrite', (box) => box.put({ iv, data }, name));
    }, 5000),
  remove: (name: string): Promise<void> => answer(() => use('readwrite', (box) => box.delete(name)), 5000),
};

const kept = new Map<string, string>();
/** A page that came over plain http cannot encrypt: it keeps secrets for its run only, and none in the clear. */
const forThisRun: typeof encrypted = {
  get: async (name) => kept.get(name),
  set: async (name, value) => void kept.set(name, value),
  remove: async (name) => void kept.delete(name),
};

export const secure = globalThis.crypto?.subtle ? encrypted : forThisRun;
