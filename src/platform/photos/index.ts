import { manipulateAsync, SaveFormat } from "expo-image-manipulator";
import {
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from "expo-image-picker";
import { LOG } from "@/logger";
import { permissions } from "../permissions";
import type { PhotoLimits, Photos, PickedPhoto } from "./types";

const options = { mediaTypes: "images" } as const;

async function reduce(asset: ImagePickerAsset, limits: PhotoLimits): Promise<PickedPhoto | null> {
  const { uri, width, height, mimeType } = asset;
  const scale = Math.min(1, limits.maxWidth / width, limits.maxHeight / height);
  // The address's ending can't tell the type, because it is missing in browsers.
  const isPng = mimeType === "image/png";
  const reduced = await manipulateAsync(
    uri,
    scale < 1 ? [{ resize: { width: Math.round(width * scale), height: Math.round(height * scale) } }] : [],
    { base64: true, compress: limits.quality, format: isPng ? SaveFormat.PNG : SaveFormat.JPEG },
  );
  if (!reduced.base64) return null;
  // Browsers return a data address, which has the picture behind a comma.
  const base64 = reduced.base64.replace(/^data:[^,]*,/, "");
  return { uri: reduced.uri, base64, type: isPng ? "png" : "jpeg" };
}

async function choose(open: () => Promise<ImagePickerResult>, limits: PhotoLimits) {
  try {
    const asset = (await open()).assets?.[0];
    return asset ? await reduce(asset, limits) : null;
  } catch (error) {
    LOG.debug("No picture was given", error);
    return null;
  }
}

export const photos: Photos = {
  async takeWithCamera(limits) {
    if ((await permissions.request("camera")) !== "granted") return null;
    return choose(() => launchCameraAsync(options), limits);
  },
  pickFromLibrary: (limits) => choose(() => launchImageLibraryAsync(options), limits),
};
