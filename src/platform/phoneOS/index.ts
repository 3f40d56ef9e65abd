import { Platform } from "react-native";
import type { PhoneOS } from "./types";

let current: PhoneOS = Platform.OS === "ios" ? "ios" : "android";

/** The system that the app behaves for. In a browser, that is Android. */
export function phoneOS(): PhoneOS {
  return current;
}

/** Lets a test run the other system's paths. */
export function setPhoneOS(os: PhoneOS) {
  current = os;
}
