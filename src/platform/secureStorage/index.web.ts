import { rememberUnwritten } from "../storage/rememberUnwritten";
import { inSameAccount } from "../tabs/index.web";
import type { SecureEntry, SecureStorage } from "./types";

interface SealedEntry {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const KEY_NAME = "entries";

function answerOf<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open("secureStorage", 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore("keys");
    request.result.createObjectStore("entries");
  };
  return answerOf(request);
}

async function withStore<T>(
  name: "keys" | "entries",
  mode: IDBTransactionMode,
  run: (store: IDBObjectStore) => Promise<T>,
): Promise<T> {
  const database = await openDatabase();
  try {
    const transaction = database.transaction(name, mode);
    const done = new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
    });
    const [result] = await inSameAccount(() => Promise.all([run(transaction.objectStore(name)), done]));
    return result;
  } finally {
    database.close();
  }
}

/** The browser keeps the key and never hands out its bytes, so a mere copy of the database opens nothing. */
async function encryptionKey(): Promise<CryptoKey> {
  const candidate = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
    "encrypt",
    "decrypt",
  ]);
  return withStore("keys", "readwrite", async (store) => {
    // Two windows may start at once: whoever writes first decides.
    const present = await answerOf<CryptoKey | undefined>(store.get(KEY_NAME));
    if (present) return present;
    await answerOf(store.put(candidate, KEY_NAME));
    return candidate;
  });
}

let keyPromise: Promise<CryptoKey> | undefined;

function getKey(): Promise<CryptoKey> {
  keyPromise ??= encryptionKey().catch((error) => {
    keyPromise = undefined;
    throw error;
  });
  return keyPromise;
}

/** An entry is encrypted together with its name, so a copy under another name can't be opened. */
function cipher(name: string, iv: Uint8Array<ArrayBuffer>) {
  return { name: "AES-GCM", iv, additionalData: new TextEncoder().encode(name) };
}

async function store(name: string, { username, password }: SecureEntry) {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const bytes = new TextEncoder().encode(JSON.stringify({ username, password }));
  const data = await crypto.subtle.encrypt(cipher(name, iv), await getKey(), bytes);
  const sealed: SealedEntry = { iv, data };
  await withStore("entries", "readwrite", (entries) => answerOf(entries.put(sealed, name)));
}

export const secureStorage: SecureStorage = rememberUnwritten({
  async get(name) {
    const sealed = await withStore("entries", "readonly", (store) =>
      answerOf<SealedEntry | undefined>(store.get(name)),
    );
    if (!sealed) return null;
    const bytes = await crypto.subtle.decrypt(cipher(name, sealed.iv), await getKey(), sealed.data);
    return JSON.parse(new TextDecoder().decode(bytes)) as SecureEntry;
  },
  set: store,
  remove: (name) => withStore("entries", "readwrite", (entries) => answerOf(entries.delete(name))),
});
