import { Platform } from "react-native";
import type { PhoneOS } from "./types";

let current: PhoneOS = Platform.OS === "ios" ? "ios" : "android";

/** The system the app behaves for. The web target plays an Android phone. */
export function phoneOS(): PhoneOS {
  return current;
}

/** Lets a test run the other system's paths. */
export function setPhoneOS(os: PhoneOS) {
  current = os;
}
