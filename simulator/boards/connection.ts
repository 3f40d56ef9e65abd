/** A phone that is connected hears of its end. */
export interface Phone {
  tell(message: { type: "connected" | "disconnected"; board: string }): void;
}

/**
 * One phone's link to one board. As a phone's own driver does, it sends one request at a time, and its end refuses
 * those that still wait: what was asked on this link can't reach the board on the next one.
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
