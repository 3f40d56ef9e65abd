export const { MediaStream, RTCPeerConnection } = globalThis;
export type MediaStream = globalThis.MediaStream;
export type RTCPeerConnection = globalThis.RTCPeerConnection;
export { CallPicture } from "./CallPicture";
export { mediaDevices } from "./mediaDevices.web";
export { useLoudSpeaker } from "./useLoudSpeaker";
