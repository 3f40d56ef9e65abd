import { i18n } from "@/i18n";
import { LOG } from "@/logger";
import { permissions } from "@/platform/permissions";
import { showToast } from "@/platform/toasts";
import { appMotion } from "./appMotion";
import { openOrders } from "./openOrders";
import type { Stop } from "./stops";

/** Stops a board, and resolves to whether that interrupted its learning. */
async function stopBoard(board: string, stops: readonly Stop[]): Promise<boolean> {
  const isStopped = await appMotion.takeUp(board, stops);
  return isStopped && stops.some(({ isForAll, isOver }) => isForAll && !isOver);
}

/** Stops the gates that were moving when the app ended: while the app was closed, it couldn't stop them. */
export async function stopOpenOrders() {
  const orders = await openOrders.takeUp();
  if (orders.length === 0) return;
  // The app may have ended because its user withdrew this permission, without which the gate can't be stopped.
  permissions.request("bluetooth-connect").catch((error) => LOG.debug("Not asked", error));
  const boards = [...new Set(orders.map(({ board }) => board))];
  const stopsOf = (board: string) => orders.flatMap((order) => (order.board === board ? [order.stop] : []));
  const hasEndedLearning = await Promise.all(boards.map((board) => stopBoard(board, stopsOf(board))));
  if (hasEndedLearning.includes(true))
    showToast(i18n.t("motor:LEARNING_STOPPED_NOTICE"), { duration: 10_000 });
}
