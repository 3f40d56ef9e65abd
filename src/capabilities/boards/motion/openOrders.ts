import { deleteKey, getKey, setKey } from "@/cloud/credentials";
import type { Stop } from "./GateMotion";
import { isStill } from "./learningReport";

const ENTRY = "open_gate_orders";
/** By then a leaf has arrived, or somebody else has stopped it. Whoever moves it later mustn't be stopped. */
const LONGEST_WAY = 60_000;
/** A gate that learns goes its way several times. */
const LONGEST_RUN = 5 * 60_000;

export interface OpenOrder {
  /** By the phone's own identifier. */
  board: string;
  /** What ends the movement. */
  stop: Stop;
  /** When it was ordered. */
  at: number;
}

let open: readonly OpenOrder[] = [];

/** A phone that can't store it still moves its gate. */
const save = (): Promise<void> =>
  (open.length ? setKey(ENTRY, open) : deleteKey(ENTRY)).catch(() => undefined);

/** Whether the app ended while a gate may have been moving. */
export const hasOpenOrders = async () => (await getKey(ENTRY)) !== null;

/** What may be moving, kept on the phone: if the phone ends the app, its next start knows what to stop. */
export const openOrders = {
  keep(board: string, stop: Stop): Promise<void> {
    const others = open.filter(
      (order) => order.board !== board || order.stop.characteristic !== stop.characteristic,
    );
    open = [...others, { board, stop, at: Date.now() }];
    return save();
  },
  /** Nothing moves any more that this would stop. */
  drop(stop: Stop): void {
    const others = open.filter((order) => order.stop !== stop);
    if (others.length === open.length) return;
    open = others;
    save();
  },
  /** What was moving when the app ended, unless that is long ago. */
  async takeUp(): Promise<readonly OpenOrder[]> {
    const left = (await getKey<OpenOrder[]>(ENTRY).catch(() => null)) ?? [];
    const recent = left.filter(
      ({ at, stop }) => Date.now() - at < (stop.isForAll ? LONGEST_RUN : LONGEST_WAY),
    );
    // Functions can't be stored.
    for (const { stop } of recent) if (stop.report) stop.report.isStill = isStill;
    open = [...recent, ...open];
    if (left.length > 0) save();
    return recent;
  },
};
