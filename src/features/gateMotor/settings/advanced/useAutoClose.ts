import { useRef } from "react";
import { isReadable } from "@/capabilities/boards/pages";
import type { BoardSettingsView, Outcome } from "./useBoardSettings";

const POLL = 500;
/** A board without photocells falls back to closing on demand, at once or while it is read this often. */
const READS = 7;

/**
 * Has the gate close by itself or not. Gives "kept" also when the board falls back a little later, and "unknown" where it
 * ends up saying nothing. Whoever leaves meanwhile counts on it: the board is asked all the same.
 */
export function useAutoClose({ uBle, change, readAgain }: BoardSettingsView) {
  const { read } = uBle;
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = () => {
    clearInterval(timer.current);
    timer.current = undefined;
  };

  const settle = () =>
    new Promise<Outcome>((resolve) => {
      stop();
      let reads = 0;
      const current = setInterval(async () => {
        const mode = await read("GATE_MODE", true);
        if (timer.current !== current) return;
        reads += 1;
        const became = !isReadable(mode) ? "unknown" : Number(mode) === 0 ? "kept" : "taken";
        if (became !== "kept" && reads < READS) return;
        stop();
        resolve(became);
      }, POLL);
      timer.current = current;
    });

  return async (isWanted: boolean): Promise<Outcome | "outdated"> => {
    stop();
    const outcome = await change("GATE_MODE", isWanted ? 1 : 0);
    if (!isWanted || outcome !== "taken") return outcome;
    const settled = await settle();
    if (settled === "kept") await readAgain();
    return settled;
  };
}
