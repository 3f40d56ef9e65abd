import { Api } from "@/cloud/Api";
import { refreshObjectAfterExecute } from "@/cloud/loading/loadingQueue";
import { codeOf, succeeded } from "@/cloud/results";
import { store } from "@/cloud/store";
import { LOG } from "@/logger";
import type { AnyId } from "@/records/types";
import { objectUpdateProperty, updateStatuses } from "@/store/actions";

export interface QrPhotoData {
  base64data: string;
  type: "jpeg" | "png";
}

/** What a door bell can be told about itself; whatever is left out stays as it is. */
export interface QrSetupOptions extends Partial<QrPhotoData> {
  /** The household's name, for visitors. */
  family_name?: string;
  comment?: string;
  /** Id of the linked gate, "-1" for none. */
  gate?: string;
  /** Kind, a comma, and the picture as Base64. */
  photo?: string;
  /** Names by caller; an empty name forgets the contact. */
  identities?: Record<string, string>;
}

/** Sends a door bell its set-up. The answer carries the record as it is then. */
export async function setOptions(itemId: AnyId, options: QrSetupOptions) {
  const { base64data, type } = options;
  const setup = { ...options, ...(base64data && { photo: `${type},${base64data}` }) };
  const mArgs = [{ name: "setup", value: JSON.stringify(setup) }];
  const result = await Api.executeAction(itemId, "CONF", { mArgs });
  if (!succeeded(result)) LOG.info(`Door bell ${itemId} was not set up`, codeOf(result));
  return result;
}

/** Sets the bell up and shows what the cloud made of it. Answers whether it was taken. */
export async function saveOptions(itemId: AnyId, options: QrSetupOptions): Promise<boolean> {
  const result = await setOptions(itemId, options);
  if (!succeeded(result)) return false;
  refreshObjectAfterExecute(itemId, result.res?.data?.resource, store);
  return true;
}

/** The fields of the settings form; "object" is the name of the device. */
export interface BellForm {
  object?: string;
  family_name?: string;
  comment?: string;
  gate?: AnyId;
}

/** Saves what was filled in. Nothing that the cloud refused shows as saved; answers whether all of it was taken. */
export async function saveBellForm(
  itemId: AnyId,
  values: BellForm,
  initial: BellForm,
  picture?: QrPhotoData,
): Promise<boolean> {
  const { object, family_name, comment, gate } = values;
  const texts = { ...(family_name && { family_name }), ...(comment && { comment }) };
  const isSaved = await saveOptions(itemId, { ...texts, ...(gate && { gate: String(gate) }), ...picture });
  if (!isSaved) return false;
  // Screens that show the photo load it again.
  store.dispatch(updateStatuses(itemId, { ...texts, refreshSnap: Date.now() }));
  if (!object || object === initial.object) return true;
  if (!succeeded(await Api.renameObject(itemId, object))) return false;
  store.dispatch(objectUpdateProperty(itemId, "name", object));
  return true;
}
