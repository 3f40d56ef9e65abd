import { useTranslation } from "react-i18next";
import type { RecordId } from "@/records/types";
import { colors, useTheme } from "@/theme";
import { useDialog } from "@/ui";
import { devicesBehind } from "../commands/deleteDevice";

const centered = { textAlign: "center" } as const;

interface Condemned {
  id?: RecordId;
  /**
   * The device's own gateway record, if it has joined the home as a gateway: the devices that joined through it are
   * deleted, too.
   */
  gateway?: RecordId;
}

/** Returns a function that asks whether to delete a device, and names the devices that are deleted with it. */
export function useDeletionQuestion() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { choose } = useDialog();
  return async ({ id, gateway }: Condemned) => {
    const others = gateway === undefined ? [] : devicesBehind(gateway);
    // A gateway may have a record of its own, which no page shows.
    const joined = others.filter((device) => device.id !== id && device.typeName !== "Gateway");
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
    return isConfirmed === true;
  };
}
