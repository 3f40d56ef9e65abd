import "../web/offlineSwitch";
import { phoneBridge } from "../web/phoneBridge";
import type { NetworkReachability, NetworkReport } from "./types";

function report(): NetworkReport {
  const phone = phoneBridge.state();
  const online = phone?.online ?? navigator.onLine;
  const mobileData = online && phone?.mobileData === true;
  return {
    isConnected: online,
    isInternetReachable: online,
    isWifiEnabled: online && !mobileData,
    type: online ? (mobileData ? "cellular" : "wifi") : "none",
    details: online ? { isConnectionExpensive: mobileData } : null,
  };
}

export const network: NetworkReachability = {
  fetch: async () => report(),
  subscribe(listener) {
    let last = report();
    const tell = () => {
      const next = report();
      if (next.type === last.type) return;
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
