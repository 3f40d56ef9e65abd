import type { RecordId } from "@/records/types";
import { getObjectByRealName, getObjectsByNames } from "@/store/selectors";
import type { RootState } from "@/store/state";

/** The door bells that the app can add, by the reference on their plate. */
const qrcProducts: Readonly<Record<string, { brand: string; name: string }>> = {
  "617725": { brand: "Pelmark", name: "Clearlink Video Doorphone" },
  "634410": { brand: "Marix", name: "QR Code Doorbell" },
};

/** The identifier of a code that is the same for everybody: each reading makes a new door bell. */
const GENERIC = "generic";

export type QrScanResult =
  | { errCode: 0; deviceUid: string; deviceSn: string }
  /** Not the code of a door bell that the app can add. */
  | { errCode: 1 }
  /** The account already has this door bell, under the name `info`. */
  | { errCode: 2; info: string; id: RecordId; disabled: boolean };

/** Reads "…/IDENTIFIER-REFERENCE". A door bell from a generic code gets the time of the reading as its identifier. */
export function checkQrCode(text: string, state: RootState, readAt: number): QrScanResult {
  const [deviceUid = "", deviceSn = ""] = text.slice(text.lastIndexOf("/") + 1).split("-");
  if (!Object.hasOwn(qrcProducts, deviceSn)) return { errCode: 1 };
  if (deviceUid === GENERIC) return { errCode: 0, deviceUid: String(readAt), deviceSn };
  const known = getObjectByRealName(state, `access/vdp/${deviceUid}`);
  if (!known) return { errCode: 0, deviceUid, deviceSn };
  return { errCode: 2, info: known.name ?? "", id: known.id, disabled: known.flags?.disabled === true };
}

/** Returns the first of "Name", "Name 1", "Name 2" and so on that no device has. */
export function generateName(base: string, state: RootState): string {
  const taken = getObjectsByNames(state);
  let name = base;
  for (let count = 1; Object.hasOwn(taken, name); count += 1) name = `${base} ${count}`;
  return name;
}
