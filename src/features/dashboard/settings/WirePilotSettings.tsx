import { useTranslation } from "react-i18next";
import { NameLine } from "@/device/page/NameLine";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import { HR, SettingsPage } from "@/ui";

/** The settings of every device whose type has no page of its own: only the device's name. */
export function WirePilotSettings() {
  const { t } = useTranslation("wirepilot");
  const { theme } = useTheme();
  const { navigation, params } = useStep<"ProductSettings">();
  return (
    <SettingsPage title={t("PARAMETERS_HEADER")} goBack={navigation.goBack}>
      <NameLine itemId={params.itemId ?? -1} title={t("DEVICE_NAME")} />
      <HR color={theme.neutral_light} style={{ marginTop: space.xl }} />
    </SettingsPage>
  );
}
