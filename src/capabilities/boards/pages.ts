export { BleCheckScreen } from "./board/BleCheckScreen";
export { BoardSilent } from "./board/BoardSilent";
export { GatePage } from "./board/GatePage";
export type { MotorSetting } from "./board/motorSettings";
export { useGateOrders } from "./board/useGateOrders";
export { useIsSliding } from "./board/useIsSliding";
export { useMotorObject } from "./board/useMotorObject";
export { CreateAndConnectPageScreen } from "./creation/CreateAndConnectPageScreen";
export { type BoardCreation, useBoardCreation } from "./creation/useBoardCreation";
export { heard, isReadable } from "./link/boardText";
export type { BoardPeripheral, WifiNetwork } from "./link/boardTypes";
export { followOrder } from "./link/followOrder";
export { getManual } from "./manual/getManual";
export { faultOf, isLearning, isVague, type LearningReport, readStatus } from "./motion/learningReport";
export { CommonNameScreen } from "./naming/CommonNameScreen";
export { BoardGuide, type BoardGuideProps } from "./pairing/BoardGuide";
export { ScanScreen } from "./pairing/ScanScreen";
export { useGuidePages } from "./pairing/useGuidePages";
export { boardAddressOf } from "./record/boardAddress";
export { learningGate } from "./record/learningGate";
export type {
  FoundBoard,
  NamedProduct,
  NameParams,
  OnlineBoard,
  ScanParams,
  WifiSetupParams,
} from "./stepParams";
export { characteristicCode, devicesConfig } from "./tables/devicesConfig";
export { genericBoardConfig } from "./tables/genericBoardConfig";
export { orbelleBoardConfig } from "./tables/orbelleBoardConfig";
export type { BoardConfig, BoardSetting, BoardSettings } from "./tables/types";
export { WifiSetupPageScreen } from "./wifi/WifiSetupPageScreen";
export {
  type BleWizard,
  BleWizardContext,
  type ConnectingInfos,
  useBleWizard,
} from "./wizard/BleWizardContext";
export { BleWizardContextProvider } from "./wizard/BleWizardContextProvider";
export { useBoardText } from "./wizard/boardWords";
export { useBoardTask } from "./wizard/useBoardTask";
export { WizardScreenAwake } from "./wizard/WizardScreenAwake";
