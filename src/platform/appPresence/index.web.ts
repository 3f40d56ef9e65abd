import { phoneBridge } from "../web/phoneBridge";
import type { AppPresence, Presence } from "./types";

function current(): Presence {
  const phone = phoneBridge.state();
  const visible = phone ? phone.foreground : document.visibilityState === "visible";
  return visible ? "active" : "background";
}

export const appPresence: AppPresence = {
  current,
  subscribe(listener) {
    let last = current();
    let showedCall = phoneBridge.state()?.showsCall;
    const report = (state: Presence) => {
      if (state === last) return;
      last = state;
      listener(last);
    };
    // Goes by the message, not by `current()`: the phone may have moved on since it sent this.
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
