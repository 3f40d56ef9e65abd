import { phoneBridge } from "../web/phoneBridge";
import type { ApplicationState, AppStateName } from "./types";

function current(): AppStateName {
  const phone = phoneBridge.state();
  const visible = phone ? phone.foreground : document.visibilityState === "visible";
  return visible ? "active" : "background";
}

export const appState: ApplicationState = {
  current,
  subscribe(listener) {
    let last = current();
    const report = () => {
      if (current() === last) return;
      last = current();
      listener(last);
    };
    const stopPhone = phoneBridge.on("state", report);
    document.addEventListener("visibilitychange", report);
    return () => {
      stopPhone();
      document.removeEventListener("visibilitychange", report);
    };
  },
};
