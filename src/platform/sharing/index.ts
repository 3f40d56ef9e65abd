import Share from "react-native-share";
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

/** The sheet writes the file under this name and adds the ending itself. */
const plainName = (name: string) => name.replace(/\.[^.]*$/, "").replace(/[^\w-]/g, "_");

export const shareFile: ShareFile = async ({ address, name, type, subject }) => {
  const content = await download(address);
  const url = `data:${type || content.type};base64,${await toBase64(content)}`;
  await Share.open({
    url,
    filename: plainName(name),
    subject,
    // Else Android looks for a memory card.
    useInternalStorage: true,
    failOnCancel: false,
  });
};
