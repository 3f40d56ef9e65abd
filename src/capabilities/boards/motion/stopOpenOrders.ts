import { i18n } from "@/i18n";
import { LOG } from "@/logger";
import { showToast } from "@/platform/toasts";
import { within } from "@/timing";
import { appMotion } from "./appMotion";
import { openOrders } from "./openOrders";
import type { Stop } from "./stops";

/** Whoever has just opened the app is told soon if the gate can't be reached. */
const CONNECTING_LIMIT = 5000;

async function stopBoard(board: string, stops: readonly Stop[]) {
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
  if ((await stopping) && stops.some(({ isForAll, isOver }) => isForAll && !isOver))
    showToast(i18n.t("motor:LEARNING_STOPPED_NOTICE"), { duration: 10_000 });
}

/** A gate that was moving when the app ended has had nobody since who could stop it. */
export async function stopOpenOrders() {
  const orders = await openOrders.takeUp();
  const boards = new Set(orders.map(({ board }) => board));
  await Promise.all(
    [...boards].map((board) =>
      stopBoard(
        board,
        orders.flatMap((order) => (order.board === board ? [order.stop] : [])),
      ),
    ),
  );
}
