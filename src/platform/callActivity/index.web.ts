import { pause } from "@/timing";
import { callWindow } from "../web/callWindow";
import { phoneBridge } from "../web/phoneBridge";
import type { CallActivity } from "./types";

export const callActivity: CallActivity = {
  isInFront: callWindow.isInFront,
  onReopened: callWindow.onReopened,
  alarm(milliseconds, run) {
    const timer = setTimeout(run, milliseconds);
    return () => clearTimeout(timer);
  },
  wait: pause,
  finish: callWindow.finish,
  isHeldBack: () => false,
  openSettings: () => {
    if (phoneBridge.state()) phoneBridge.send({ type: "open", page: "full-screen-settings" });
  },
};
