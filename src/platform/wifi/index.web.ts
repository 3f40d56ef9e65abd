import { permissions } from "../permissions";
import { phoneBridge } from "../web/phoneBridge";
import type { PhoneWifi } from "./types";

export const wifi: PhoneWifi = {
  async current() {
    const phone = phoneBridge.state();
    // A browser on its own never tells which network it is in.
    if (!phone) return {};
    if (!phone.online || phone.mobileData) return null;
    const mayTell = phone.networkName !== "" && (await permissions.check("location"));
    return mayTell ? { ssid: phone.networkName, bssid: "02:00:5e:10:00:01", frequency: 2437 } : {};
  },
};
