import { useRef, useState } from "react";
import type { StatusDictionary } from "@/records/types";
import { type Level, levelOf } from "@/ui";

/**
 * A device's level under the user's finger. While the thumb is held, reports of the device don't move it: the release
 * would send another level than the one chosen. Afterwards it stays until the device reports something new.
 */
export function useLevel(
  reported: StatusDictionary[string],
  send: (level: number) => Promise<boolean>,
): Level {
  const [slid, setSlid] = useState<number>();
  const [isHeld, setHeld] = useState(false);
  const [seen, setSeen] = useState(reported);
  if (seen !== reported) {
    setSeen(reported);
    if (!isHeld) setSlid(undefined);
  }
  const level = slid ?? levelOf(reported);

  const latest = useRef<Promise<boolean>>(Promise.resolve(true));
  const sendInOrder = (next: number) => {
    // On a slow network the level of a slide's start might otherwise overtake that of its end.
    latest.current = latest.current.then(() => send(next));
    return latest.current;
  };

  return {
    level,
    hold: () => {
      setHeld(true);
      setSlid(level);
      sendInOrder(level);
    },
    slide: setSlid,
    release: async (chosen) => {
      setHeld(false);
      setSlid(chosen);
      const isTaken = await sendInOrder(chosen);
      if (!isTaken) setSlid((current) => (current === chosen ? undefined : current));
    },
  };
}
