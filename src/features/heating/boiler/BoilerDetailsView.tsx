import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { statusCommandOf } from "@/device/commands/statusCommandOf";
import type { DetailsProps } from "@/device/contract";
import { useSettingsButton } from "@/device/page/useSettingsButton";
import { useObject } from "@/device/useObject";
import { pictograms } from "@/icons";
import { presentStatuses } from "@/records/presentStatuses";
import { colors, fontSizes } from "@/theme";
import { MultiPurposeLine } from "@/ui";
import { HeatingModulePage } from "../modulePage/HeatingModulePage";
import { PowerSwitch } from "../modulePage/PowerSwitch";

/** A Zigbee boiler module, and the power that it draws, if it measures that. */
export function BoilerDetailsView({ itemId, setSettings }: DetailsProps) {
  const { t } = useTranslation("heater");
  const uObject = useObject(itemId);
  const send = statusCommandOf(uObject);
  useSettingsButton({ itemId, setSettings });
  const power = presentStatuses(uObject.widgetReferenceDatas)?.watts;

  const powerLine = power !== undefined && (
    <MultiPurposeLine
      titleIconComponent={<pictograms.sun size={16} color={colors.white} />}
      title={t("ELECTRIC_CONSUMPTION")}
      titleStyle={styles.title}
      subTitle={`${power} W`}
      subtitleStyle={styles.subtitle}
      color={colors.white}
      noBottomLine
    />
  );
  return (
    <HeatingModulePage connected={uObject.isPresent} facts={powerLine}>
      <PowerSwitch
        isOn={uObject.status !== "off"}
        onChange={(isWished) => (isWished ? send("ON", "on") : send("OFF", "off"))}
      />
    </HeatingModulePage>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: "600" },
  subtitle: { fontWeight: "400", opacity: 0.75, fontSize: fontSizes.text },
});
