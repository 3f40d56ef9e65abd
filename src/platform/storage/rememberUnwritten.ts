interface Entries<T> {
  get(name: string): Promise<T | null>;
  set(name: string, entry: T): Promise<void>;
  remove(name: string): Promise<void>;
}

/**
 * Remembers what a full or broken phone can't write, for as long as the app is open. So whoever writes or removes an
 * entry needn't expect a failure.
 */
export function rememberUnwritten<T>(kept: Entries<T>): Entries<T> {
  /** `null` stands for an entry that was removed. */
  const unwritten = new Map<string, T | null>();

  async function change(name: string, entry: T | null, write: () => Promise<void>) {
    unwritten.set(name, entry);
    const isLatest = () => unwritten.get(name) === entry;
    try {
      await write();
      if (isLatest()) unwritten.delete(name);
    } catch {
      if (entry === null) return;
      const before = await kept.get(name).catch(() => null);
      // The next start must not find the old entry in place of this one. If both are the same text, it may stay.
      if (isLatest() && before !== entry) await kept.remove(name).catch(() => undefined);
    }
  }

  return {
    get: async (name) => (unwritten.has(name) ? (unwritten.get(name) ?? null) : kept.get(name)),
    set: (name, entry) => change(name, entry, () => kept.set(name, entry)),
    remove: (name) => change(name, null, () => kept.remove(name)),
  };
}
