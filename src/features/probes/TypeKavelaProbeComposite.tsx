import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { presentStatuses } from "@/records/presentStatuses";
import type { AnyId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { readingText } from "@/ui";
import { Reading } from "./Reading";

/** The readings of a group's probes, as they were when the list was opened. No page uses this component. */
export function TypeKavelaProbeComposite({ components }: { components: readonly AnyId[] }) {
  const { theme } = useTheme();
  const [probes] = useState(() => components.map((id) => getObjectById(appState(), id)));
  return (
    <View style={styles.list}>
      {probes.map((probe, at) => (
        <View key={String(components[at])} style={styles.line}>
          <Text style={[styles.name, { color: theme["card--color--text"] }]}>{probe?.name}</Text>
          <Reading
            icon="sondeObject.svg"
            value={readingText(presentStatuses(probe)?.temperature)}
            unit="°C"
            fontSize={30}
          />
          <Reading
            icon="raingauge.svg"
            iconSize={16}
            value={readingText(presentStatuses(probe)?.humidity)}
            unit="%"
            fontSize={30}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.m, gap: space.s },
  line: { flexDirection: "row", alignItems: "center", gap: space.l },
  name: { flex: 1, fontSize: fontSizes.label },
});
