import { useTranslation } from "react-i18next";
import type { SettingsProps } from "@/device/contract";
import { ScreenContainer } from "@/ui";
import { TypeThermostatSettings } from "./TypeThermostatSettings";

/** The settings of a regulation, as the dashboard opens them. */
export function RegulationSettingsScreen({ itemId = -1 }: SettingsProps) {
  const { t } = useTranslation();
  return (
    <ScreenContainer lightStyle headerTitle={t("SCREEN_TITLE_SETTINGS")}>
      <TypeThermostatSettings itemId={itemId} updateRoute="ThermostatComponentUpdateInAll" />
    </ScreenContainer>
  );
}
