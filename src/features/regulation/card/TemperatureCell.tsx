import { StyleSheet, View } from "react-native";
import { Text, useTheme } from "@/theme";
import { ModeText } from "./texts";

interface TemperatureCellProps {
  value: string;
  size: number;
  label: string;
  fontSize?: number;
  /** Keeps the label close to the value. */
  noAlignAdjust?: boolean;
}

export function TemperatureCell({ value, size, label, fontSize = 42, noAlignAdjust }: TemperatureCellProps) {
  const { theme } = useTheme();
  const color = theme["card--color--text"];
  return (
    <View style={[styles.cell, { height: 1.09 * size }]}>
      <View style={styles.value}>
        <Text style={{ color, fontSize, lineHeight: fontSize }}>{value}</Text>
        <Text style={{ color, fontSize: fontSize / 2, lineHeight: fontSize / 2 }}>˚c</Text>
      </View>
      <ModeText color={color} style={!noAlignAdjust && styles.lower}>
        {label}
      </ModeText>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: "center", justifyContent: "center" },
  value: { flexDirection: "row", alignItems: "flex-start" },
  lower: { marginTop: 20 },
});
