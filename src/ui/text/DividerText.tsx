import { StyleSheet, View } from "react-native";
import { colors, fontSizes, Text } from "@/theme";

interface DividerTextProps {
  label: string;
  color?: string;
  /** The label's colour when left out. */
  lineColor?: string;
}

/** A caption between two lines. */
export function DividerText({ label, color = colors.black, lineColor = color }: DividerTextProps) {
  const line = <View style={[styles.line, { backgroundColor: lineColor }]} />;
  return (
    <View style={styles.row}>
      {line}
      <Text style={[styles.label, { color }]}>{label}</Text>
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  line: { flex: 1, minWidth: 16, height: 2 },
  label: { flexShrink: 1, marginHorizontal: 10, fontSize: fontSizes.label, textAlign: "center" },
});
