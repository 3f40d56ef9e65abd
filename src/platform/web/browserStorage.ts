const memory = new Map<string, string>();

/** Stands in for the storage of a browser that keeps nothing, for as long as the page is open. */
const passing: Pick<Storage, "getItem" | "setItem" | "removeItem"> = {
  getItem: (key) => memory.get(key) ?? null,
  setItem: (key, value) => memory.set(key, value),
  removeItem: (key) => memory.delete(key),
};

function findStorage() {
  try {
    // Where the user has blocked it, the mere look at it fails.
    return window.localStorage ?? passing;
  } catch {
    return passing;
  }
}

export const browserStorage = findStorage();
