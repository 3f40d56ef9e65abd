import { LOG } from "@/logger";
import { type MediaStream, mediaDevices } from "@/platform/calls";

const camera = { facingMode: "user", frameRate: 30 };

/**
 * Tried one after the other: if the user refuses the camera, there is still sound, and the other way round. Without
 * both, the call only listens.
 */
const withPicture = [{ audio: true, video: camera }, { audio: true }, { video: camera }];
const soundOnly = [{ audio: true }];

export async function captureMedia(withCamera: boolean): Promise<MediaStream | undefined> {
  for (const media of withCamera ? withPicture : soundOnly) {
    try {
      return await mediaDevices.getUserMedia(media);
    } catch (error) {
      LOG.debug("A call goes without", Object.keys(media), error);
    }
  }
  return undefined;
}
