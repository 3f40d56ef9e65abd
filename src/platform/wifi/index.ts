import NetInfo, { NetInfoStateType } from "@react-native-community/netinfo";
import type { PhoneWifi } from "./types";

const HIDDEN = "<unknown ssid>";

export const wifi: PhoneWifi = {
  async current() {
    // A state that was read before the permission was given lacks the network's name.
    const state = await NetInfo.refresh();
    if (state.type !== NetInfoStateType.wifi) return null;
    const { ssid, bssid, frequency } = state.details;
    return {
      ssid: ssid && ssid !== HIDDEN ? ssid : undefined,
      bssid: bssid ?? undefined,
      frequency: frequency ?? undefined,
    };
  },
};
