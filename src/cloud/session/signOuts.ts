let signOuts = 0;

export function noteSignOut() {
  signOuts += 1;
}

/** Answers whether the user has signed out since: what was begun before must not bring the account back. */
export function watchSignOut(): () => boolean {
  const before = signOuts;
  return () => signOuts !== before;
}
