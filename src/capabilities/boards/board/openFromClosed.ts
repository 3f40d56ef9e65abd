import { LEAF_START } from "@/config/pace";
import { pause } from "@/timing";
import { heard } from "../link/boardText";
import { followOrder } from "../link/followOrder";
import { readWay } from "../motion/learningReport";
import type { Movement } from "../motion/WizardGate";
import type { BleWizard } from "../wizard/BleWizardContext";

/** Before an open gate closes, the user has this time to stop it: somebody may stand in it, or have parked there. */
const WARNING = 3000;
const LOOK = 500;

type GateBoard = Pick<BleWizard, "gate" | "read">;

async function close(board: GateBoard, leaf: Movement, isWanted: () => boolean): Promise<boolean> {
  if (!(await board.gate.move(leaf, "close", isWanted))) return false;
  // A leaf that doesn't begin to close is closed already.
  const order = followOrder({ toBegin: LEAF_START / LOOK });
  while (isWanted()) {
    await pause(LOOK);
    const way = readWay(await heard(board.read("GATE_STATUS", true)));
    const state = order.hear(way === "opening" || way === "closing" ? "underWay" : undefined);
    if (state === "over" || state === "neverBegun") return isWanted();
  }
  return false;
}

/**
 * Opens a leaf so that the user sees it move. If `standsOpen` says that it is open already, `onClosing` is called, and
 * the leaf closed first. Resolves to whether the leaf was told to open; rejects like other orders.
 */
export async function openFromClosed(
  board: GateBoard,
  leaf: Movement,
  isWanted: () => boolean,
  standsOpen: (gate: string) => boolean,
  onClosing: () => void,
): Promise<boolean> {
  const gate = await board.read("GATE_STATUS", true);
  if (!isWanted()) return false;
  if (standsOpen(gate)) {
    onClosing();
    await pause(WARNING);
    try {
      if (!(await close(board, leaf, isWanted))) return false;
    } catch (error) {
      // Nobody knows what the leaf does now, so it is stopped, unless something else was ordered since.
      if (isWanted()) board.gate.stop();
      throw error;
    }
  }
  return board.gate.move(leaf, "open", isWanted);
}
