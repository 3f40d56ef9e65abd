import type { ViewProps } from "react-native";
import PhoneView from "./PhoneView";

/** The view of Reanimated's components, which phones never leave out. */
export default function LastingView(props: ViewProps) {
  return <PhoneView {...props} collapsable={false} />;
}
