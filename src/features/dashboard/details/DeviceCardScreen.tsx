import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { useObject } from "@/app/hooks/useObject";
import type { RecordId } from "@/cloud/types";
import { useTheme } from "@/theme";
import { HeaderWithBack } from "@/ui";
import { DeviceCardDetails } from "./DeviceCardDetails";

interface DeviceCardScreenProps {
  route: { params?: { itemId?: RecordId } };
}

/** A device's card under its name, for routes that have no page of their own for it. */
export function DeviceCardScreen({ route }: DeviceCardScreenProps) {
  const { theme } = useTheme();
  const itemId = route.params?.itemId ?? -1;
  const { name } = useObject(itemId);
  return (
    <SafeAreaView style={[styles.page, { backgroundColor: theme.alt_bgcolor }]}>
      <HeaderWithBack title={name} centered backSVG noShadow />
      <DeviceCardDetails itemId={itemId} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
