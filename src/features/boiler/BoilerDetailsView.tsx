import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { switchOver } from "@/device/commands/onOff";
import { useStatusCommand } from "@/device/commands/useStatusCommand";
import type { DetailsProps } from "@/device/contract";
import { useSettingsButton } from "@/device/page/useSettingsButton";
import { useObject } from "@/device/useObject";
import { HeatingModulePage, PowerSwitch } from "@/features/heating/pages";
import { pictograms } from "@/icons";
import { MultiPurposeLine, readingText } from "@/ui";

/** Switches a Zigbee boiler module, and tells what it consumed if it measures that. */
export function BoilerDetailsView({ itemId, setSettings }: DetailsProps) {
  const { t } = useTranslation("heater");
  const uObject = useObject(itemId);
  const send = useStatusCommand(uObject);
  useSettingsButton({ itemId, setSettings });

  const isOn = uObject.status !== "off";
  const toggle = () => {
    const { action, status } = switchOver(isOn ? "on" : "off");
    send(action, status);
  };
  const consumption = uObject.statuses?.watts;
  const consumptionLine = consumption !== undefined && (
    <MultiPurposeLine
      titleIconComponent={<pictograms.sun size={16} color="white" />}
      title={t("ELECTRIC_CONSUMPTION")}
      titleStyle={styles.title}
      subTitle={t("MONTHLY_CONSUMPTION", { k: readingText(consumption) })}
      subtitleStyle={styles.subtitle}
      color="white"
      noBottomLine
    />
  );
  return (
    <HeatingModulePage connected={uObject.connected} facts={consumptionLine}>
      <PowerSwitch isOn={isOn} onChange={toggle} />
    </HeatingModulePage>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: "600" },
  subtitle: { fontWeight: "400", opacity: 0.75, fontSize: 14 },
});
