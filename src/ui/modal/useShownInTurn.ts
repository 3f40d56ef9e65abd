import { useLayoutEffect, useRef, useSyncExternalStore } from "react";
import type { Dialog, DialogQueue } from "./DialogQueue";
import type { GlobalModal } from "./types";

/** Shows the dialogs of the queue in the app's modal, one after another. */
export function useShownInTurn(queue: DialogQueue, modal: GlobalModal) {
  const dialog = useSyncExternalStore(queue.subscribe, queue.getShown);
  const shown = useRef<Dialog>(undefined);
  const { isVisible } = modal;

  // A layout effect, because the next press would otherwise still reach the page below.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the modal's operations stay the same.
  useLayoutEffect(() => {
    if (dialog === shown.current) {
      // A card may close the modal by itself.
      if (!isVisible) dialog?.cancel();
      return;
    }
    // Waits until a card that was opened through `useGlobalModal` is closed.
    if (!shown.current && isVisible) return;
    shown.current = dialog;
    if (!dialog) {
      modal.close();
      return;
    }
    // With `true`, a cancel leaves the modal open: `modal.close()` above closes it once the queue is empty.
    const { card, type, isStatic, cancel } = dialog;
    modal.setContent(card, { type }, isStatic ? undefined : cancel, true);
    modal.open();
  }, [dialog, isVisible]);
}
