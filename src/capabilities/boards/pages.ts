export { BleCheckScreen } from "./board/BleCheckScreen";
export { BoardSilent } from "./board/BoardSilent";
export { useIsSliding } from "./board/useIsSliding";
export { useMotorObject } from "./board/useMotorObject";
export { CreateAndConnectPageScreen } from "./creation/CreateAndConnectPageScreen";
export type { RecordForm } from "./creation/createOnServer";
export { getManual } from "./manual/getManual";
export { GateTroublePage } from "./motion/GateTroublePage";
export { faultOf, isLearning, readStatus } from "./motion/learningReport";
export { stopOpenOrders } from "./motion/stopOpenOrders";
export { type GateOrders, type GateTrouble, useGateOrders, useGateState } from "./motion/useGateOrders";
export { CommonNameScreen } from "./naming/CommonNameScreen";
export { type BluetoothCheckHandle, CheckBlueToothScreen } from "./pairing/CheckBlueToothScreen";
export { ScanScreen } from "./pairing/ScanScreen";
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
  type WifiNetwork,
} from "./wizard/BleWizardContext";
export { BleWizardContextProvider } from "./wizard/BleWizardContextProvider";
export { boardAddressOf } from "./wizard/boardAddress";
export { isReadable } from "./wizard/boardText";
export type { BoardPeripheral } from "./wizard/boardTypes";
export { useBoardText } from "./wizard/boardWords";
export { pause } from "./wizard/timing";
export { useBoardTask } from "./wizard/useBoardTask";
export { useGuidePages } from "./wizard/useGuidePages";
export { WizardScreenAwake } from "./wizard/WizardScreenAwake";
