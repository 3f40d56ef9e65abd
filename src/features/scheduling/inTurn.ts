const last = new Map<string, Promise<unknown>>();

/**
 * Runs changes of one thing one after the other: two side by side would each miss what the other made. The next one
 * starts also when the one before it failed.
 */
export function inTurn<T>(key: string, change: () => Promise<T>): Promise<T> {
  const result = (last.get(key) ?? Promise.resolve()).then(change);
  const settled = result
    .catch(() => undefined)
    .then(() => {
      if (last.get(key) === settled) last.delete(key);
    });
  last.set(key, settled);
  return result;
}
