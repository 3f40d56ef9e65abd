import { isReadable } from "@/capabilities/boards/pages";
import { pause } from "@/timing";
import type { BoardSettingsView, Outcome } from "./useBoardSettings";

const POLL = 500;
/** A board without photocells falls back to closing on demand, at once or within this many reads. */
const READS = 7;

/** The newest call. Kept outside the page, because a change goes on after the user has left it. */
let newest: object | undefined;

/**
 * Makes the gate close by itself, or no longer. Resolves to "kept" if the board keeps its old mode or soon falls back
 * to it, and to "unknown" if the board no longer answers.
 */
export async function closeByItself(
  { uBle, change, readAgain }: Pick<BoardSettingsView, "uBle" | "change" | "readAgain">,
  isWanted: boolean,
): Promise<Outcome | "outdated"> {
  const mine = {};
  newest = mine;
  let became = await change("GATE_MODE", isWanted ? 1 : 0);
  if (!isWanted || became !== "taken") return became;
  for (let reads = 0; reads < READS && became !== "kept"; reads += 1) {
    const [mode] = await Promise.all([uBle.read("GATE_MODE", true), pause(POLL)]);
    if (newest !== mine) return "outdated";
    became = !isReadable(mode) ? "unknown" : Number(mode) === 0 ? "kept" : "taken";
  }
  if (became === "kept") await readAgain();
  return became;
}
