const lastWorks = new Map<string, Promise<unknown>>();

/**
 * Runs the works on one `subject` one after the other. Side by side, each would miss what the other has made, and might
 * make it again. Failed work doesn't hold up the next. Work must not wait for more work on its own subject: neither
 * would ever end.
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
