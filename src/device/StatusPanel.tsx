import { StyleSheet, View } from "react-native";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getWidgetReference } from "@/store/selectors";
import { colors, Text } from "@/theme";
import { buildTestId } from "@/ui";

interface StatusPanelProps {
  itemId: RecordId;
  /** Prefix of each value's test id. */
  autoTestId: string;
}

function Statuses({ itemId, autoTestId }: StatusPanelProps) {
  const names = useAppSelector((state) => getObjectById(state, itemId)?.statusDictionary);
  const reference = useAppSelector((state) => getWidgetReference(state, itemId));
  return (
    <View style={styles.panel}>
      {Object.keys(names ?? {}).map((name) => (
        <View key={name} style={styles.row}>
          <Text style={styles.text}>{`${name} : `}</Text>
          <Text style={styles.text} {...buildTestId(`${autoTestId}_${name}`)}>
            {String(reference?.statusDictionary?.[name])}
          </Text>
        </View>
      ))}
    </View>
  );
}

/** Lists a device's statuses for UI automation, in builds made for it. The app itself never mounts it. */
export function StatusPanel(props: StatusPanelProps) {
  return process.env.EXPO_PUBLIC_TEST_AUTOMATION ? <Statuses {...props} /> : null;
}

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.shade },
  row: { flexDirection: "row" },
  text: { color: colors.white },
});
