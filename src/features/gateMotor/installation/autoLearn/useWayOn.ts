import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";

/** Returns a function that opens the step after the self-learning. */
export function useWayOn() {
  const { navigation, params, goTo } = useStep<"MotorAutoLearnComplete">();
  const leaveWizard = useLeaveWizard();
  const { next = "AddMotorSettingsHome" } = params;
  return () => {
    // Whoever comes back to the self-learning starts with the warning again.
    navigation.navigate("MotorAutoLearnStart");
    if (next === "Accueil" || next === "productsScreen") leaveWizard();
    else goTo(next);
  };
}
