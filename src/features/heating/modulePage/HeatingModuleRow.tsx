import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Illustration } from "@/icons";
import { colors, fontSizes, space, Text } from "@/theme";

interface HeatingModuleRowProps {
  label: string;
  /** A picture of what the module does now; `state` says it in words. */
  sign: ReactNode;
  state: string;
}

/** The card of a heating module that only tells its state. */
export function HeatingModuleRow({ label, sign, state }: HeatingModuleRowProps) {
  return (
    <View style={styles.row}>
      <Illustration name="heatingModuleAlone" width={96} height={72} />
      <View style={styles.panel}>
        <Text style={styles.label}>{label}</Text>
        <View style={styles.state}>
          {sign}
          <Text style={styles.name}>{state}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexGrow: 1, alignItems: "center", padding: space.m, gap: space.xs },
  panel: {
    flex: 1,
    alignSelf: "stretch",
    justifyContent: "center",
    padding: space.l,
    gap: space.s,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  label: { fontSize: fontSizes.text, color: colors.slate },
  state: { flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flex: 1, fontSize: fontSizes.name, fontWeight: "bold", color: colors.black },
});
