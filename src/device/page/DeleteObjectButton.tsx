import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { store } from "@/cloud/store";
import { i18n } from "@/i18n";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { objectDelete } from "@/store/actions";
import { getObjectById } from "@/store/selectors";
import { useTheme } from "@/theme";
import { Button, ModalContainer } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";

async function deleteDevice(id: RecordId) {
  store.dispatch(objectDelete(id));
  if (succeeded(await Api.deleteObject(id))) return;
  showToast(i18n.t("UNEXPECTED_ERROR_OCCURED"));
  // The cloud still has the device: what it says brings the card back.
  await Api.getObjects();
}

/** Deletes the device of the page that it stands on, whose route names it in `itemId`. */
export function DeleteObjectButton() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const modal = useGlobalModal();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<{ page: { itemId: RecordId } }, "page">>();
  const condemned = useRef<RecordId | undefined>(undefined);

  // Not before the page has gone, which still shows the device while it slides away.
  useEffect(
    () => () => {
      if (condemned.current !== undefined) deleteDevice(condemned.current);
    },
    [],
  );

  const confirm = () => {
    modal.close();
    condemned.current = getObjectById(store.getState(), params.itemId)?.id;
    navigation.navigate("productsScreen");
  };
  const ask = () => {
    modal.setContent(
      <ModalContainer
        hideCloseButton
        title={t("DELETE_OBJECT_ALERT_TITLE")}
        titleStyle={centered}
        description={t("DELETE_OBJECT_ALERT_BODY")}
        descriptionStyle={centered}
        buttons={[
          {
            label: t("DELETE"),
            callback: confirm,
            noBorder: true,
            bgColor: theme.critical_dark,
            titleColor: "white",
          },
          { label: t("CANCEL"), callback: modal.close, noBorder: true },
        ]}
      />,
      { type: "centered" },
    );
    modal.open();
  };

  return <Button altStyle title={t("DELETE_OBJECT_BUTTON")} titleColor={theme.critical_dark} onPress={ask} />;
}

const centered = { textAlign: "center" } as const;
