import { Api } from "@/cloud/Api";
import type { Creation } from "@/cloud/commands/createOnce";
import { i18n } from "@/i18n";
import { appState } from "@/store/appStore";
import { getObjectByRealName } from "@/store/selectors";
import { type QrPhotoData, setOptions } from "../bellSetup";
import { generateName } from "./checkQrCode";

/** What the steps of the wizard have gathered. */
export interface NewDoorBell extends Partial<QrPhotoData> {
  deviceUid: string;
  family_name: string;
  comment: string;
}

/** How a door bell is created, and told what visitors shall see. */
export function newDoorBell({ deviceUid, family_name, comment, base64data, type }: NewDoorBell): Creation {
  const photo = base64data && { photo: `${type},${base64data}` };
  return {
    subject: `door bell ${deviceUid}`,
    send: () => Api.createQrCodeVDP(generateName(i18n.t("qrbasic:DEFAULT_NAME"), appState()), deviceUid),
    find: (state) => getObjectByRealName(state, `access/vdp/${deviceUid}`),
    // Each code belongs to one door bell only, so a record that is found is this one's.
    takesOver: true,
    complete: (id) => setOptions(id, { family_name, comment, ...photo }),
  };
}
