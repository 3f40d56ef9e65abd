import { type BleWizard, isReadable } from "@/capabilities/boards/pages";
import type { BoardSettingsView, Outcome } from "./useBoardSettings";

const POLL = 500;
/** A board without photocells falls back to closing on demand, at once or while it is read this often. */
const READS = 7;

/** It outlasts the page: whoever has left counts on the setting. */
let watch: ReturnType<typeof setInterval> | undefined;

function stop() {
  clearInterval(watch);
  watch = undefined;
}

const settle = ({ read }: BleWizard) =>
  new Promise<Outcome>((resolve) => {
    stop();
    let reads = 0;
    const current = setInterval(async () => {
      const mode = await read("GATE_MODE", true);
      if (watch !== current) return;
      reads += 1;
      const became = !isReadable(mode) ? "unknown" : Number(mode) === 0 ? "kept" : "taken";
      if (became !== "kept" && reads < READS) return;
      stop();
      resolve(became);
    }, POLL);
    watch = current;
  });

/**
 * Has the gate close by itself or not. Gives "kept" also when the board falls back a little later, and "unknown" where it
 * ends up saying nothing.
 */
export async function closeByItself(
  { uBle, change, readAgain }: Pick<BoardSettingsView, "uBle" | "change" | "readAgain">,
  isWanted: boolean,
): Promise<Outcome | "outdated"> {
  stop();
  const outcome = await change("GATE_MODE", isWanted ? 1 : 0);
  if (!isWanted || outcome !== "taken") return outcome;
  const settled = await settle(uBle);
  if (settled === "kept") await readAgain();
  return settled;
}
