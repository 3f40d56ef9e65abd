import { deleteKey, getKey, setKey } from "@/cloud/credentials";
import type { Stop } from "./stops";

const ENTRY = "open_gate_orders";

interface OpenOrder {
  /** The identifier by which this phone knows the board. */
  board: string;
  /** What ends the movement. */
  stop: Stop;
}

let open: readonly OpenOrder[] = [];

const save = (): Promise<void> => (open.length ? setKey(ENTRY, open) : deleteKey(ENTRY));

/**
 * The movements that may still be going on, kept on the phone: if it ends the app, the next start knows what to stop.
 */
export const openOrders = {
  keep(board: string, stop: Stop): Promise<void> {
    const others = open.filter(
      (order) => order.board !== board || order.stop.characteristic !== stop.characteristic,
    );
    open = [...others, { board, stop }];
    return save();
  },
  /** To be called when the movement that this stop would end is over. */
  drop(stop: Stop): void {
    const others = open.filter((order) => order.stop !== stop);
    if (others.length === open.length) return;
    open = others;
    save();
  },
  /** Resolves to what was moving when the app ended, and may still be moving. */
  async takeUp(): Promise<readonly OpenOrder[]> {
    const left = (await getKey<OpenOrder[]>(ENTRY).catch(() => null)) ?? [];
    const recent = left.filter(({ stop }) => Date.now() < stop.until);
    open = [...recent, ...open];
    if (left.length > 0) save();
    return recent;
  },
};
