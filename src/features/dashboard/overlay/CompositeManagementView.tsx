import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useStore } from "react-redux";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";
import type { AppStore } from "@/store/types";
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

/** Chooses a group's members among the devices of their type. */
export function CompositeManagementView({ itemId, close }: { itemId: RecordId; close: () => void }) {
  const { t } = useTranslation();
  const store = useStore() as AppStore;
  // As they were when the list was opened: what comes in meanwhile mustn't undo the user's choice.
  const [{ members, options }] = useState(() => readMembers(store.getState(), itemId));

  const change = async (chosen: RecordId[]) => {
    close();
    const result = await Api.modifyAGroup(itemId, `[${chosen.join(",")}]`);
    if (!succeeded(result)) showToast(t("UNEXPECTED_ERROR_OCCURED"));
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
