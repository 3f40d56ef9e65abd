import type { NavigationProp, ParamListBase, RouteProp } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { useObject } from "@/app/hooks/useObject";
import type { RecordId } from "@/cloud/types";
import { useTheme } from "@/theme";
import { HeaderWithBack } from "@/ui";

interface DeviceCardScreenProps {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<Record<string, { itemId: RecordId }>>;
}

/** A device under its name, for routes that have no page of their own for it. */
export function DeviceCardScreen({ route }: DeviceCardScreenProps) {
  const { theme } = useTheme();
  const { name } = useObject(route.params?.itemId);
  return (
    <SafeAreaView style={[styles.page, { backgroundColor: theme.alt_bgcolor }]}>
      <HeaderWithBack title={name} centered backSVG noShadow />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
