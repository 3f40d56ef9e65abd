import { useEffect, useEffectEvent } from "react";
import { backButton } from "@/platform/backButton";
import { usePageInFront } from "../page/usePageInFront";

/**
 * While the header's arrow leads back within the page, the phone's back button does the same, instead of leaving the
 * page.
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
