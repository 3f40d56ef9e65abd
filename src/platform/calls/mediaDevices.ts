import { mediaDevices as devices, type MediaStream } from "react-native-webrtc";
import { permissions } from "../permissions";
import type { Permission } from "../permissions/types";
import { callSound } from "./callSound";

type Wish = Parameters<typeof devices.getUserMedia>[0];

const HEADSET = "bluetooth-connect";

let hasAsked = false;

/**
 * Android drops a question that is put while another one is open: so the one for a Bluetooth headset comes with those
 * for microphone and camera.
 */
async function askOnce(wish: Wish) {
  if (hasAsked) return;
  hasAsked = true;
  const wanted: Permission[] = [HEADSET];
  if (wish?.video) wanted.unshift("camera");
  if (wish?.audio) wanted.unshift("microphone");
  const hadHeadset = await permissions.check(HEADSET);
  const answers = await permissions.requestAll(wanted);
  if (!hadHeadset && answers[HEADSET] === "granted") callSound.findHeadset();
}

/** The phone's microphone and camera. */
export const mediaDevices = {
  async getUserMedia(wish: Wish) {
    await askOnce(wish);
    return devices.getUserMedia(wish);
  },
  /** A track that was only stopped would keep its camera's thread and memory for as long as the app lives. */
  release(stream: MediaStream) {
    for (const track of stream.getTracks()) track.stop();
    stream.release();
  },
};
