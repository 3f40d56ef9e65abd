import { phoneBridge } from "./phoneBridge";

/** A port that no browser connects to: a socket to it fails the way a socket without network does. */
const NOWHERE = "ws://127.0.0.1:9";

const isOffline = () => phoneBridge.state()?.online === false;

/** For the phone's own parts (Bluetooth, notifications), which work without network. */
export const PhoneSocket = globalThis.WebSocket;

/** The simulated phone around the app only says that its network is off. This makes the app's requests fail as well. */
function install() {
  const browserFetch = window.fetch.bind(window);
  const open = new Set<WebSocket>();

  window.fetch = (input, init) =>
    isOffline() ? Promise.reject(new TypeError("Failed to fetch")) : browserFetch(input, init);

  window.WebSocket = class extends PhoneSocket {
    constructor(url: string | URL, protocols?: string | string[]) {
      super(isOffline() ? NOWHERE : url, protocols);
      open.add(this);
      this.addEventListener("close", () => open.delete(this));
    }
  };

  phoneBridge.on("state", ({ state }) => {
    if (state.online) return;
    for (const socket of open) socket.close();
  });
}

if (phoneBridge.state()) install();
