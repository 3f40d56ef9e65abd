export { CallButton, HangUpButton } from "./CallButtons";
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
export { isInCall, noteCall } from "./openCalls";
export { getIceInfos, type IceInfos, type IceMessage } from "./signalling";
