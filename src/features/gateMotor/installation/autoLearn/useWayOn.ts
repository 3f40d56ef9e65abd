import { useEffect, useRef } from "react";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";

/** After this time, in ms, the next step covers the page. */
const COVERED = 1000;

/** Returns a function that opens the step after the self-learning. */
export function useWayOn() {
  const { navigation, params, goTo } = useStep<"MotorAutoLearnComplete">();
  const leaveWizard = useLeaveWizard();
  const { next = "AddMotorSettingsHome" } = params;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    if (next === "Accueil" || next === "productsScreen") leaveWizard();
    else goTo(next);
    // Whoever comes back to the self-learning starts with the warning again, but no page changes under a finger.
    const rewind = () => {
      if (!navigation.isFocused()) navigation.reset({ index: 0, routes: [{ name: "MotorAutoLearnStart" }] });
    };
    clearTimeout(timer.current);
    timer.current = setTimeout(rewind, COVERED);
  };
}
