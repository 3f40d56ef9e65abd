import { CommonNameScreen, ScanScreen, WifiSetupPageScreen } from "@/capabilities/boards/pages";
import type { WizardRoutes } from "@/shell/navigation/WizardStack";
import { AddQrScreen } from "./AddQrScreen";
import { CompleteFirstPartScreen } from "./CompleteFirstPartScreen";
import { CreateAndConnectPageScreen } from "./CreateAndConnectPageScreen";
import { OrbelleGuidePageScreen } from "./OrbelleGuidePageScreen";

export const wizardRoutes: WizardRoutes = {
  AddOrbelleGuide: {
    component: OrbelleGuidePageScreen,
    params: { next: "AddOrbelleBluetoothPairing" },
  },
  AddOrbelleBluetoothPairing: {
    component: ScanScreen,
    params: {
      type: "QVN-482350",
      strictType: true,
      next: "AddOrbelleGuide",
      nextDefault: "GiveName",
      goBackDestination: "AddGenericProduct",
    },
  },
  GiveName: { component: CommonNameScreen, params: { next: "ConnectAndCreate" } },
  ConnectAndCreate: { component: CreateAndConnectPageScreen, params: { next: "WifiSetUp" } },
  WifiSetUp: {
    component: WifiSetupPageScreen,
    // From then on the gateway is reached through the cloud.
    params: { mandatory: true, isWizard: 1, closeBlueTooth: 1, next: "AddQr" },
  },
  AddQr: { component: AddQrScreen, params: { skip: "CompleteOrbelle" } },
  CompleteOrbelle: { component: CompleteFirstPartScreen },
};
