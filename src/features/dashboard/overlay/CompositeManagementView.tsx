import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { knownDriversOf } from "@/device/heat/drivers";
import { releaseHeaters } from "@/device/heat/releaseHeaters";
import type { RecordId } from "@/records/types";
import { tellFailure } from "@/shell/tellFailure";
import { appState } from "@/store/appStore";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";
import { SelectBox } from "@/ui";

function readMembers(state: RootState, groupId: RecordId) {
  const { uniType, components = [] } = getObjectById(state, groupId) ?? {};
  const members = components.map(Number);
  const options = [...new Set([...members, ...getObjectsByTypeName(state, uniType)])].flatMap((id) => {
    const device = getObjectById(state, id);
    // Groups are listed with the devices of their members' type.
    return device && device.typeName !== "composite" ? [{ id, item: device.name ?? "" }] : [];
  });
  return { members, options };
}

/**
 * Returns the members that the user has `chosen`, merged with what another phone has added and removed since the list
 * was opened. `known`: the members at that time.
 */
function mergeMembers(groupId: RecordId, known: RecordId[], chosen: RecordId[]): RecordId[] {
  const held = getObjectById(appState(), groupId)?.components?.map(Number) ?? [];
  const isNew = (id: RecordId) => !known.includes(id);
  return [...new Set([...chosen.filter((id) => isNew(id) || held.includes(id)), ...held.filter(isNew)])];
}

/** Chooses a group's members among the devices of their type. */
export function CompositeManagementView({ itemId, close }: { itemId: RecordId; close: () => void }) {
  const { t } = useTranslation();
  // As they were when the list was opened: later changes from the cloud mustn't undo the user's choice.
  const [{ members, options }] = useState(() => readMembers(appState(), itemId));

  const change = async (chosen: RecordId[]) => {
    close();
    const lost = members.filter((id) => !chosen.includes(id));
    const isTaken = await releaseHeaters(knownDriversOf(itemId), lost, async () =>
      succeeded(await Api.modifyAGroup(itemId, `[${mergeMembers(itemId, members, chosen).join(",")}]`)),
    );
    if (!isTaken) tellFailure();
  };
  return (
    <SelectBox
      isMulti
      options={options}
      selectedValues={members}
      validate={{ label: t("VALIDATE"), callback: change }}
      cancel={{ label: t("CANCEL"), callback: close }}
    />
  );
}
