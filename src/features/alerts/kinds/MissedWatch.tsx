import { useEffect } from "react";
import type { AlertWatchProps } from "../pushKinds";
import type { RingMark } from "./ringMarks";
import { useRings, wasAnswered } from "./rings";

/** Removes the news of a missed visitor whom the user has answered: the answer may have had to start the app first. */
export function MissedWatch({ message, timestamp, onOver }: AlertWatchProps) {
  const isAnswered = useRings(() => wasAnswered(message as RingMark));
  useEffect(() => {
    if (isAnswered) onOver(timestamp);
  }, [isAnswered, onOver, timestamp]);
  return null;
}
