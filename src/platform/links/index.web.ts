import type { OutsidePage } from "../../../simulator/protocol/phone";
import { showToast } from "../toasts";
import { phoneBridge } from "../web/phoneBridge";
import { mailAddress } from "./mailAddress";
import type { Links } from "./types";

const STORE_PAGE = "https://play.google.com/store/apps/details?id=com.marix.kyvo";

/** Opens the page in the simulated phone or, without one, in the browser itself. */
async function open(page: OutsidePage, target?: string): Promise<void> {
  if (phoneBridge.state()) return phoneBridge.send({ type: "open", page, target });
  if (!target) {
    showToast("A browser has no settings of a phone to open.");
    return;
  }
  const isWebPage = page === "browser" || page === "store";
  window.open(target, isWebPage ? "_blank" : "_self", "noopener");
}

export const links: Links = {
  openBrowser: (url) => open("browser", url),
  openDialer: (phoneNumber) => open("dialer", `tel:${phoneNumber.replace(/\s/g, "")}`),
  openMail: (mail) => open("mail", mailAddress(mail)),
  openStorePage: () => open("store", STORE_PAGE),
  openAppSettings: () => open("app-settings"),
  openBluetoothSettings: () => open("bluetooth-settings"),
  openWifiSettings: () => open("wifi-settings"),
  openLocationSettings: () => open("location-settings"),
};
