import type { BoardFault, BoardScript, BoardStep, SeenBoard } from "../protocol/bluetooth";
import type { Connection, Phone } from "./connection";

/** What a board does when something is written to one of its characteristics. */
export type Behaviour = (board: Board, text: string) => void;

/** What somebody beside the board can do. */
export interface Deed {
  /** A deed without it is always possible. */
  isPossible?: (board: Board) => boolean;
  run: (board: Board) => void;
}

/** A leaf as somebody beside the gate sees it. */
export interface Leaf {
  /** 0 is closed, 100 open. */
  place: number;
  isMoving: boolean;
}

export interface BoardModel {
  name: string;
  /** Its Bluetooth address. */
  address: string;
  /** What its characteristics hold at first, by their codes. */
  values: Record<string, string>;
  behaviours: Record<string, Behaviour>;
  deeds?: Record<string, Deed>;
  /** What its motors move. */
  leaves?: (board: Board) => Leaf[];
  /** Ends what the board was doing, because it doesn't go on with this when its power is back. */
  losePower?: (board: Board) => void;
  /** Commands and secrets can only be written. */
  writeOnly: readonly string[];
  /** Names its characteristics in full, as some boards do. */
  usesFullNames?: boolean;
  /** Its Bluetooth, once off, stays off through a power cut: somebody has to hold its Reset button. */
  wakesByReset?: boolean;
  /** It closes its Bluetooth by itself once it is online. */
  closesBluetooth?: boolean;
  /** The installer connected these motors the wrong way round. */
  reversedMotors?: readonly (1 | 2)[];
}

/** What a board needs of the world around it. */
export interface BoardWorld {
  /** Runs something later, in the time of the simulated world. Returns the function that cancels it. */
  after(delay: number, run: () => void): () => void;
  onChange(): void;
  /** The board has joined the home's Wi-Fi, or left it. */
  onOnline(board: Board, isOnline: boolean): void;
}

export class Board {
  readonly values: Map<string, string>;
  readonly links = new Map<Phone, Connection>();
  reachable = true;
  refusesConnection = false;
  /** What somebody beside it sees, in words for the phone page. */
  sight = "";
  /** How long a leaf takes from closed to open, in milliseconds. */
  travelTime = 2500;
  private words: BoardScript["words"] = {};
  private failing: string[] = [];
  private faults: BoardFault[] = [];
  private reactions: Record<string, BoardStep[]> = {};
  private readonly pending = new Map<string, () => void>();

  constructor(
    readonly model: BoardModel,
    public rssi: number,
    private readonly world: BoardWorld,
  ) {
    this.values = new Map(Object.entries(model.values));
  }

  get seen(): SeenBoard {
    return { id: this.model.address, name: this.model.name, rssi: this.rssi };
  }

  /** A board that is connected, or has closed its Bluetooth, can't be found. */
  get isAdvertising(): boolean {
    return this.reachable && this.links.size === 0 && this.get("b052") !== "0";
  }

  get(code: string): string {
    return this.values.get(code) ?? "";
  }

  /** What a phone reads. */
  tell(code: string): string {
    const text = this.get(code);
    return this.words?.[code]?.[text] ?? text;
  }

  set(changes: Record<string, string>): void {
    for (const [code, text] of Object.entries(changes)) this.values.set(code, text);
    this.world.onChange();
  }

  /** Runs something after a delay, in place of what this part of the board was about to do. */
  later(part: string, delay: number, run: () => void): void {
    this.halt(part);
    this.pending.set(
      part,
      this.world.after(delay, () => {
        this.pending.delete(part);
        run();
      }),
    );
  }

  halt(part: string): void {
    this.pending.get(part)?.();
    this.pending.delete(part);
  }

  haltAll(): void {
    for (const part of [...this.pending.keys()]) this.halt(part);
  }

  write(code: string, text: string): void {
    this.set({ [code]: text });
    const reaction = this.reactions[code];
    if (!reaction) this.model.behaviours[code]?.(this, text);
    else if (text !== "" && text !== "0") this.perform(code, reaction);
  }

  perform(part: string, [step, ...rest]: readonly BoardStep[]): void {
    if (!step) return;
    this.later(part, step.after, () => {
      this.set(step.set ?? {});
      if (step.reachable !== undefined) this.power(step.reachable);
      this.perform(part, rest);
    });
  }

  endLink(phone: Phone): void {
    const link = this.links.get(phone);
    if (!link) return;
    this.links.delete(phone);
    link.end();
    phone.tell({ type: "disconnected", board: this.model.address });
  }

  loseLinks(): void {
    for (const phone of [...this.links.keys()]) this.endLink(phone);
    this.world.onChange();
  }

  power(isOn: boolean): void {
    if (isOn === this.reachable) return;
    this.reachable = isOn;
    if (!isOn) {
      this.loseLinks();
      this.model.losePower?.(this);
    } else if (!this.model.wakesByReset) this.set({ b052: "1" });
    if (this.get("b030") === "connected") this.goOnline(isOn);
  }

  goOnline(isOnline: boolean): void {
    this.world.onOnline(this, isOnline);
  }

  /** Returns what is to go wrong with this call, if anything. Each entry of `faults` is used once. */
  takeFault(call: BoardFault["call"], code?: string): BoardFault | undefined {
    if (code !== undefined && this.failing.includes(code)) return { call, code };
    const found = this.faults.find((fault) => fault.call === call && (!fault.code || fault.code === code));
    this.faults = this.faults.filter((fault) => fault !== found);
    return found;
  }

  get deeds(): string[] {
    const all = Object.entries(this.model.deeds ?? {});
    return all.flatMap(([name, { isPossible }]) => (isPossible?.(this) === false ? [] : [name]));
  }

  private do(deed: string): void {
    if (!this.deeds.includes(deed)) throw new Error(`Nobody can ${deed} at ${this.model.name} now.`);
    this.model.deeds?.[deed]?.run(this);
  }

  follow({
    values,
    words,
    rssi,
    reachable,
    refusesConnection,
    failing,
    next,
    travelTime,
    reactions,
    dropLink,
    perform,
    deed,
  }: BoardScript) {
    if (values) this.set(values);
    this.words = words ?? this.words;
    this.rssi = rssi ?? this.rssi;
    this.refusesConnection = refusesConnection ?? this.refusesConnection;
    this.failing = failing ?? this.failing;
    this.faults = next ?? this.faults;
    this.travelTime = travelTime ?? this.travelTime;
    this.reactions = { ...this.reactions, ...reactions };
    if (reachable !== undefined) this.power(reachable);
    if (dropLink) this.loseLinks();
    for (const [code, steps] of Object.entries(perform ?? {})) this.perform(code, steps);
    if (deed) this.do(deed);
    this.world.onChange();
  }
}
