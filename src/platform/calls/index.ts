export { MediaStream, RTCPeerConnection } from "react-native-webrtc";
export { CallPicture } from "./CallPicture";
export { mediaDevices } from "./mediaDevices";
export { useLoudSpeaker } from "./useLoudSpeaker";
