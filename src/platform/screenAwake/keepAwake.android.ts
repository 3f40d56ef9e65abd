import { requireNativeModule } from "expo";
import type { KeepAwake } from "./types";

/** Expo's own module lets go of whichever window is in front by then: the one that it kept awake would stay so for good. */
const native = requireNativeModule<{
  keepAwake(holder: string): void;
  letSleep(holder: string): void;
}>("CallActivity");

export const keepAwake: KeepAwake = (holder) => {
  native.keepAwake(holder);
  return () => native.letSleep(holder);
};
