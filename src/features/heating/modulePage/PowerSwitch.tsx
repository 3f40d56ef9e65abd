import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { colors, space } from "@/theme";
import { H3 } from "@/ui";
import { RNSwitch } from "./RNSwitch";

interface PowerSwitchProps {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/** The switch of a heating module, with its state in words. */
export function PowerSwitch({ isOn, onChange }: PowerSwitchProps) {
  const { t } = useTranslation("wirepilot");
  const state = t(isOn ? "DEVICE_ON" : "DEVICE_OFF");
  return (
    <View style={styles.column}>
      <RNSwitch
        value={isOn}
        handleOnPress={onChange}
        activeTrackColor={colors.green}
        accessibilityLabel={state}
      />
      <H3>{state}</H3>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: space.s },
});
