import { Api } from "@/cloud/Api";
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
  const isTaken = succeeded(await setOptions(id, setup));
  Api.refreshOrAddObject(id);
  return isTaken;
}

/** The record that an earlier try made, whose answer was lost. */
async function findOwn(identifier: string): Promise<RecordId | undefined> {
  const find = () => getObjectByRealName(appState(), `access/vdp/${identifier}`)?.id;
  if (find() === undefined) await Api.getObjects();
  return find();
}

export async function createDoorBell(bell: NewDoorBell): Promise<CreationOutcome> {
  const identifier = bell.deviceUid;
  const name = generateName(i18n.t("qrbasic:DEFAULT_NAME"), appState());
  const result = await Api.createQrCodeVDP(name, identifier);
  const reason = result ? result.errMsg : undefined;
  const id = succeeded(result)
    ? result.id
    : reason === "object_exists"
      ? await findOwn(identifier)
      : undefined;
  if (id === undefined) {
    const isKnown = reason === "object_exists" || reason === "object_exists_elsewhere";
    return { step: isKnown ? reason : "unknown_error" };
  }
  return { step: (await sendDetails(id, bell)) ? "success" : "without_details", id };
}
