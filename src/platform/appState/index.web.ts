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
    let showedCall = phoneBridge.state()?.showsCall;
    const report = (state: AppStateName) => {
      if (state === last) return;
      last = state;
      listener(last);
    };
    // By what the message says: the phone may have moved on before it is read.
    const stopPhone = phoneBridge.on("state", ({ state }) => {
      // Android leaves one window of the app before it shows the other.
      if (state.showsCall !== showedCall) report("background");
      showedCall = state.showsCall;
      report(state.foreground ? "active" : "background");
    });
    const look = () => report(current());
    document.addEventListener("visibilitychange", look);
    return () => {
      stopPhone();
      document.removeEventListener("visibilitychange", look);
    };
  },
};
