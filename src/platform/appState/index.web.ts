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
    const report = (state: AppStateName) => {
      if (state === last) return;
      last = state;
      listener(last);
    };
    // By what the message says: the phone may have moved on before it is read.
    const stopPhone = phoneBridge.on("state", ({ state }) =>
      report(state.foreground ? "active" : "background"),
    );
    const look = () => report(current());
    document.addEventListener("visibilitychange", look);
    return () => {
      stopPhone();
      document.removeEventListener("visibilitychange", look);
    };
  },
};
