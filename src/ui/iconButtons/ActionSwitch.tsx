import { StyleSheet, View } from "react-native";
import { fontSizes, Text, useTheme } from "@/theme";
import { ThemedSwitch } from "./ThemedSwitch";

interface ActionSwitchProps {
  actionText: string;
  /** "ONOFF", "S1OPEN" … */
  stateName: string;
  stateValue: boolean;
  callback?: (stateName: string) => void;
  hideToggle?: boolean;
}

/** A line of text with a switch. The caller flips its own state and passes it back. */
export function ActionSwitch({ actionText, stateName, stateValue, callback, hideToggle }: ActionSwitchProps) {
  const { theme } = useTheme();
  return (
    <View style={styles.row}>
      <Text style={[styles.text, { color: theme.schedule_widget_text_color }]}>{actionText}</Text>
      <View style={styles.toggle}>
        {!hideToggle && (
          <ThemedSwitch
            accessibilityLabel={actionText}
            value={stateValue}
            onValueChange={() => callback?.(stateName)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  text: { flex: 1, minWidth: 0, fontSize: fontSizes.title },
  toggle: { width: 80, minHeight: 30, alignItems: "flex-end", justifyContent: "center" },
});
