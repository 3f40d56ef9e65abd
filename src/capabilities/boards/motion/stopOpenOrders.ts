import { i18n } from "@/i18n";
import { LOG } from "@/logger";
import { permissions } from "@/platform/permissions";
import { showToast } from "@/platform/toasts";
import { within } from "@/timing";
import { appMotion } from "./appMotion";
import { openOrders } from "./openOrders";
import type { Stop } from "./stops";

/** Whoever has just opened the app is told soon if the gate can't be reached. */
const CONNECTING_LIMIT = 5000;

/** Gives whether this has ended a board's learning. */
async function stopBoard(board: string, stops: readonly Stop[]): Promise<boolean> {
  const { central } = appMotion;
  for (const stop of stops) appMotion.note(board, stop);
  const connecting = central.connect(board).then(() => central.retrieveServices(board));
  await within(CONNECTING_LIMIT, connecting).catch((error) => LOG.debug("Gate not reached", error));
  // What has come to its end needs no stop: what moves the gate now, somebody else has ordered.
  const ends = await Promise.all(stops.map((stop) => appMotion.findOver(board, stop)));
  if (ends.every(Boolean)) appMotion.rest(board);
  const stopping = appMotion.stop(board);
  // The link lasts until the board has taken it.
  await central.disconnect(board);
  return (await stopping) && stops.some(({ isForAll, isOver }) => isForAll && !isOver);
}

/** A gate that was moving when the app ended has had nobody since who could stop it. */
export async function stopOpenOrders() {
  const orders = await openOrders.takeUp();
  if (orders.length === 0) return;
  // A system ends the app from which it takes a permission.
  await permissions.request("bluetooth-connect").catch((error) => LOG.debug("Not asked", error));
  const boards = [...new Set(orders.map(({ board }) => board))];
  const stopsOf = (board: string) => orders.flatMap((order) => (order.board === board ? [order.stop] : []));
  const hasEndedLearning = await Promise.all(boards.map((board) => stopBoard(board, stopsOf(board))));
  if (hasEndedLearning.includes(true))
    showToast(i18n.t("motor:LEARNING_STOPPED_NOTICE"), { duration: 10_000 });
}
