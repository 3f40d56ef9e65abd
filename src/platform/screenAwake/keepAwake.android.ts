import { requireNativeModule } from "expo";
import type { KeepAwake } from "./types";

/** Expo's own module acts only on the window in front: with it, a window that has left the front would stay awake. */
const native = requireNativeModule<{
  keepAwake(holder: string): void;
  letSleep(holder: string): void;
}>("CallActivity");

export const keepAwake: KeepAwake = (holder) => {
  native.keepAwake(holder);
  return () => native.letSleep(holder);
};
