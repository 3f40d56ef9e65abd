import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { ModeCell } from "./ModeCell";

/** The modes that can be chosen at any time. */
const modes = [
  { icon: "thermostat-manual.svg", iconScale: 0.6, label: "MANUAL", mode: "manual", actionName: "MANUAL" },
  { icon: "clock-48.svg", iconScale: 0.8, label: "AUTO", mode: "auto", actionName: "AUTO" },
  { icon: "thermostat-absence.svg", iconScale: 0.6, label: "AWAY", mode: "absence", actionName: "ABSENT" },
];

interface ActionBlockRenderProps {
  iconSize: number;
  currentMode: unknown;
  actionCallback?: (actionName?: string) => void;
}

export function ActionBlockRender({ iconSize, currentMode, actionCallback }: ActionBlockRenderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {modes.map(({ label, mode, ...cell }) => (
        <ModeCell
          key={mode}
          {...cell}
          iconSize={iconSize}
          label={t(`scenarios:THERMOSTAT_MODE_${label}`)}
          selected={currentMode === mode}
          doAction={(actionName) => actionCallback?.(actionName)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-around" },
});
