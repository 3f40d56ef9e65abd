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
    // Uses the state in the message, not `current()`: the phone may have changed again since it sent the message.
    const stopPhone = phoneBridge.on("state", ({ state }) => {
      // When Android changes between the app's own window and the call's, neither is in front for a moment.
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
