import { i18n } from "@/i18n";
import { LOG } from "@/logger";
import { showToast } from "@/platform/toasts";
import { within } from "@/timing";
import { appMotion } from "./appMotion";
import type { Stop } from "./GateMotion";
import { isStill } from "./learningReport";
import { type OpenOrder, openOrders } from "./openOrders";

/** Whoever has just opened the app is told soon if the gate can't be reached. */
const CONNECTING_LIMIT = 5000;

async function stopBoard(board: string, orders: readonly OpenOrder[]) {
  const { central } = appMotion;
  /** The stops of runs that were found to have ended without them. */
  const needless = new Set<Stop>();
  for (const { stop } of orders) {
    // Functions can't be stored.
    if (stop.report) stop.report.isStill = (text) => isStill(text) && Boolean(needless.add(stop));
    appMotion.note(board, stop);
  }
  const connecting = central.connect(board).then(() => central.retrieveServices(board));
  await within(CONNECTING_LIMIT, connecting).catch((error) => LOG.debug("Gate not reached", error));
  // A run that has come to its end needs no stop: what moves the gate now, somebody else has ordered.
  await Promise.all(orders.map(({ stop }) => appMotion.standsStill(board, stop).catch(() => false)));
  if (needless.size === orders.length) appMotion.rest(board);
  const stopping = appMotion.stop(board);
  // The link lasts until the board has taken it.
  await central.disconnect(board);
  const isStopped = await stopping;
  if (isStopped && orders.some(({ stop }) => stop.isForAll && !needless.has(stop)))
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
        orders.filter((order) => order.board === board),
      ),
    ),
  );
}
