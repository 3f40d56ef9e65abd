import { useIsFocused } from "@react-navigation/native";
import { useScreenAwake } from "@/platform/screenAwake";

/** Keeps the phone awake while the wizard is in front: a gate learns for a minute, with the user's eyes on it. */
export function WizardScreenAwake() {
  useScreenAwake(useIsFocused());
  return null;
}
