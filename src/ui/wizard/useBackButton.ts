import { useEffect, useEffectEvent } from "react";
import { backButton } from "@/platform/backButton";
import { usePageInFront } from "../page/usePageInFront";

/**
 * Has the phone's back button do what the arrow of the header does, where that leads back within the page: by itself it
 * leaves the page.
 */
export function useBackButton(isWithinPage: boolean, goBack: () => void) {
  const isInFront = usePageInFront();
  const handle = useEffectEvent(() => {
    goBack();
    return true;
  });
  const isListening = isWithinPage && isInFront;
  useEffect(() => {
    if (!isListening) return;
    return backButton.subscribe(handle);
  }, [isListening]);
}
