import { Refusal } from "./refusal";

interface Hold {
  waiting: number;
  end: Promise<void>;
  letGo: () => void;
}

/** Answers that wait, each under a name, until somebody lets them go. */
export class Holds {
  private readonly holds = new Map<string, Hold>();

  begin(name: string): void {
    if (this.holds.has(name)) return;
    let letGo = () => {};
    const end = new Promise<void>((resolve) => {
      letGo = resolve;
    });
    this.holds.set(name, { waiting: 0, end, letGo });
  }

  /** Resolves at once where the name has been let go. */
  async wait(name: string): Promise<void> {
    const hold = this.holds.get(name);
    if (!hold) return;
    hold.waiting += 1;
    await hold.end;
  }

  letGo(name: string): void {
    const hold = this.holds.get(name);
    if (!hold) throw new Refusal(404, "unknown_hold", `Nothing is held as "${name}".`);
    this.holds.delete(name);
    hold.letGo();
  }

  /** How many answers wait under each name. */
  list(): Record<string, number> {
    return Object.fromEntries([...this.holds].map(([name, { waiting }]) => [name, waiting]));
  }

  clear(): void {
    for (const name of this.holds.keys()) this.letGo(name);
  }
}
