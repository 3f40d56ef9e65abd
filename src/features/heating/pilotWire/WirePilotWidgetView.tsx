import { useTranslation } from "react-i18next";
import type { WidgetProps } from "@/device/contract";
import { HeatingModuleRow } from "../modulePage/HeatingModuleRow";
import { WirePilotIcon } from "./WirePilotIcon";

/** The Zigbee pilot-wire module: its present mode. */
export function WirePilotWidgetView({ uObject }: Pick<WidgetProps, "uObject">) {
  const { t } = useTranslation();
  const status = uObject.statuses?.status;
  return (
    <HeatingModuleRow
      label={t("wirepilot:CURRENT_MODE")}
      sign={<WirePilotIcon status={status} />}
      state={status === undefined ? "--" : t(`statuses:${status}`)}
    />
  );
}
