import { watchSignOut } from "@/cloud/session/signOuts";
import { i18n } from "@/i18n";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { tellDeviceFailure } from "./tellFailure";

/** How long users wait before they hear that a change is still being saved, in ms. */
const PATIENCE = 5000;
const READING_TIME = 5000;

function tell(device: RecordId, key: string) {
  const name = getObjectById(appState(), device)?.name;
  if (name) showToast(i18n.t(key, { name }), { duration: READING_TIME });
}

/** For changes that were called unsaved, and stand in the end. */
export const tellSaved = (device: RecordId) => tell(device, "SETTING_SAVED");

interface Following {
  /** Whether the page tells itself how the save has ended, as long as it is open. */
  tellsItself?: () => boolean;
}

/** Tells of a device's change that the server is slow to take, so that nobody has to wait for it, and how it ends. */
export async function followSave(
  id: RecordId,
  saving: Promise<boolean>,
  { tellsItself = () => false }: Following = {},
): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  let isSlow = false;
  const timer = setTimeout(() => {
    isSlow = !hasSignedOut();
    if (isSlow) tell(id, "SETTING_SLOW");
  }, PATIENCE);
  const isSaved = await saving;
  clearTimeout(timer);
  if (tellsItself() || hasSignedOut()) return isSaved;
  if (isSaved && isSlow) tellSaved(id);
  if (!isSaved) tellDeviceFailure(id, "setting");
  return isSaved;
}
