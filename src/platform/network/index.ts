import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import type { NetworkReachability, NetworkReport } from "./types";

function reportOf(state: NetInfoState): NetworkReport {
  const { isConnected, isInternetReachable, isWifiEnabled, type, details } = state;
  return { isConnected, isInternetReachable, isWifiEnabled, type, details };
}

export const network: NetworkReachability = {
  fetch: async () => reportOf(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(reportOf(state))),
};
