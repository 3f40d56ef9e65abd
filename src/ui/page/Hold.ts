import { useEffect, useSyncExternalStore } from "react";

/** A state that lasts while at least one component, anywhere in the app, holds it. */
export class Hold {
  private readonly holders = new Set<object>();
  private readonly listeners = new Set<() => void>();

  readonly isHeld = () => this.holders.size > 0;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  /** Returns the function that lets go again. */
  take() {
    const holder = {};
    this.holders.add(holder);
    this.tell();
    return () => {
      this.holders.delete(holder);
      this.tell();
    };
  }

  private tell() {
    for (const listener of this.listeners) listener();
  }
}

export function useHold(hold: Hold, isWanted: boolean) {
  useEffect(() => (isWanted ? hold.take() : undefined), [hold, isWanted]);
}

export const useIsHeld = (hold: Hold) => useSyncExternalStore(hold.subscribe, hold.isHeld);
