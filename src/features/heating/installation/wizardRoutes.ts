import { ScanScreen } from "@/capabilities/boards/pages";
import type { WizardRoutes } from "@/shell/navigation/WizardStack";
import { WirepilotWizardCompleteScreen } from "./WirepilotWizardCompleteScreen";
import { WirepilotWizardNameScreen } from "./WirepilotWizardNameScreen";
import { WirepilotWizardRoomScreen } from "./WirepilotWizardRoomScreen";

export const wizardRoutes: WizardRoutes = {
  AddWirepilotEZSP: {
    component: ScanScreen,
    // The app can't read these modules' boards yet, so each pairing fails for now.
    params: {
      references: ["QVN-482339", "QVN-482341"],
      strictType: true,
      next: "AddWirepiloteEZSP_Wizard_room",
    },
  },
  AddWirepiloteEZSP_Wizard_room: { component: WirepilotWizardRoomScreen },
  AddWirepiloteEZSP_Wizard_name: { component: WirepilotWizardNameScreen },
  AddWirepiloteEZSP_Wizard_complete: { component: WirepilotWizardCompleteScreen },
};
