import { useEffect, useSyncExternalStore } from "react";

/** Something that lasts while any of several components wants it, wherever they stand. */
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

  /** Answers what lets go again. */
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
