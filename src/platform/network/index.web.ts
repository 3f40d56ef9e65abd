import "../web/offlineSwitch";
import { phoneBridge } from "../web/phoneBridge";
import type { NetworkReachability, NetworkReport } from "./types";

function report(): NetworkReport {
  const online = phoneBridge.state()?.online ?? navigator.onLine;
  return {
    isConnected: online,
    isInternetReachable: online,
    isWifiEnabled: online,
    type: online ? "wifi" : "none",
    details: online ? { isConnectionExpensive: false } : null,
  };
}

export const network: NetworkReachability = {
  fetch: async () => report(),
  subscribe(listener) {
    let last = report();
    const tell = () => {
      const next = report();
      if (next.isConnected === last.isConnected) return;
      last = next;
      listener(next);
    };
    const stopPhone = phoneBridge.on("state", tell);
    window.addEventListener("online", tell);
    window.addEventListener("offline", tell);
    listener(last);
    return () => {
      stopPhone();
      window.removeEventListener("online", tell);
      window.removeEventListener("offline", tell);
    };
  },
};
