import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { colors, useTheme } from "@/theme";
import { useDialog } from "@/ui";
import { deleteDevice, devicesBehind } from "../commands/deleteDevice";

const centered = { textAlign: "center" } as const;

/**
 * Gives a function that asks whether to delete the device of the page, whose route names it in `itemId`, and then does
 * so. `gateway`: the one as which the device has joined the home. All that came through it goes, too.
 */
export function useObjectDeletion(gateway?: RecordId): () => void {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { choose } = useDialog();
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ page: { itemId: RecordId } }, "page">>();
  const condemned = useRef<(() => void) | undefined>(undefined);

  // Not before the page has gone, which still shows the device while it slides away.
  useEffect(() => () => condemned.current?.(), []);

  const ask = async () => {
    const others = gateway === undefined ? [] : devicesBehind(gateway);
    // A gateway may have a record of its own, which no page shows.
    const joined = others.filter(({ id, typeName }) => id !== params.itemId && typeName !== "Gateway");
    const names = joined.map(({ name }) => name).join(", ");
    const isConfirmed = await choose({
      hideCloseButton: true,
      title: t("DELETE_OBJECT_ALERT_TITLE"),
      titleStyle: centered,
      body: [t("DELETE_OBJECT_ALERT_BODY"), names && t("DELETE_OBJECT_WITH_OTHERS", { names })]
        .filter(Boolean)
        .join("\n\n"),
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
    if (id !== undefined) condemned.current = () => void deleteDevice(id, gateway);
    navigation.navigate("productsScreen");
  };
  return () => void ask();
}
