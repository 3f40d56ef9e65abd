import { LOG } from "@/logger";
import { within } from "@/timing";
import { appMotion } from "./appMotion";
import { type OpenOrder, openOrders } from "./openOrders";

/** Whoever has just opened the app is told soon if the gate can't be reached. */
const CONNECTING_LIMIT = 5000;

async function stopBoard(board: string, orders: readonly OpenOrder[]) {
  const { central } = appMotion;
  for (const { stop } of orders) appMotion.note(board, stop);
  const connecting = central.connect(board).then(() => central.retrieveServices(board));
  await within(CONNECTING_LIMIT, connecting).catch((error) => LOG.debug("Gate not reached", error));
  // A run that has come to its end needs no stop: what moves the gate now, somebody else has ordered.
  const rests = await Promise.all(
    orders.map(({ stop }) => appMotion.standsStill(board, stop).catch(() => false)),
  );
  if (rests.every(Boolean)) appMotion.rest(board);
  else appMotion.stop(board);
  // The link lasts until the board has taken it.
  await central.disconnect(board);
}

/** A gate that was moving when the app ended has had nobody since who could stop it. */
export async function stopOpenOrders() {
  const orders = await openOrders.takeUp();
  const boards = new Set(orders.map(({ board }) => board));
  await Promise.all(
    [...boards].map((board) =>
      stopBoard(
        board,
        orders.filter((order) => order.board === board),
      ),
    ),
  );
}
