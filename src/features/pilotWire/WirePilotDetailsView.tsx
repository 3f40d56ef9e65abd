import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useStatusCommand } from "@/device/commands/useStatusCommand";
import type { DetailsProps } from "@/device/contract";
import { useSettingsButton } from "@/device/page/useSettingsButton";
import { useObject } from "@/device/useObject";
import { HeatingModulePage, PowerSwitch } from "@/features/heating/pages";
import { mappedActions } from "@/features/scheduling";
import { Text } from "@/theme";
import { H1 } from "@/ui";
import { ModeBar } from "./ModeBar";
import { modeOf } from "./modes";

const FIRST_MODE = "comfort-2";

/** Chooses the mode of a Zigbee pilot-wire module. */
export function WirePilotDetailsView({ itemId, setSettings }: DetailsProps) {
  const { t } = useTranslation();
  const uObject = useObject(itemId);
  const send = useStatusCommand(uObject);
  useSettingsButton({ itemId, setSettings });

  const mode = modeOf(uObject.status) ? String(uObject.status) : FIRST_MODE;
  const isOn = mode !== "off";
  /** What the switch goes back to. */
  const [lastMode, setLastMode] = useState(FIRST_MODE);
  if (isOn && mode !== lastMode) setLastMode(mode);

  const choose = (next: string) => send(mappedActions[next] ?? "", next);
  return (
    <HeatingModulePage connected={uObject.connected}>
      <View style={styles.mode}>
        <Text style={styles.caption}>{t("wirepilot:CURRENT_MODE_SHORT")}</Text>
        <H1 centered style={styles.name}>
          {t(`statuses:${mode}`)}
        </H1>
      </View>
      <ModeBar mode={mode} onChoose={choose} />
      <PowerSwitch isOn={isOn} onChange={(isWished) => choose(isWished ? lastMode : "off")} />
    </HeatingModulePage>
  );
}

const styles = StyleSheet.create({
  mode: { alignItems: "center" },
  caption: { fontSize: 14, color: "#888888" },
  name: { fontSize: 40, lineHeight: 52 },
});
