const memory = new Map<string, string>();

function findStorage(): Storage | undefined {
  try {
    // Where the user has blocked the storage, merely reading this property throws.
    return window.localStorage ?? undefined;
  } catch {
    return undefined;
  }
}

const kept = findStorage();

/** The browser's storage. If it is full or blocked, new values are remembered for as long as the page is open. */
export const browserStorage: Pick<Storage, "getItem" | "setItem" | "removeItem"> = {
  getItem: (key) => memory.get(key) ?? kept?.getItem(key) ?? null,
  setItem(key, value) {
    browserStorage.removeItem(key);
    try {
      if (kept) return kept.setItem(key, value);
    } catch {
      // The storage is full.
    }
    memory.set(key, value);
  },
  removeItem(key) {
    memory.delete(key);
    kept?.removeItem(key);
  },
};
