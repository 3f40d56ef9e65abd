import type { ReactNode } from "react";
import { View } from "react-native";
import { useSettled } from "../press/useSettled";

/** For a dialog's button that does harm: the second half of the press that opened the dialog may fall on it. */
export function LateButton({ children }: { children: ReactNode }) {
  return <View pointerEvents={useSettled() ? "auto" : "none"}>{children}</View>;
}
