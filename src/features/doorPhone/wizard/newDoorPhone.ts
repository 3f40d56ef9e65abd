import type { TFunction } from "i18next";
import { Api } from "@/cloud/Api";
import { type Creation, isUnsettled } from "@/cloud/commands/createOnce";
import { lengthOfName } from "@/device/creation/lengthOfName";
import type { StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById, getObjectsByEventsName, getObjectsByNames } from "@/store/selectors";
import { pause } from "@/timing";

const SHORTEST_NAME = 4;
/** How long the registration takes at least, in ms, so that the user sees that something is being done. */
const SHORTEST_WAIT = 4000;

const subjectOf = (identifier: string) => `door phone ${identifier}`;

export function findTwin(identifier: string): StoredObject | undefined {
  const state = appState();
  const path = `_event/io/kavela/access/vdp/${identifier}/`;
  const [, id] = Object.entries(getObjectsByEventsName(state)).find(([key]) => key.endsWith(path)) ?? [];
  return getObjectById(state, id);
}

/** Returns why the door phone with this identifier can't have this name, or `undefined` if it can. */
export function checkName(name: string, identifier: string, t: TFunction): string | undefined {
  const bearer = getObjectsByNames(appState())[name];
  const isOwn = isUnsettled(subjectOf(identifier)) && findTwin(identifier)?.id === bearer;
  if (bearer !== undefined && !isOwn) return t("addProduct:DEVICE_NAME_ALREADY_IN_USE");
  return lengthOfName(name) < SHORTEST_NAME ? t("addProduct:DEVICE_NAME_TOO_SHORT") : undefined;
}

export const newDoorPhone = (identifier: string, name: string): Creation => ({
  subject: subjectOf(identifier),
  name,
  async send() {
    const [result] = await Promise.all([
      Api.pairingObject(identifier, { kavelaType: "VDP" }, name),
      pause(SHORTEST_WAIT),
    ]);
    return result;
  },
  find: () => findTwin(identifier),
});
