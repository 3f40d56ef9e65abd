import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { backButton } from "@/platform/backButton";
import { useLeaveWizard } from "./useLeaveWizard";

/** For steps after which nothing is left to do: going back ends the wizard. Returns the function that ends it. */
export function useLeaveOnBack(isDone = true) {
  const leaveWizard = useLeaveWizard();
  useFocusEffect(
    useCallback(() => {
      if (!isDone) return;
      return backButton.subscribe(() => {
        leaveWizard();
        return true;
      });
    }, [isDone, leaveWizard]),
  );
  return leaveWizard;
}
