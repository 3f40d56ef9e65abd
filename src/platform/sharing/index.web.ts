import { download } from "./download";
import type { ShareFile } from "./types";

function save(file: File) {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

/** Saves the file where the browser can't share it. */
export const shareFile: ShareFile = async ({ address, name, type, subject }, isWanted) => {
  const { content } = await download(address);
  if (!isWanted()) return;
  const file = new File([content], name, { type: type || content.type });
  const parcel = { files: [file], title: subject };
  if (!navigator.canShare?.(parcel)) return save(file);
  try {
    await navigator.share(parcel);
  } catch (error) {
    // An `AbortError` means that the user closed the sheet. Browsers also refuse to share too long after a press.
    if ((error as Error).name !== "AbortError") save(file);
  }
};
