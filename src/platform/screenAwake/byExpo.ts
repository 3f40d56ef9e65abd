import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { KeepAwake } from "./types";

export const keepAwake: KeepAwake = (holder) => {
  activateKeepAwakeAsync(holder).catch(() => undefined);
  return () => {
    deactivateKeepAwake(holder).catch(() => undefined);
  };
};
