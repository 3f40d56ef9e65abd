export { CallButton, HangUpButton } from "./CallButtons";
export { CallControlBar, type CallControlBarProps, type GateDatas } from "./CallControlBar";
export {
  type CallMessage,
  type CallPayload,
  type CallRouteParams,
  callPayloadOf,
  type VdpPushReason,
} from "./callRoute";
export {
  decline,
  doRecordAction,
  executeActionGeneric,
  hangUp,
  openDoor,
  openGate,
  RECORD_ACTION_END_RECORDING,
  RECORD_ACTION_SNAPSHOT,
  RECORD_ACTION_START_RECORDING,
  type RecordAction,
} from "./commands";
export type { CallEnd } from "./DoorCall";
export { LiveBar, type LiveBarAction, type LiveBarProps } from "./LiveBar";
export { liveBarActions } from "./liveBarActions";
export { type Opener, OpeningSlides } from "./OpeningSlides";
export { type CallViewHandle, RTCComponent, type RTCComponentProps } from "./RTCComponent";
export { getIceInfos, type IceInfos, type IceMessage } from "./signalling";
