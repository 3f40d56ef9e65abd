import vm from "node:vm";
import type { controlOf } from "../../simulator/testing/control";
import { eventually } from "../../simulator/testing/eventually";
import type { Phone } from "./phone";

/** As much of a browser as a page needs to ask for position, camera and microphone. */
const BROWSER = `class Navigator {
  get geolocation() { return {}; }
  get mediaDevices() { return {}; }
  webkitGetUserMedia() {}
}
const navigator = new Navigator();`;

/**
 * Opens the page on which a door bell is paid for. Resolves to the functions that it can call (`found`), and to what it
 * may use: the phone's `position`, and its camera and microphone (`media`).
 */
export async function openPayment(phone: Phone, control: ReturnType<typeof controlOf>) {
  const flags = { disabled: true };
  await control.reset([{ typeName: "VDoorBell", name: "Street", realName: "access/vdp/QR1", flags }]);
  await phone.press("Subscribe");
  const view = await eventually(() => phone.screen.propsOf("RNCWebView"));
  const page = vm.createContext({});
  vm.runInContext(`${BROWSER} ${view.injectedJavaScriptBeforeContentLoaded}`, page);
  const found = ["geolocation", "mediaDevices", "webkitGetUserMedia"].filter((feature) =>
    vm.runInContext(`navigator.${feature} !== undefined`, page),
  );
  return { found, position: view.geolocationEnabled, media: view.mediaCapturePermissionGrantType };
}
