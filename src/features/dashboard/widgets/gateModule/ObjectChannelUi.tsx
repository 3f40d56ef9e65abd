import { Pressable, StyleSheet, View } from "react-native";
import { type PictogramName, pictograms } from "@/icons";
import { useTheme } from "@/theme";
import { WidgetIconRoundWrapper } from "@/ui";

const ICON_SIZE = 48;

interface ObjectChannelUiProps {
  picture: PictogramName;
  label: string;
  isOn: boolean;
  onPress: () => void;
}

/** One contact of the module, ringed while it is closed. */
export function ObjectChannelUi({ picture, label, isOn, onPress }: ObjectChannelUiProps) {
  const { theme } = useTheme();
  const Picture = pictograms[picture];
  const color = isOn ? theme["widget--round--wrapper--color--border"] : theme["card--color--icon"];
  return (
    <View style={styles.channel}>
      <WidgetIconRoundWrapper iconSize={ICON_SIZE} checkOn={isOn ? "on" : "off"}>
        <Pressable
          onPress={onPress}
          accessibilityRole="button"
          accessibilityLabel={label}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Picture size={ICON_SIZE} color={color} />
        </Pressable>
      </WidgetIconRoundWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  channel: { flex: 1 },
  button: {
    width: ICON_SIZE * 1.6,
    height: ICON_SIZE * 1.6,
    borderRadius: ICON_SIZE * 0.8,
    alignItems: "center",
    justifyContent: "center",
  },
  pressed: { backgroundColor: "#CCCCCC" },
});
