import { LOG } from "@/logger";
import type { BluetoothCentral } from "@/platform/bluetooth/types";
import { NoAnswer, pause, within } from "@/timing";
import { byteToString, MAX_WRITE_SIZE, stringToByte } from "../link/boardText";
import { queueRequests } from "./queueRequests";

const log = LOG.extend("BLE");

/** The board has just been connected, so an order needs nobody's consent any more. */
const ORDER_LIMIT = 5000;
const STOP_LIMIT = 3000;
/** A gate that couldn't be stopped by then has arrived, or somebody else has stopped it. */
const PATIENCE = 60_000;
const BETWEEN_ATTEMPTS = 500;
/** Until then, nobody notices that the gate isn't stopped yet. */
const NOTICEABLE = 700;

interface BoardCommand {
  service: string;
  characteristic: string;
  value: string;
}

export interface Stop extends BoardCommand {
  /** It stops whatever the board moves, where others stop one motor. */
  isForAll?: boolean;
  /** Where the board says by itself that it stands still. */
  report?: { service: string; characteristic: string; isStill: (text: string) => boolean };
}

export type GateState =
  /** Nothing moves that was told to stop. */
  | "obeying"
  /** It was told to stop and hasn't taken that yet: it may still be moving. */
  | "stopping"
  /** It couldn't be told. */
  | "unreachable";

type Stops = Map<string, Stop>;

interface Debt {
  stops: Stops;
  deadline: number;
  outcome: Promise<boolean>;
  /** Nobody else needs the link any more: it ends with the debt. */
  isLeft?: boolean;
}

const send = (central: BluetoothCentral, board: string, { service, characteristic, value }: BoardCommand) =>
  central.write(board, service, characteristic, stringToByte(value), MAX_WRITE_SIZE);

interface Surroundings {
  /** Called when a gate may go on moving and no page says so. */
  onUnseen?: () => void;
  /** Tells the time also while the app is out of sight, where the timers of scripts may rest. */
  wait?: (milliseconds: number) => Promise<void>;
  /** Outlives the app: what is kept and not dropped has yet to be stopped. */
  memory?: {
    keep: (board: string, stop: Stop) => Promise<void>;
    drop: (stop: Stop) => void;
  };
}

/**
 * Whatever makes a gate move over Bluetooth goes through here, and whatever stops it. A stop is owed to the board: it is
 * sent at once, ahead of all else, and again over new links until the board has taken it, whoever has left meanwhile.
 * Boards go by the phone's own identifiers.
 */
