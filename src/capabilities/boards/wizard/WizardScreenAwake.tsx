import { useIsFocused } from "@react-navigation/native";
import { useScreenAwake } from "@/platform/screenAwake";

function AwakeScreen() {
  useScreenAwake();
  return null;
}

/** Keeps the phone awake while its wizard is in front: a gate learns for a minute, with the user's eyes on it. */
export function WizardScreenAwake() {
  return useIsFocused() ? <AwakeScreen /> : null;
}
