export { MediaStream, mediaDevices, RTCPeerConnection } from "react-native-webrtc";
export { CallPicture } from "./CallPicture";
export { loudSpeaker } from "./loudSpeaker";
