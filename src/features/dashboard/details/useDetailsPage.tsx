import { useCallback, useState } from "react";
import { useTranslation } from "react-i18next";
import type { DetailsProps } from "@/device/contract";
import { pictograms } from "@/icons";
import type { RecordId } from "@/records/types";
import { useAppGlobal } from "@/shell/AppContext";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectRuntimeDatas } from "@/store/selectors";
import type { ExtraButton } from "@/ui";
import { detailsType } from "./detailsType";

export interface DetailsRoute {
  params?: { itemId?: RecordId };
}

/** The state of the page around a device's details: the device, and what its details have asked of the header. */
export function useDetailsPage({ params = {} }: DetailsRoute) {
  const { t } = useTranslation();
  const { getObjectMapped, isVideoFullscreen } = useAppGlobal();
  const itemId = params.itemId ?? -1;
  const record = useAppSelector((state) => getObjectById(state, itemId));
  const runtime = useAppSelector((state) => getObjectRuntimeDatas(state, itemId));
  const [isHeaderShown, showHeader] = useState(true);
  const [openSettings, setAction] = useState<() => void>();
  const setSettings = useCallback((action: () => void) => setAction(() => action), []);

  const settingsButton: ExtraButton[] = openSettings
    ? [
        {
          svgr: <pictograms.settings />,
          action: openSettings,
          accessibilityLabel: t("SCREEN_TITLE_SETTINGS"),
        },
      ]
    : [];
  const details: DetailsProps = {
    itemId,
    itemName: record?.name,
    typeName: detailsType(record, runtime?.disguiseType, getObjectMapped),
    className: record?.className,
    newIcon: record?.img,
    setSettings,
    showHeader,
    navParams: params,
  };
  return { record, details, settingsButton, isHeaderShown: isHeaderShown && !isVideoFullscreen };
}