export class GateMotion {
  /** The phone's Bluetooth for everybody else. A board that is owed a stop keeps its link. */
  readonly central: BluetoothCentral;
  /** The stops of what may be moving, by their characteristics. */
  private readonly moving = new Map<string, Stops>();
  private readonly debts = new Map<string, Debt>();
  private readonly overdue = new Set<string>();
  /** What couldn't be stopped: whoever tries again still knows how. */
  private readonly unreachable = new Map<string, Stops>();
  private readonly observers = new Set<() => void>();
  private handover?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly driver: BluetoothCentral,
    private readonly surroundings: Surroundings = {},
  ) {
    driver.subscribe("disconnected", ({ peripheral }) => this.handleLost(peripheral));
    const shared = queueRequests(driver);
    this.central = {
      ...shared,
      disconnect: async (board) => {
        const debt = this.debts.get(board);
        if (debt) debt.isLeft = true;
        else await shared.disconnect(board);
      },
      retrieveServices: (board) => {
        const debt = this.debts.get(board);
        if (debt) debt.isLeft = false;
        return shared.retrieveServices(board);
      },
    };
  }

  stateOf(board: string | undefined): GateState {
    if (board === undefined) return "obeying";
    if (this.unreachable.has(board)) return "unreachable";
    return this.overdue.has(board) ? "stopping" : "obeying";
  }

  subscribe(observer: () => void): () => void {
    this.observers.add(observer);
    return () => {
      this.observers.delete(observer);
      // The next page may say it; it comes in front at once.
      clearTimeout(this.handover);
      this.handover = setTimeout(() => this.overdue.size > 0 && this.alarm(), 0);
    };
  }

  /**
   * Gives whether the order was sent, which it is if somebody still wants it at the last moment. Rejects where the board
   * may not have taken it; it is then told to stop.
   */
  async order(board: string, command: BoardCommand, stop: Stop, isWanted = () => true): Promise<boolean> {
    await this.surroundings.memory?.keep(board, stop);
    if (!isWanted()) {
      this.surroundings.memory?.drop(stop);
      return false;
    }
    this.forgive(board, stop);
    this.expect(board, stop);
    try {
      await this.within(ORDER_LIMIT, send(this.driver, board, command));
      return true;
    } catch (error) {
      log.debug("Order not taken", error);
      // What is still on its way must not arrive later. Where it is being stopped already, that sees to it.
      const isUnstopped = this.moving.get(board)?.get(stop.characteristic) === stop;
      if (isUnstopped && error instanceof NoAnswer) await this.close(board);
      this.stop(board);
      throw error;
    }
  }

  /** For a movement that somebody else has started, or this app before it ended. */
  note(board: string, stop: Stop): void {
    // What the phone has kept goes by the stop that came with the order.
    if (!this.moving.get(board)?.has(stop.characteristic)) this.expect(board, stop);
  }

  private expect(board: string, stop: Stop): void {
    const moving = this.moving.get(board) ?? new Map();
    this.moving.set(board, moving.set(stop.characteristic, stop));
  }

  isMoving(board: string): boolean {
    return this.moving.has(board);
  }

  /** The board itself said that it has arrived. */
  rest(board: string): void {
    for (const stop of this.moving.get(board)?.values() ?? []) this.surroundings.memory?.drop(stop);
    this.moving.delete(board);
  }

  /** Stops whatever may be moving. Gives true once the board has taken it, false when it can't be told. */
  stop(board: string): Promise<boolean> {
    const stops: Stops = new Map([...(this.moving.get(board) ?? []), ...(this.unreachable.get(board) ?? [])]);
    this.moving.delete(board);
    const debt = this.debts.get(board);
    if (stops.size === 0) return debt?.outcome ?? Promise.resolve(true);
    const deadline = performance.now() + PATIENCE;
    if (debt) {
      for (const [characteristic, stop] of stops) debt.stops.set(characteristic, stop);
      debt.deadline = deadline;
      return debt.outcome;
    }
    const owed: Debt = { stops, deadline, outcome: Promise.resolve(false) };
    this.debts.set(board, owed);
    // It has been told before that the gate may be moving.
    if (this.unreachable.delete(board)) this.showOverdue(board, true);
    owed.outcome = this.pay(board, owed);
    return owed.outcome;
  }

  /** What nobody can stop any more must not move on. Only a board that learns its gate works alone. */
  private handleLost(peripheral: string): void {
    for (const [board, stops] of this.moving) {
      const isAlone = [...stops.values()].every(({ isForAll }) => isForAll);
      if (board.toUpperCase() === peripheral.toUpperCase() && !isAlone) this.stop(board);
    }
  }

  /** Whoever wants the gate to move again no longer wants it to stop. */
  private forgive(board: string, newer: Stop): void {
    for (const stops of [this.debts.get(board)?.stops, this.unreachable.get(board)]) {
      for (const [characteristic, stop] of [...(stops ?? [])]) {
        if (!newer.isForAll && !stop.isForAll && characteristic !== newer.characteristic) continue;
        stops?.delete(characteristic);
        this.surroundings.memory?.drop(stop);
      }
    }
    if (this.unreachable.get(board)?.size === 0) this.unreachable.delete(board);
    this.tell();
  }

  private async pay(board: string, debt: Debt): Promise<boolean> {
    const warning = setTimeout(() => this.showOverdue(board, true), NOTICEABLE);
    const isOwed = () => debt.stops.size > 0 && performance.now() < debt.deadline;
    for (let attempts = 1; isOwed(); attempts += 1) {
      const answers = await Promise.all([...debt.stops.values()].map((stop) => this.try(board, debt, stop)));
      if (!isOwed()) break;
      this.showOverdue(board, true);
      // A refusal may have been a mishap; a link that stays silent, or refuses twice, is none.
      if (attempts === 1 && !answers.includes("silent")) continue;
      await this.connectAnew(board, debt).catch(() => (this.surroundings.wait ?? pause)(BETWEEN_ATTEMPTS));
    }
    clearTimeout(warning);
    this.debts.delete(board);
    const isTaken = debt.stops.size === 0;
    if (!isTaken) this.unreachable.set(board, debt.stops);
    this.showOverdue(board, false);
    if (!isTaken) this.tell(true);
    // The phone would go on trying to connect.
    if (debt.isLeft || !isTaken) await this.close(board);
    return isTaken;
  }

  private async try(board: string, { stops }: Debt, stop: Stop): Promise<"taken" | "refused" | "silent"> {
    const settle = () => {
      this.surroundings.memory?.drop(stop);
      if (stops.get(stop.characteristic) === stop) stops.delete(stop.characteristic);
      return "taken" as const;
    };
    try {
      await this.within(STOP_LIMIT, send(this.driver, board, stop));
      return settle();
    } catch (error) {
      log.debug("Stop not taken", error);
      if (error instanceof NoAnswer) return "silent";
      return (await this.standsStill(board, stop).catch(() => false)) ? settle() : "refused";
    }
  }

  /** Whether the board says so itself. */
  async standsStill(board: string, { report }: Stop): Promise<boolean> {
    if (!report) return false;
    const { service, characteristic, isStill } = report;
    const bytes = await this.within(STOP_LIMIT, this.driver.read(board, service, characteristic));
    return isStill(byteToString(bytes));
  }

  private async connectAnew(board: string, { deadline }: Debt): Promise<void> {
    await this.close(board);
    await this.within(Math.max(deadline - performance.now(), 0), this.driver.connect(board));
    await this.within(STOP_LIMIT, this.driver.retrieveServices(board));
  }

  private async close(board: string): Promise<void> {
    await this.within(STOP_LIMIT, this.driver.disconnect(board)).catch((error) =>
      log.debug("Not closed", error),
    );
  }

  private within<T>(milliseconds: number, answer: Promise<T>): Promise<T> {
    return within(milliseconds, answer, this.surroundings.wait);
  }

  private showOverdue(board: string, isOverdue: boolean): void {
    if (this.overdue.has(board) === isOverdue) return;
    if (isOverdue) this.overdue.add(board);
    else this.overdue.delete(board);
    this.tell(isOverdue);
  }

  private tell(isAlarming = false): void {
    if (isAlarming) this.alarm();
    for (const observer of this.observers) observer();
  }

  private alarm(): void {
    if (this.observers.size === 0) this.surroundings.onUnseen?.();
  }
}
