/** How the next requests that match are answered, in place of what the cloud would say. */
export interface Fault {
  method?: string;
  /** A whole path, or its end: "my/objects"; a last "*" stands for anything. */
  path: string;
  times?: number;
  status?: number;
  msgKey?: string;
  delayMs?: number;
  /** Holds the call back, under this name, until it is let go. */
  hold?: string;
  /** The call never arrives: nothing is done, and the connection ends without an answer. */
  drop?: boolean;
  /** What was asked is done before the delay or the hold: only the answer is late. */
  isDone?: boolean;
  /** The answer comes from a server that lags behind: it is what was true so many ms ago. */
  agoMs?: number;
  /** What was asked is done, but the connection ends in the middle of the answer's body. */
  breakOff?: boolean;
}

function matches(fault: Fault, method: string, path: string): boolean {
  if (fault.method && fault.method.toUpperCase() !== method) return false;
  const wanted = fault.path.replace(/^\/?/, "/");
  if (!wanted.endsWith("*")) return path.endsWith(wanted);
  return path.includes(wanted.slice(0, -1));
}

export class Faults {
  private waiting: { fault: Fault; left: number }[] = [];

  add(fault: Fault): void {
    this.waiting.push({ fault, left: fault.times ?? 1 });
  }

  clear(): void {
    this.waiting = [];
  }

  take(method: string, path: string): Fault | undefined {
    const found = this.waiting.find(({ fault }) => matches(fault, method, path));
    if (!found) return undefined;
    found.left -= 1;
    if (found.left <= 0) this.waiting = this.waiting.filter((other) => other !== found);
    return found.fault;
  }
}
