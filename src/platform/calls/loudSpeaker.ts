import InCallManager from "react-native-incall-manager";
import type { LoudSpeaker } from "./types";

let isInCall = false;

export const loudSpeaker: LoudSpeaker = {
  open(isOn) {
    if (!isInCall) InCallManager.start({ media: "video" });
    isInCall = true;
    InCallManager.setForceSpeakerphoneOn(isOn);
  },
  close() {
    if (isInCall) InCallManager.stop();
    isInCall = false;
  },
};
