import { LONGEST_LAG } from "@/config/pace";
import { pause } from "@/timing";
import { listenToDoubts } from "./arrivals";

/** How soon the wait ends once it has become needless, in ms. */
const STEP = 250;

/**
 * Finds out whether the cloud holds a save whose answer got lost. `look` reads that. While the cloud's servers may
 * disagree, the save before still hides it: then `look` is called again once they agree, unless `mayWait` forbids it.
 */
export async function lookTwice(look: () => Promise<boolean>, mayWait: () => boolean): Promise<boolean> {
  let isDoubtful = false;
  const stopListening = listenToDoubts(() => {
    isDoubtful = true;
  });
  const isHeld = await look().finally(stopListening);
  if (isHeld || !isDoubtful) return isHeld;
  for (let waited = 0; waited < LONGEST_LAG && mayWait(); waited += STEP) await pause(STEP);
  return mayWait() && look();
}
