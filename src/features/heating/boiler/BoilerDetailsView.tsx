import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import type { DetailsProps } from "@/device/contract";
import { useSettingsButton } from "@/device/page/useSettingsButton";
import { useObject } from "@/device/useObject";
import { pictograms } from "@/icons";
import { MultiPurposeLine } from "@/ui";
import { HeatingModulePage } from "../modulePage/HeatingModulePage";
import { PowerSwitch } from "../modulePage/PowerSwitch";

/** Until boiler modules measure what they consume. */
const MONTHLY_CONSUMPTION = 130;

/** A Zigbee boiler module. Its switch stays on this page: the module takes no orders from it yet. */
export function BoilerDetailsView({ itemId, setSettings }: DetailsProps) {
  const { t } = useTranslation("heater");
  const { connected } = useObject(itemId);
  const [isOn, setOn] = useState(true);
  useSettingsButton({ itemId, setSettings });

  const consumptionLine = (
    <MultiPurposeLine
      titleIconComponent={<pictograms.sun size={16} color="white" />}
      title={t("ELECTRIC_CONSUMPTION")}
      titleStyle={styles.title}
      subTitle={t("MONTHLY_CONSUMPTION", { k: MONTHLY_CONSUMPTION })}
      subtitleStyle={styles.subtitle}
      color="white"
      noBottomLine
    />
  );
  return (
    <HeatingModulePage connected={connected} facts={consumptionLine}>
      <PowerSwitch isOn={isOn} onChange={(isWished) => !isWished && setOn(false)} />
    </HeatingModulePage>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: "600" },
  subtitle: { fontWeight: "400", opacity: 0.75, fontSize: 14 },
});
