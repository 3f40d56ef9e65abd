let signOuts = 0;
const waiting = new Set<() => void>();

export function noteSignOut() {
  signOuts += 1;
  for (const end of waiting) end();
}

/** Answers whether the user has signed out since: what was begun before must not bring the account back. */
export function watchSignOut(): () => boolean {
  const before = signOuts;
  return () => signOuts !== before;
}

/** What work comes to; nothing, and at once, when the user signs out meanwhile. The work itself goes on. */
export function unlessSignedOut<T>(work: Promise<T>): Promise<T | undefined> {
  return new Promise((resolve, reject) => {
    const end = () => resolve(undefined);
    waiting.add(end);
    work.then(resolve, reject).finally(() => waiting.delete(end));
  });
}
