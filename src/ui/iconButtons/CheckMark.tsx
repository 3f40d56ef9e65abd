import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import { Pressable } from "@/platform/press";
import { colors } from "@/theme";

interface CheckMarkProps {
  value: boolean;
  onChange: () => void;
  color?: string;
  accessibilityLabel?: string;
}

/** A square check box. */
export function CheckMark({ value, onChange, color = colors.black, accessibilityLabel }: CheckMarkProps) {
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={value}
      accessibilityLabel={accessibilityLabel}
      onPress={onChange}
      style={styles.target}
    >
      <View style={[styles.square, { borderColor: color }]}>
        {value && <pictograms.check size={18} color={color} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  target: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  square: {
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 6,
    alignItems: "center",
    justifyContent: "center",
  },
});
