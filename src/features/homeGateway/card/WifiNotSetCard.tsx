import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { boardAddressOf } from "@/capabilities/boards";
import type { WidgetProps } from "@/device/contract";
import { CardButton, SetUpCard } from "@/device/page/SetUpCard";
import { AppIcon } from "@/icons";
import type { Navigation } from "@/shell/navigation/routes";
import { useTheme } from "@/theme";

/**
 * The card of a gateway whose installation was broken off. Its button leads to the Wi-Fi step, or to the search if the
 * board's address is unknown.
 */
export function WifiNotSetCard({ itemId, uObject: { statuses } }: WidgetProps) {
  const { t } = useTranslation("orbelle");
  const { theme } = useTheme();
  const navigation = useNavigation<Navigation>();
  const goOnInstalling = () =>
    navigation.navigate("ProductSettings", {
      itemId,
      typeName: "Orbelle_482350",
      screen: "AddORBELLE",
      params: { itemId, screen: boardAddressOf(statuses) ? "WifiSetUp" : "AddOrbelleGuide" },
    });
  return (
    <SetUpCard
      icon={<AppIcon name="HomeWifi" color={theme.critical_medium} size={36} />}
      title={t("WIFI_NOT_SET_TITLE")}
      body={t("WIFI_NOT_SET_DESCRIPTION")}
    >
      <CardButton title={t("WIFI_NOT_SET_BUTTON")} onPress={goOnInstalling} />
    </SetUpCard>
  );
}
