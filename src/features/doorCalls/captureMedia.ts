import { LOG } from "@/logger";
import { type MediaStream, mediaDevices } from "@/platform/calls";

const camera = { facingMode: "user", frameRate: 30 };

/** A refused camera leaves the sound, a refused microphone the picture; without both the call only listens. */
const wishes = {
  VDoorBell: [{ audio: true, video: camera }, { audio: true }, { video: camera }],
  KavelaVDP: [{ audio: true }],
};

export async function captureMedia(withCamera: boolean): Promise<MediaStream | undefined> {
  for (const wish of wishes[withCamera ? "VDoorBell" : "KavelaVDP"]) {
    try {
      return await mediaDevices.getUserMedia(wish);
    } catch (error) {
      LOG.debug("A call goes without", Object.keys(wish), error);
    }
  }
  return undefined;
}

export function stopMedia(stream: MediaStream | undefined) {
  for (const track of stream?.getTracks() ?? []) track.stop();
}
