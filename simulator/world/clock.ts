const WEEK = 7 * 24 * 60 * 60 * 1000;
/** A delay of more than 24 days would overflow setTimeout, which then fires at once. */
const LONGEST_SLEEP = 24 * 60 * 60 * 1000;

interface Timer {
  due: number;
  run: () => void;
}

/**
 * The clock of the simulated world. It shows the real time until it is set, and then goes on from there. Set forward,
 * it runs what falls due on the way, in order, so a shutter arrives and a heating programme ends where it would have.
 * While it stands still, it moves only when it is set.
 */
export class Clock {
  private offset = 0;
  private held: number | undefined;
  private standing: number | undefined;
  private timers = new Set<Timer>();
  private alarm: NodeJS.Timeout | undefined;
  private hasStopped = false;
  private rewindListeners = new Set<() => void>();
  private stopListeners = new Set<() => void>();

  now(): number {
    return this.held ?? this.end();
  }

  stand(isStanding: boolean): void {
    const now = this.end();
    this.offset = now - Date.now();
    this.standing = isStanding ? now : undefined;
    this.arm();
  }

  after(delay: number, run: () => void): () => void {
    const timer = { due: this.now() + delay, run };
    this.timers.add(timer);
    this.arm();
    return () => {
      this.timers.delete(timer);
    };
  }

  /** Calls the listener when the clock is set back: whoever waits for a date has to wait anew. */
  onRewind(listener: () => void): () => void {
    this.rewindListeners.add(listener);
    return () => this.rewindListeners.delete(listener);
  }

  set(target: number): void {
    const from = this.now();
    this.offset = target - Date.now();
    if (this.standing !== undefined) this.standing = target;
    if (target >= from) {
      // Of a long jump only the last week is lived through: nobody wants years of heating programme replayed.
      this.runDue(Math.max(from, target - WEEK));
      return;
    }
    for (const timer of this.timers) timer.due -= from - target;
    for (const listener of this.rewindListeners) listener();
    this.arm();
  }

  /** Calls the listener when this world ends. Door calls need this, because they run without the clock. */
  onStop(listener: () => void): void {
    this.stopListeners.add(listener);
  }

  /** Stops for good: a timer that a late request sets would otherwise keep the program from ending. */
  stop(): void {
    this.hasStopped = true;
    clearTimeout(this.alarm);
    for (const end of this.stopListeners) end();
    this.stopListeners.clear();
    this.timers.clear();
    this.rewindListeners.clear();
  }

  /** The time that the clock has reached. While `runDue` catches up, `now` is the time of each timer instead. */
  private end(): number {
    return this.standing ?? Date.now() + this.offset;
  }

  private next(): Timer | undefined {
    let first: Timer | undefined;
    for (const timer of this.timers) if (!first || timer.due < first.due) first = timer;
    return first;
  }

  private runDue(from: number): void {
    for (;;) {
      const timer = this.next();
      if (!timer || timer.due > this.end()) break;
      this.timers.delete(timer);
      this.held = Math.max(timer.due, from);
      try {
        timer.run();
      } catch (error) {
        console.error(error);
      } finally {
        this.held = undefined;
      }
    }
    this.arm();
  }

  private arm(): void {
    if (this.held !== undefined || this.hasStopped) return;
    clearTimeout(this.alarm);
    const timer = this.next();
    if (!timer || this.standing !== undefined) return;
    const sleep = Math.min(Math.max(timer.due - this.now(), 0), LONGEST_SLEEP);
    this.alarm = setTimeout(() => this.runDue(timer.due), sleep);
  }
}
