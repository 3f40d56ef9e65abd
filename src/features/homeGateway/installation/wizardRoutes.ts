import { CommonNameScreen, WifiSetupPageScreen } from "@/capabilities/boards/pages";
import type { RouteTaking } from "@/shell/navigation/routes";
import type { WizardRoutes } from "@/shell/navigation/WizardStack";
import { AddQrScreen } from "./AddQrScreen";
import { CompleteFirstPartScreen } from "./CompleteFirstPartScreen";
import { CreateAndConnectPageScreen } from "./CreateAndConnectPageScreen";
import { OrbelleGuidePageScreen } from "./OrbelleGuidePageScreen";
import { OrbelleScan } from "./OrbelleScan";

/** `outside` is where the wizard was opened. */
export const wizardRoutes = (outside: RouteTaking<undefined>): WizardRoutes => ({
  AddOrbelleGuide: {
    component: OrbelleGuidePageScreen,
    params: { next: "AddOrbelleBluetoothPairing" },
  },
  AddOrbelleBluetoothPairing: {
    component: OrbelleScan,
    params: {
      type: "QVN-482350",
      strictType: true,
      next: "AddOrbelleGuide",
      nextDefault: "GiveName",
      goBackDestination: outside,
    },
  },
  GiveName: { component: CommonNameScreen, params: { next: "ConnectAndCreate" } },
  ConnectAndCreate: { component: CreateAndConnectPageScreen, params: { next: "WifiSetUp" } },
  WifiSetUp: {
    component: WifiSetupPageScreen,
    // The step closes the board's Bluetooth, because the gateway is then reached through the cloud.
    params: { mandatory: true, isWizard: 1, closeBlueTooth: 1, deviceRef: "QVN-482350", next: "AddQr" },
  },
  AddQr: { component: AddQrScreen, params: { skip: "CompleteOrbelle" } },
  CompleteOrbelle: { component: CompleteFirstPartScreen, params: { next: outside } },
});
