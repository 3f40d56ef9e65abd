import { useContext, useEffect } from "react";
import { DialogQueueContext } from "./DialogQueueContext";

/** While `isQuiet`, no dialog that belongs to no page comes in front of this one: it waits. */
export function useQuietPage(isQuiet: boolean) {
  const queue = useContext(DialogQueueContext);
  useEffect(() => (isQuiet ? queue?.keepQuiet() : undefined), [isQuiet, queue]);
}
