import { Api } from "@/cloud/Api";
import { createOnce, repeatLost } from "@/cloud/commands/createOnce";
import { succeeded } from "@/cloud/results";
import { i18n } from "@/i18n";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectByRealName } from "@/store/selectors";
import { type QrPhotoData, type QrSetupOptions, setOptions } from "../bellSetup";
import { generateName } from "./checkQrCode";

/** What the steps of the wizard have gathered. */
export interface NewDoorBell extends Partial<QrPhotoData> {
  deviceUid: string;
  family_name: string;
  comment: string;
}

export type CreationOutcome =
  | { step: "success" | "without_details"; id: RecordId }
  | { step: "object_exists" | "object_exists_elsewhere" | "unknown_error" };

/** Answers whether the cloud took what visitors shall see. */
export async function sendDetails(id: RecordId, bell: NewDoorBell): Promise<boolean> {
  const { family_name, comment, base64data, type } = bell;
  const setup: QrSetupOptions = {
    family_name,
    comment,
    ...(base64data && { photo: `${type},${base64data}` }),
  };
  const isTaken = succeeded(await repeatLost(() => setOptions(id, setup)));
  Api.refreshOrAddObject(id);
  return isTaken;
}

export async function createDoorBell(bell: NewDoorBell): Promise<CreationOutcome> {
  const identifier = bell.deviceUid;
  const name = generateName(i18n.t("qrbasic:DEFAULT_NAME"), appState());
  const result = await createOnce(
    `door bell ${identifier}`,
    () => Api.createQrCodeVDP(name, identifier),
    (state) => getObjectByRealName(state, `access/vdp/${identifier}`),
    // There is but one of each code.
    true,
  );
  if (succeeded(result) && result.id !== undefined) {
    return { step: (await sendDetails(result.id, bell)) ? "success" : "without_details", id: result.id };
  }
  const reason = result ? result.errMsg : undefined;
  const isKnown = reason === "object_exists" || reason === "object_exists_elsewhere";
  return { step: isKnown ? reason : "unknown_error" };
}
