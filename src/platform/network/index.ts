import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import type { NetworkReachability, NetworkReport } from "./types";

// On an iPhone the name of the Wi-Fi has to be asked for. This ends all subscriptions, so it comes before the first.
NetInfo.configure({ shouldFetchWiFiSSID: true });

function reportOf(state: NetInfoState): NetworkReport {
  const { isConnected, isInternetReachable, isWifiEnabled, type, details } = state;
  return { isConnected, isInternetReachable, isWifiEnabled, type, details };
}

export const network: NetworkReachability = {
  fetch: async () => reportOf(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(reportOf(state))),
};
