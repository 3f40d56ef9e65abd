import { useContext, useEffect } from "react";
import { DialogQueueContext } from "./DialogQueueContext";

/** While `isQuiet`, dialogs that belong to no page wait, and don't cover this page. */
export function useQuietPage(isQuiet: boolean) {
  const queue = useContext(DialogQueueContext);
  useEffect(() => (isQuiet ? queue?.keepQuiet() : undefined), [isQuiet, queue]);
}
