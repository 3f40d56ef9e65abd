import { mediaDevices as devices, type MediaStream } from "react-native-webrtc";
import { permissions } from "../permissions";
import type { Permission } from "../permissions/types";
import { callSound } from "./callSound";

type Constraints = Parameters<typeof devices.getUserMedia>[0];

const HEADSET = "bluetooth-connect";

let hasAsked = false;

/**
 * Android drops a permission question while another one is open. So the question for Bluetooth headsets is asked
 * together with those for microphone and camera.
 */
async function askOnce(constraints: Constraints) {
  if (hasAsked) return;
  hasAsked = true;
  const wanted: Permission[] = [HEADSET];
  if (constraints?.video) wanted.unshift("camera");
  if (constraints?.audio) wanted.unshift("microphone");
  const hadHeadset = await permissions.check(HEADSET);
  const answers = await permissions.requestAll(wanted);
  if (!hadHeadset && answers[HEADSET] === "granted") callSound.findHeadset();
}

/** The phone's microphone and camera. */
export const mediaDevices = {
  async getUserMedia(constraints: Constraints) {
    await askOnce(constraints);
    return devices.getUserMedia(constraints);
  },
  /** A track that was only stopped would keep its camera's thread and memory for as long as the app lives. */
  release(stream: MediaStream) {
    for (const track of stream.getTracks()) track.stop();
    stream.release();
  },
};
