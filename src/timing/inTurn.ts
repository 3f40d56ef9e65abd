const lastWorks = new Map<string, Promise<unknown>>();

/**
 * Work on one subject runs one after the other: side by side, each would miss what the other made, and both would
 * stand. Work that failed holds up none; work that waits for more on its own subject never ends.
 */
export function inTurn<T>(subject: string, work: () => Promise<T>): Promise<T> {
  const result = (lastWorks.get(subject) ?? Promise.resolve()).then(work);
  const settled = result.then(
    () => undefined,
    () => undefined,
  );
  lastWorks.set(subject, settled);
  settled.then(() => {
    if (lastWorks.get(subject) === settled) lastWorks.delete(subject);
  });
  return result;
}
