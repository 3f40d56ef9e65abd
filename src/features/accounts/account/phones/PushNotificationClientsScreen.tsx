import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { shallowEqual } from "react-redux";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { device } from "@/platform/device";
import { showToast } from "@/platform/toasts";
import type { RecordId, StoredObject } from "@/records/types";
import { tellFailure } from "@/shell/tellFailure";
import { objectDelete } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";
import { useDialog } from "@/ui";
import { PushNotificationClientsTemplateScreen } from "./PushNotificationClientsTemplateScreen";

const TOAST_DURATION = 3500;

function getPhones(state: RootState): StoredObject[] {
  return getObjectsByTypeName(state, "Mobile").flatMap((id) => getObjectById(state, id) ?? []);
}

function useDeviceId() {
  const [deviceId, setDeviceId] = useState<string>();
  useEffect(() => {
    device.uniqueId().then(setDeviceId);
  }, []);
  return deviceId;
}

/** The phones that the account is used on, and which of them receive its alerts. */
export function PushNotificationClientsScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const phones = useAppSelector(getPhones, shallowEqual);
  const deviceId = useDeviceId();
  const [selected, setSelected] = useState<RecordId[]>([]);
  const isThisPhone = ({ realName }: StoredObject) => realName === deviceId;

  const toggleSelected = (id: RecordId) =>
    setSelected((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  async function deletePhone(id: RecordId) {
    const question = {
      title: t("account:DELETE_MOBILE_CONFIRM"),
      body: t("account:DELETE_OBJECT_ALERT_BODY"),
      yes: t("DELETE"),
      isDeletion: true,
    };
    if (!(await dialog.ask(question))) return;
    const result = await Api.deleteObject(id);
    if (!succeeded(result)) return tellFailure(result, { duration: TOAST_DURATION });
    dispatch(objectDelete(id));
    showToast(t("account:DELETE_OBJECT_ALERT_BODY", { count: 0 }), { duration: TOAST_DURATION });
  }

  return (
    <PushNotificationClientsTemplateScreen
      title={t("account:CONNECTED_DEVICE", { count: phones.length })}
      currentMobile={phones.find(isThisPhone)}
      // Until this phone's own id is known, it could be listed among the others.
      clients={deviceId === undefined ? [] : phones.filter((phone) => !isThisPhone(phone))}
      selected={selected}
      doLongPress={toggleSelected}
      longPressDuration={selected.length > 0 ? 0.1 : 1}
      deleteObjectConfirm={deletePhone}
    />
  );
}
