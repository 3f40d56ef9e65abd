const listeners = new Set<(signedIn: boolean) => void>();

export function tellAuthState(signedIn: boolean) {
  for (const listener of listeners) listener(signedIn);
}

export function watchAuthState(isSignedIn: () => boolean) {
  return (listener: (signedIn: boolean) => void) => {
    listeners.add(listener);
    listener(isSignedIn());
    return () => {
      listeners.delete(listener);
    };
  };
}
