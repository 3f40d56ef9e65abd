const lastWorks = new Map<string, Promise<unknown>>();

/**
 * Runs works on one subject one after the other: side by side, each would miss what the other has made, and both
 * results would stand. Failed work doesn't hold up the next. Work must not wait for more work on its own subject:
 * neither would ever end.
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
