import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { DetailsProps } from "@/device/contract";
import { useSettingsButton } from "@/device/page/useSettingsButton";
import { useObject } from "@/device/useObject";
import { Text } from "@/theme";
import { H1 } from "@/ui";
import { HeatingModulePage } from "../modulePage/HeatingModulePage";
import { PowerSwitch } from "../modulePage/PowerSwitch";
import { ModeBar } from "./ModeBar";

const FIRST_MODE = "comfort-2";

/** The modes of a Zigbee pilot-wire module. The choice stays on this page: the module takes no orders from it yet. */
export function WirePilotDetailsView({ itemId, setSettings }: DetailsProps) {
  const { t } = useTranslation();
  const { connected } = useObject(itemId);
  const [mode, setMode] = useState(FIRST_MODE);
  useSettingsButton({ itemId, setSettings });

  // Nothing says which mode to go back to, so that is for the mode buttons.
  const switchOff = (isWished: boolean) => !isWished && setMode("off");
  return (
    <HeatingModulePage connected={connected}>
      <View style={styles.mode}>
        <Text style={styles.caption}>{t("wirepilot:CURRENT_MODE_SHORT")}</Text>
        <H1 centered style={styles.name}>
          {t(`statuses:${mode}`)}
        </H1>
      </View>
      <ModeBar mode={mode} onChoose={setMode} />
      <PowerSwitch isOn={mode !== "off"} onChange={switchOff} />
    </HeatingModulePage>
  );
}

const styles = StyleSheet.create({
  mode: { alignItems: "center" },
  caption: { fontSize: 14, color: "#888888" },
  name: { fontSize: 40, lineHeight: 52 },
});
