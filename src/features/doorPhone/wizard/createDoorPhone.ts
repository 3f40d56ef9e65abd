import type { TFunction } from "i18next";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { store } from "@/cloud/store";
import type { RecordId } from "@/records/types";
import { getObjectById, getObjectsByEventsName, getObjectsByNames } from "@/store/selectors";

const SHORTEST_NAME = 4;
/** Long enough for the user to see that something is being done. */
const SHORTEST_WAIT = 4000;

/** Consoles that were made for trials all show this identifier. */
const GENERIC = "generic";

export type Creation =
  | { step: "selectOptions"; id: RecordId }
  | { step: "object_exists"; name: string }
  | { step: "exists_elsewhere" | "generic_error" };

/** Why a door phone can't have this name, or nothing. */
export function checkName(name: string, t: TFunction): string | undefined {
  if (Object.hasOwn(getObjectsByNames(store.getState()), name)) {
    return t("addProduct:DEVICE_NAME_ALREADY_IN_USE");
  }
  return name.length < SHORTEST_NAME ? t("addProduct:DEVICE_NAME_TOO_SHORT") : undefined;
}

function nameOfTwin(identifier: string): string {
  const state = store.getState();
  const path = `_event/io/kavela/access/vdp/${identifier}/`;
  const [, id] = Object.entries(getObjectsByEventsName(state)).find(([key]) => key.endsWith(path)) ?? [];
  return getObjectById(state, id)?.name ?? "unknown";
}

/** Registers the door phone on the account. */
export async function createDoorPhone(deviceUid: string, name: string): Promise<Creation> {
  const identifier = deviceUid === GENERIC ? `VDP_TEST_${Date.now()}` : deviceUid;
  const [result] = await Promise.all([
    Api.pairingObject(identifier, { kavelaType: "VDP" }, name),
    new Promise((resolve) => setTimeout(resolve, SHORTEST_WAIT)),
  ]);
  if (succeeded(result) && result.id !== undefined) return { step: "selectOptions", id: result.id };
  const reason = result ? result.errMsg : undefined;
  if (reason === "object_exists") return { step: reason, name: nameOfTwin(identifier) };
  return { step: reason === "object_exists_elsewhere" ? "exists_elsewhere" : "generic_error" };
}
