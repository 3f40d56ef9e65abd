import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { backButton } from "@/platform/backButton";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";

/** For steps behind which nothing is left to do: going back ends the wizard. Gives what ends it. */
export function useLeaveOnBack(): () => void {
  const leaveWizard = useLeaveWizard();
  const leave = useCallback(() => leaveWizard(), [leaveWizard]);
  useFocusEffect(
    useCallback(
      () =>
        backButton.subscribe(() => {
          leave();
          return true;
        }),
      [leave],
    ),
  );
  return leave;
}
