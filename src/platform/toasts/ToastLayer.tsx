import { View } from "react-native";
import { PhoneScreen } from "../screen/PhoneScreen";
import { ToastHost } from "./ToastHost";

/** The root that toasts have to themselves on the web. React Native Web lets a root's first child take touches. */
export const ToastLayer = () => (
  <View style={{ flex: 1, pointerEvents: "none" }}>
    <PhoneScreen>
      <ToastHost />
    </PhoneScreen>
  </View>
);
