import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import type { RecordId } from "@/records/types";
import { useTheme } from "@/theme";
import { DeviceCardPage } from "./DeviceCardPage";

interface DeviceCardScreenProps {
  route: { params?: { itemId?: RecordId } };
}

/** For routes that have no page of their own for a device. */
export function DeviceCardScreen({ route }: DeviceCardScreenProps) {
  const { theme } = useTheme();
  return (
    <SafeAreaView style={[styles.page, { backgroundColor: theme.alt_bgcolor }]}>
      <DeviceCardPage itemId={route.params?.itemId ?? -1} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
