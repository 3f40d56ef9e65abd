import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { mappedActions } from "@/capabilities/scheduling";
import { statusCommandOf } from "@/device/commands/statusCommandOf";
import type { DetailsProps } from "@/device/contract";
import { useSettingsButton } from "@/device/page/useSettingsButton";
import { useObject } from "@/device/useObject";
import { fontSizes, Text, useTheme } from "@/theme";
import { H1 } from "@/ui";
import { HeatingModulePage } from "../modulePage/HeatingModulePage";
import { PowerSwitch } from "../modulePage/PowerSwitch";
import { ModeBar } from "./ModeBar";

/** The modes of a Zigbee pilot-wire module. */
export function WirePilotDetailsView({ itemId, setSettings }: DetailsProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const uObject = useObject(itemId);
  const send = statusCommandOf(uObject);
  useSettingsButton({ itemId, setSettings });

  const mode = uObject.status === undefined ? undefined : String(uObject.status);
  const choose = (chosen: string) => send(mappedActions[chosen] ?? "", chosen);
  // The switch can't turn the module on, because nobody knows which mode to return to. The mode buttons turn it on.
  const switchOff = (isWished: boolean) => !isWished && choose("off");
  return (
    <HeatingModulePage connected={uObject.isPresent}>
      <View style={styles.mode}>
        <Text style={[styles.caption, { color: theme.neutral_dark }]}>
          {t("wirepilot:CURRENT_MODE_SHORT")}
        </Text>
        <H1 centered style={styles.name}>
          {mode === undefined ? "--" : t(`statuses:${mode}`)}
        </H1>
      </View>
      <ModeBar mode={mode} onChoose={choose} />
      <PowerSwitch isOn={mode !== "off"} onChange={switchOff} />
    </HeatingModulePage>
  );
}

const styles = StyleSheet.create({
  mode: { alignItems: "center" },
  caption: { fontSize: fontSizes.text },
  name: { fontSize: fontSizes.display, lineHeight: 52 },
});
