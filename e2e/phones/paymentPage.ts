import vm from "node:vm";
import type { controlOf } from "../../simulator/testing/control";
import { eventually } from "../../simulator/testing/eventually";
import type { Phone } from "./phone";

/** The page's own half of a browser, as far as it leads to the phone's senses. */
const BROWSER = `class Navigator {
  get geolocation() { return {}; }
  get mediaDevices() { return {}; }
  webkitGetUserMedia() {}
}
const navigator = new Navigator();`;

/** Opens the page on which a door bell is paid for. Answers what the page may do, and what it finds. */
export async function openPayment(phone: Phone, control: ReturnType<typeof controlOf>) {
  const flags = { disabled: true };
  await control.reset([{ typeName: "VDoorBell", name: "Street", realName: "access/vdp/QR1", flags }]);
  await phone.press("Subscribe");
  const view = await eventually(() => phone.screen.propsOf("RNCWebView"));
  const page = vm.createContext({});
  vm.runInContext(`${BROWSER} ${view.injectedJavaScriptBeforeContentLoaded}`, page);
  const found = ["geolocation", "mediaDevices", "webkitGetUserMedia"].filter((sense) =>
    vm.runInContext(`navigator.${sense} !== undefined`, page),
  );
  return { found, position: view.geolocationEnabled, media: view.mediaCapturePermissionGrantType };
}
