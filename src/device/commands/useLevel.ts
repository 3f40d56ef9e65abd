import { useState } from "react";
import type { StatusDictionary } from "@/records/types";
import { type Level, levelOf } from "@/ui";

/**
 * A device's level under the user's finger. While the thumb is held, reports of the device don't move it: the release
 * would send another level than the one chosen.
 */
export function useLevel(
  shown: StatusDictionary[string],
  send: (level: number) => unknown,
  /** Told of the thumb being held, with its level. */
  hold = send,
): Level {
  const [held, setHeld] = useState<number>();
  const level = held ?? levelOf(shown);
  return {
    level,
    hold: () => {
      setHeld(level);
      hold(level);
    },
    slide: setHeld,
    release: (chosen) => {
      setHeld(undefined);
      send(chosen);
    },
  };
}
