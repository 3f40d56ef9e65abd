import { ScanScreen, WifiSetupPageScreen } from "@/capabilities/boards/pages";
import type { WizardRoutes } from "@/shell/navigation/WizardStack";
import { AssociateGWScreen } from "./AssociateGWScreen";
import { IntroScreen, SecondIntroScreen } from "./IntroScreen";
import { WaitingForObjectScreen } from "./WaitingForObjectScreen";

export const wizardRoutes: WizardRoutes = {
  BeforeStart: { component: IntroScreen },
  StartMagic: {
    component: ScanScreen,
    params: { next: "Associate", nextDefault: "Associate", type: "SVO-482342", strictType: true },
  },
  AfterMagic: { component: SecondIntroScreen },
  Associate: { component: AssociateGWScreen, params: { next: "WifiSetUp" } },
  WifiSetUp: {
    component: WifiSetupPageScreen,
    params: { isWizard: 0, next: "WaitingForThermostat", closeBlueTooth: 1, type: "482342" },
  },
  WaitingForThermostat: { component: WaitingForObjectScreen },
};
