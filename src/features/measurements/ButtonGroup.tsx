import { Pressable, StyleSheet, View } from "react-native";
import { Text, useTheme } from "@/theme";

interface ButtonGroupProps {
  buttons: readonly string[];
  selectedIndex: number;
  onPress: (index: number) => void;
}

export function ButtonGroup({ buttons, selectedIndex, onPress }: ButtonGroupProps) {
  const { theme } = useTheme();
  return (
    <View role="radiogroup" style={styles.row}>
      {buttons.map((label, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Pressable
            key={label}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onPress(index)}
            style={[styles.button, isSelected && { backgroundColor: theme.primary }]}
          >
            <Text
              numberOfLines={1}
              style={[styles.label, { color: isSelected ? theme.onPrimary : theme["card--color--text"] }]}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  button: {
    flex: 1,
    margin: 5,
    height: 30,
    borderRadius: 15,
    alignItems: "center",
    justifyContent: "center",
  },
  label: { fontSize: 16, textTransform: "capitalize" },
});
