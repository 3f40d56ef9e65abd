let signOuts = 0;
const listeners = new Set<() => void>();

/** Ends what belongs to the account in use: the user has signed out, or chosen another account. */
export function noteSignOut() {
  signOuts += 1;
  for (const end of listeners) end();
}

/** Called whenever an account ends on this phone. Answers what takes that back. */
export function whenAccountEnds(end: () => void): () => void {
  listeners.add(end);
  return () => {
    listeners.delete(end);
  };
}

const farewells = new Set<() => Promise<unknown>>();

/** Keeps the session open until `say` has told the cloud what ends with it. Answers what takes that back. */
export function beforeSignOut(say: () => Promise<unknown>): () => void {
  farewells.add(say);
  return () => {
    farewells.delete(say);
  };
}

/** Nothing where the session may end at once. */
export const sayFarewells = () =>
  farewells.size > 0 ? Promise.all([...farewells].map((say) => say())) : undefined;

/** Answers whether the user has signed out since: what was begun before must not bring the account back. */
export function watchSignOut(): () => boolean {
  const before = signOuts;
  return () => signOuts !== before;
}

/** What work comes to; nothing, and at once, when the user signs out meanwhile. The work itself goes on. */
export function unlessSignedOut<T>(work: Promise<T>): Promise<T | undefined> {
  return new Promise((resolve, reject) => {
    const stop = whenAccountEnds(() => resolve(undefined));
    work.then(resolve, reject).finally(stop);
  });
}

/** Work that all share who ask for it at the same time, as long as they ask for the same account. */
export function shareWork<T>(work: (hasSignedOut: () => boolean) => Promise<T>): () => Promise<T> {
  let running: { answer: Promise<T>; hasSignedOut: () => boolean } | undefined;
  return () => {
    if (running && !running.hasSignedOut()) return running.answer;
    const hasSignedOut = watchSignOut();
    const started = { hasSignedOut, answer: work(hasSignedOut) };
    const forget = () => {
      if (running === started) running = undefined;
    };
    started.answer.then(forget, forget);
    running = started;
    return started.answer;
  };
}
