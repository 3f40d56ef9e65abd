import { phoneBridge } from "../web/phoneBridge";
import type { BackButton } from "./types";

const listeners: (() => boolean)[] = [];
let navigators: () => boolean = () => false;

/** Returns whether anybody handled the press. If nobody did, the phone leaves the app. */
function askListeners(): boolean {
  return [...listeners].reverse().some((listener) => listener()) || navigators();
}

/**
 * Open dialogs (React Native's Modal among them) listen on the document for the Escape key and keep it from the
 * window, so a press that still reaches the window belongs to the screens.
 */
function press(): boolean {
  let handled = true;
  const reachedWindow = () => {
    handled = askListeners();
  };
  window.addEventListener("keyup", reachedWindow, { once: true });
  document.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape", bubbles: true }));
  window.removeEventListener("keyup", reachedWindow);
  return handled;
}

function onEscape(event: KeyboardEvent) {
  if (event.key !== "Escape" || event.target === document) return;
  // The drawer closes itself on this key, and would close before the listeners are asked.
  event.stopPropagation();
  press();
}

function listenToBrowserHistory() {
  // One entry of our own lies on top, so that the browser's back button comes here and not to the page before.
  window.history.pushState(null, "");
  window.addEventListener("popstate", () => {
    if (press()) window.history.pushState(null, "");
    else window.history.back();
  });
}

window.addEventListener("keyup", onEscape, true);
if (phoneBridge.state()) {
  phoneBridge.on("back", () => {
    if (!press()) phoneBridge.send({ type: "leave" });
  });
} else {
  listenToBrowserHistory();
}

export const backButton: BackButton = {
  subscribe(listener) {
    const own = () => listener();
    listeners.push(own);
    return () => {
      const index = listeners.indexOf(own);
      if (index >= 0) listeners.splice(index, 1);
    };
  },
  attachNavigators(goBack) {
    navigators = goBack;
    return () => {
      if (navigators === goBack) navigators = () => false;
    };
  },
};
