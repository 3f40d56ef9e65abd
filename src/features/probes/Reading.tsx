import { StyleSheet, View } from "react-native";
import { PureIconRender } from "@/icons";
import { space, Text, useTheme } from "@/theme";

interface ReadingProps {
  icon: string;
  iconSize?: number;
  value: string;
  unit: string;
  fontSize: number;
}

/** A measured value in large type behind its icon. */
export function Reading({ icon, iconSize = 28, value, unit, fontSize }: ReadingProps) {
  const { theme } = useTheme();
  const color = theme["card--color--text"];
  return (
    <View style={styles.row}>
      <PureIconRender img={icon} size={iconSize} fill={theme["card--color--icon"]} />
      <View style={styles.value}>
        <Text style={{ color, fontSize, lineHeight: fontSize * 1.2 }}>{value}</Text>
        <Text style={[styles.unit, { color, fontSize: fontSize / 3, marginTop: fontSize / 6 }]}>{unit}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.s },
  value: { flexDirection: "row", alignItems: "flex-start" },
  unit: { opacity: 0.6 },
});
