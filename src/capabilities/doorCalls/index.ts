export { CallButton, HangUpButton } from "./CallButtons";
export {
  type CallMessage,
  type CallPayload,
  type CallRouteParams,
  callPayloadOf,
  RING_TIME,
  type VdpPushReason,
} from "./callRoute";
export { useIsCallOnScreen } from "./callsOnScreen";
export { decline, declineRing, farewellsSent, hangUp } from "./commands";
export type { FullscreenCall, IncomingCall, Ring } from "./fullscreen/incomingCall";
export { hasCall, isInCall, isSpeaking, noteCall } from "./openCalls";
export { getIceInfos } from "./signalling";
