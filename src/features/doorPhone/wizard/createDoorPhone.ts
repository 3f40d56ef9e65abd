import type { TFunction } from "i18next";
import { Api } from "@/cloud/Api";
import { createOnce, isUnsettled } from "@/cloud/commands/createOnce";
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

const subjectOf = (identifier: string) => `door phone ${identifier}`;

function findTwin(identifier: string): StoredObject | undefined {
  const state = appState();
  const path = `_event/io/kavela/access/vdp/${identifier}/`;
  const [, id] = Object.entries(getObjectsByEventsName(state)).find(([key]) => key.endsWith(path)) ?? [];
  return getObjectById(state, id);
}

/** Why the door phone with this identifier can't have this name, or nothing. */
export function checkName(name: string, identifier: string, t: TFunction): string | undefined {
  const bearer = getObjectsByNames(appState())[name];
  const isOwn = isUnsettled(subjectOf(identifier)) && findTwin(identifier)?.id === bearer;
  if (bearer !== undefined && !isOwn) return t("addProduct:DEVICE_NAME_ALREADY_IN_USE");
  return name.length < SHORTEST_NAME ? t("addProduct:DEVICE_NAME_TOO_SHORT") : undefined;
}

/** Registers the door phone on the account. */
export async function createDoorPhone(identifier: string, name: string): Promise<Creation> {
  const [result] = await Promise.all([
    createOnce(
      subjectOf(identifier),
      () => Api.pairingObject(identifier, { kavelaType: "VDP" }, name),
      () => findTwin(identifier),
    ),
    pause(SHORTEST_WAIT),
  ]);
  if (succeeded(result) && result.id !== undefined) {
    // What an earlier try has made may have another name.
    const known = findTwin(identifier)?.name ?? name;
    if (known !== name) await Api.renameObject(result.id, name);
    return { step: "selectOptions", id: result.id };
  }
  const reason = result ? result.errMsg : undefined;
  if (reason === "object_exists") return { step: reason, name: findTwin(identifier)?.name ?? "unknown" };
  return { step: reason === "object_exists_elsewhere" ? "exists_elsewhere" : "generic_error" };
}
