/** The app's frame: starting and ending it, what it is told, and what it says. */

const holder = document.querySelector("#app");
/** How long an ended app still runs, in milliseconds, so that what it was sending gets out. */
const LAST_WORDS = 300;

/** What the app may ask at any time (PhoneState in protocol/phone.ts). */
const state = {
  foreground: true,
  showsCall: false,
  online: true,
  languages: [navigator.language],
  bluetooth: "on",
  location: true,
  androidVersion: 14,
  mobileData: false,
  networkName: "Maison",
  statusBar: 32,
  gestureBar: 24,
  keyboard: 0,
  headset: false,
  canFillScreen: true,
};

const changeListeners = [];
let frame = null;
let waiting = null;

function send(message) {
  if (!frame) return;
  // Messages that come while the app loads wait until it can listen.
  if (waiting) waiting.push(message);
  else frame.contentWindow.postMessage(message, location.origin);
}

function writeState(extra) {
  frame?.setAttribute("data-phone", JSON.stringify({ ...state, ...extra }));
}

export const app = {
  state,
  isRunning: () => frame !== null,
  send,

  /** `openedBy`: the press on a notification that starts the app. */
  start(openedBy) {
    frame = document.createElement("iframe");
    frame.title = "Kyvo";
    frame.src = "/app/";
    frame.allow = "camera; microphone; geolocation; clipboard-write";
    waiting = [];
    writeState({ openedBy });
    frame.addEventListener("load", () => {
      const missed = waiting ?? [];
      waiting = null;
      writeState();
      for (const message of missed) send(message);
    });
    holder.replaceChildren(frame);
  },

  /** For the phone, the app is gone at once. */
  end() {
    const ended = frame;
    setTimeout(() => ended?.remove(), LAST_WORDS);
    frame = null;
    waiting = null;
  },

  change(changes) {
    Object.assign(state, changes);
    writeState();
    send({ type: "state", state });
    for (const listener of changeListeners) listener(state);
  },

  onChange(listener) {
    changeListeners.push(listener);
  },

  listen(listeners) {
    window.addEventListener("message", ({ source, origin, data }) => {
      if (origin === location.origin && source === frame?.contentWindow) listeners[data.type]?.(data);
    });
  },
};
