import { View } from "react-native";
import { PhoneScreen } from "../screen/PhoneScreen";
import { ToastHost } from "./ToastHost";

/** On the web toasts have a root of their own. Its first child would take all touches if it didn't refuse them. */
export const ToastLayer = () => (
  <View style={{ flex: 1, pointerEvents: "none" }}>
    <PhoneScreen>
      <ToastHost />
    </PhoneScreen>
  </View>
);
