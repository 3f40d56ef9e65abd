import { phoneBridge } from "../web/phoneBridge";
import { keepAwake as keepBrowserAwake } from "./byExpo";
import type { KeepAwake } from "./types";

export const keepAwake: KeepAwake = (holder) => {
  if (!phoneBridge.state()) return keepBrowserAwake(holder);
  phoneBridge.send({ type: "keep-awake", holder, isWanted: true });
  return () => phoneBridge.send({ type: "keep-awake", holder, isWanted: false });
};
