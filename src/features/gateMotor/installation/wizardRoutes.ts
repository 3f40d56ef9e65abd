/*
 * Builds the table of the wizard's steps, in which the params of a step mostly name the one that
 * follows. It is a function because the ways out of the wizard depend on the caller; without
 * `restart`, searching again leads to goBackDestination. The usual path runs from AddMotorStarter
 * through pairing, guide, creation on the server, test, auto-learn and auto-close to MotorGiveName
 * and MotorCompleteFirst. Some steps also carry afterSales params, which send the user along
 * another path through the same screens. A renamed step must be renamed in the params that lead to
 * it as well.
 */
import {
  CommonNameScreen,
  CreateAndConnectPageScreen,
  WifiSetupPageScreen,
} from "@/capabilities/boards/pages";
import type { RouteName, Routes, RouteTaking } from "@/shell/navigation/routes";
import type { WizardRoute as PlainRoute } from "@/shell/navigation/WizardStack";
import { SettingsMotorRemoteStack } from "../remotes/SettingsMotorRemoteStack";
import { ConnectedOrNotScreen } from "./afterSales/ConnectedOrNotScreen";
import { CylinderGiveIdScreen } from "./afterSales/CylinderGiveIdScreen";
import { ProblemOrNotScreen } from "./afterSales/ProblemOrNotScreen";
import { ProblemResumeScreen } from "./afterSales/ProblemResumeScreen";
import { UpdatingFirmwareScreen } from "./afterSales/UpdatingFirmwareScreen";
import { MotorAutoLearnStack } from "./autoLearn/MotorAutoLearnStack";
import { CompleteFirstPartScreen } from "./completion/CompleteFirstPartScreen";
import { MotorAutoClose } from "./completion/MotorAutoClose";
import { CreateOnServerFirstScreen } from "./creation/CreateOnServerFirstScreen";
import { BeforePairingPageScreen } from "./guides/BeforePairingPageScreen";
import { BorvaneScan } from "./guides/BorvaneScan";
import { MotorGuidePageScreen } from "./guides/MotorGuidePageScreen";
import { MotorTestScreen } from "./motorTest/MotorTestScreen";
import { PhysicalStopsScreen } from "./physicalStops/PhysicalStopsScreen";
import { MotorParametersScreen } from "./questionnaire/MotorParametersScreen";

/**
 * Being partial, afterSales names just what changes: AddMotorGuide swaps `next` alone, while
 * MotorWifiSetUp swaps `next` and `mandatory` and doesn't mention isWizard. With these params
 * pairing leads to ProblemOrNot, whose nextNo is AddMotorGuide and whose nextYes is
 * MotorWifiSetUp, followed by updatingFirmware; ProblemResume, the nextForced of that step, names
 * AddMotorGuide too. From the guide the path skips CreateOnServerFirst and goes to AddMotorTest,
 * then to PhysicalStops, which itself opens MotorAutoLearnStack. MotorGiveName then leads to
 * StayConnected instead of MotorCompleteFirst.
 */
export interface WizardRoute<Params = object | undefined> extends PlainRoute<Params> {
  /** The params that differ while the customer service helps with a kit whose jacks are at fault. */
  afterSales?: Partial<Params>;
}

/**
 * The steps of the installation, each with the step that follows it. The first one opens the wizard.
 * `goBackDestination` is the screen before the wizard; `restart` is where the user goes to search for a board again.
 */
export const wizardRoutes = (
  goBackDestination: RouteTaking<undefined>,
  restart = goBackDestination,
): { readonly [Name in RouteName]?: WizardRoute<Routes[Name]> } => ({
  AddMotorStarter: {
    component: BeforePairingPageScreen,
    params: { next: "AddMotorBluetoothPairing" },
  },
  AddMotorBluetoothPairing: {
    component: BorvaneScan,
    params: {
      next: "AddMotorGuide",
      nextDefault: "AddMotorGuide",
      nextConditionModel: [],
      strictType: true,
      references: ["QVN-438101", "QVN-438102", "QVN-438103"],
      goBackDestination: restart,
    },
    afterSales: { next: "ProblemOrNot", nextConditionModel: ["QVN-438101"] },
  },
  AddMotorGuide: {
    component: MotorGuidePageScreen,
    params: { next: "CreateOnServerFirst", goBackDestination },
    afterSales: { next: "AddMotorTest" },
  },
  CreateOnServerFirst: {
    component: CreateOnServerFirstScreen,
    params: { next: "AddMotorTest", goBackDestination },
  },
  AddMotorTest: {
    component: MotorTestScreen,
    params: { next: "MotorAutoLearnStack", goBackDestination },
    afterSales: { next: "PhysicalStops" },
  },
  AddMotorParameters: { component: MotorParametersScreen },
  MotorAutoLearnStack: { component: MotorAutoLearnStack, params: { next: "AddMotorAutoClose" } },
  AddMotorAutoClose: { component: MotorAutoClose, params: { next: "MotorGiveName" } },
  MotorGiveName: {
    component: CommonNameScreen,
    params: { next: "MotorCompleteFirst" },
    afterSales: { next: "StayConnected" },
  },
  MotorCompleteFirst: { component: CompleteFirstPartScreen },
  MotorWizardRemoteController: { component: SettingsMotorRemoteStack },
  MotorWifiSetUp: {
    component: WifiSetupPageScreen,
    params: { isWizard: 1, next: false, mandatory: false },
    afterSales: { next: "updatingFirmware", mandatory: true },
  },
  ConnectAndCreate: { component: CreateAndConnectPageScreen },
  ProblemOrNot: {
    component: ProblemOrNotScreen,
    params: { nextYes: "MotorWifiSetUp", nextNo: "AddMotorGuide" },
  },
  GiveId: { component: CylinderGiveIdScreen },
  updatingFirmware: { component: UpdatingFirmwareScreen, params: { nextForced: "ProblemResume" } },
  ProblemResume: { component: ProblemResumeScreen, params: { next: "AddMotorGuide" } },
  PhysicalStops: { component: PhysicalStopsScreen },
  StayConnected: { component: ConnectedOrNotScreen },
});
