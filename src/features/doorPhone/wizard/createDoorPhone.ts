import type { TFunction } from "i18next";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import type { RecordId, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById, getObjectsByEventsName, getObjectsByNames } from "@/store/selectors";
import { pause } from "@/timing";

const SHORTEST_NAME = 4;
/** Long enough for the user to see that something is being done. */
const SHORTEST_WAIT = 4000;

export type Creation =
  | { step: "selectOptions"; id: RecordId }
  | { step: "object_exists"; name: string }
  | { step: "exists_elsewhere" | "generic_error" };

/** The cloud never said whether it has created these: a record that it has of one is ours. */
const unanswered = new Set<string>();

function findTwin(identifier: string): StoredObject | undefined {
  const state = appState();
  const path = `_event/io/kavela/access/vdp/${identifier}/`;
  const [, id] = Object.entries(getObjectsByEventsName(state)).find(([key]) => key.endsWith(path)) ?? [];
  return getObjectById(state, id);
}

/** Why the door phone with this identifier can't have this name, or nothing. */
export function checkName(name: string, identifier: string, t: TFunction): string | undefined {
  const bearer = getObjectsByNames(appState())[name];
  const isOwn = unanswered.has(identifier) && findTwin(identifier)?.id === bearer;
  if (bearer !== undefined && !isOwn) return t("addProduct:DEVICE_NAME_ALREADY_IN_USE");
  return name.length < SHORTEST_NAME ? t("addProduct:DEVICE_NAME_TOO_SHORT") : undefined;
}

/** What an earlier try has created. The user may have chosen another name since. */
async function findUnanswered(identifier: string, name: string): Promise<RecordId | undefined> {
  if (!unanswered.has(identifier)) return undefined;
  if (!findTwin(identifier)) await Api.getObjects();
  const own = findTwin(identifier);
  if (own && own.name !== name) await Api.renameObject(own.id, name);
  return own?.id;
}

/** Registers the door phone on the account. */
export async function createDoorPhone(identifier: string, name: string): Promise<Creation> {
  const [result] = await Promise.all([
    Api.pairingObject(identifier, { kavelaType: "VDP" }, name),
    pause(SHORTEST_WAIT),
  ]);
  const reason = result ? result.errMsg : undefined;
  const id = succeeded(result)
    ? result.id
    : reason === "object_exists"
      ? await findUnanswered(identifier, name)
      : undefined;
  if (id !== undefined) {
    unanswered.delete(identifier);
    return { step: "selectOptions", id };
  }
  if (reason === "object_exists") return { step: reason, name: findTwin(identifier)?.name ?? "unknown" };
  if (!reason) unanswered.add(identifier);
  return { step: reason === "object_exists_elsewhere" ? "exists_elsewhere" : "generic_error" };
}
