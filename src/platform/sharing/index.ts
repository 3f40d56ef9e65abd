import Share from "react-native-share";
import { phoneOS } from "../phoneOS";
import { download } from "./download";
import type { ShareFile } from "./types";

function toBase64(content: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^data:[^,]*,/, ""));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}

/** The sheet writes the file under this name. Android adds the ending itself, an iPhone doesn't. */
function fileName(name: string, type: string): string {
  const [, title = "", ending = /\/(\w+)/.exec(type)?.[1]] = /^(.*?)(?:\.(\w+))?$/.exec(name) ?? [];
  const plainTitle = title.replace(/[^\w-]/g, "_");
  return phoneOS() === "ios" && ending ? `${plainTitle}.${ending}` : plainTitle;
}

/**
 * Android's sheet finds the file's ending by its type, but none for "image/jpg", and takes what stands behind a ";" for
 * content. What the cloud doesn't call a picture is a film.
 */
function plainType(type: string): string {
  const [plain = ""] = type.split(";");
  if (plain === "image/jpg") return "image/jpeg";
  return /^(image|video)\//.test(plain) ? plain : "video/mp4";
}

export const shareFile: ShareFile = async ({ address, name, type: knownType, subject }, isWanted) => {
  const { content, type: givenType } = await download(address);
  const type = plainType(knownType || givenType);
  const url = `data:${type};base64,${await toBase64(content)}`;
  if (!isWanted()) return;
  await Share.open({
    url,
    filename: fileName(name, type),
    subject,
    // Android would otherwise look for a memory card.
    useInternalStorage: true,
    failOnCancel: false,
  });
};
