/** A phone is told when its link to a board begins, and when it ends. */
export interface Phone {
  tell(message: { type: "connected" | "disconnected"; board: string }): void;
}

/**
 * One phone's link to one board. Like a phone's own driver, it sends one request at a time. When the link ends, the
 * requests that still wait are refused, so that none of them reaches the board on the next link.
 */
export class Connection {
  /** Whether this phone has asked for the characteristics since it connected. */
  hasDiscovered = false;
  isOpen = true;
  private last: Promise<unknown> = Promise.resolve();
  private refuse: (reason: Error) => void = () => undefined;
  private readonly ended = new Promise<never>((_, reject) => {
    this.refuse = reject;
  });

  constructor() {
    this.ended.catch(() => undefined);
  }

  inTurn<T>(run: () => Promise<T>): Promise<T> {
    const turn = this.last.then(() => (this.isOpen ? run() : this.ended));
    this.last = turn.catch(() => undefined);
    return Promise.race([turn, this.ended]);
  }

  end(): void {
    this.isOpen = false;
    this.refuse(new Error("The link was closed."));
  }
}
