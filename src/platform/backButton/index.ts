import { BackHandler } from "react-native";
import type { BackButton } from "./types";

export const backButton: BackButton = {
  subscribe(listener) {
    const subscription = BackHandler.addEventListener("hardwareBackPress", listener);
    return () => subscription.remove();
  },
  attachNavigators: () => () => undefined,
};
