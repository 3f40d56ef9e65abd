import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { type ServiceResult, succeeded } from "@/cloud/results";
import { watchSignOut } from "@/cloud/session/signOuts";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { tellFailure } from "@/shell/tellFailure";
import { objectDelete } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { colors, useTheme } from "@/theme";
import { useDialog } from "@/ui";
import { heatersOf } from "../heat/drivers";
import { release } from "../heat/release";

export type Deletion = (id: RecordId) => Promise<ServiceResult>;

async function deleteDevice(id: RecordId, remove: Deletion) {
  const record = getObjectById(appState(), id);
  const hasSignedOut = watchSignOut();
  appStore().dispatch(objectDelete(id));
  // An answer can get lost after the deed, and another phone have been quicker.
  const isGone = async () => succeeded(await remove(id)) || (await Api.unlessDeleted(id)) === undefined;
  if ((await release(record ? heatersOf(record) : [], isGone)) || hasSignedOut()) return;
  tellFailure();
  // The cloud still has the device: what it says brings the card back.
  await Api.getObjects();
}

const centered = { textAlign: "center" } as const;

/**
 * Gives a function that asks whether to delete the device of the page, whose route names it in `itemId`, and then does
 * so. `remove` is for devices that the cloud deletes in another way than by their record.
 */
export function useObjectDeletion(remove: Deletion = Api.deleteObject): () => void {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { choose } = useDialog();
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ page: { itemId: RecordId } }, "page">>();
  const condemned = useRef<(() => void) | undefined>(undefined);

  // Not before the page has gone, which still shows the device while it slides away.
  useEffect(() => () => condemned.current?.(), []);

  const ask = async () => {
    const isConfirmed = await choose({
      hideCloseButton: true,
      title: t("DELETE_OBJECT_ALERT_TITLE"),
      titleStyle: centered,
      body: t("DELETE_OBJECT_ALERT_BODY"),
      descriptionStyle: centered,
      choices: [
        {
          value: true,
          label: t("DELETE"),
          noBorder: true,
          bgColor: theme.critical_dark,
          titleColor: colors.white,
        },
        { value: false, label: t("CANCEL"), noBorder: true },
      ],
    });
    if (!isConfirmed) return;
    const id = getObjectById(appState(), params.itemId)?.id;
    if (id !== undefined) condemned.current = () => void deleteDevice(id, remove);
    navigation.navigate("productsScreen");
  };
  return () => void ask();
}
