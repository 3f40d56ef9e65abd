export { CallButton, HangUpButton } from "./CallButtons";
export { callChannel } from "./callChannel";
export {
  type CallMessage,
  type CallPayload,
  type CallRouteParams,
  callPayloadOf,
  type VdpPushReason,
} from "./callRoute";
export { useIsCallOnScreen, useIsLivingCallOnScreen } from "./callsOnScreen";
export { decline, declineRing, farewellsSent, hangUp } from "./commands";
export type { FullscreenCall, IncomingCall, Ring } from "./fullscreen/incomingCall";
export {
  expectCall,
  hasOpenCall,
  isAnswered,
  isAttendingCall,
  isExpected,
  isLookedAt,
  isSeen,
  isUserInCall,
  mayHangUp,
  noteCall,
  subscribeToCalls,
  tellOfCalls,
} from "./openCalls";
export { getIceInfos } from "./signalling";
