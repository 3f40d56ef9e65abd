import { memo } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { shallowEqual } from "react-redux";
import { useAppSelector } from "@/store/hooks";
import { useTheme } from "@/theme";
import { AutomatedTestIdDisplay, HeaderWithMenu } from "@/ui";
import { getFamilyIds, type ListedFamily } from "./familyIds";
import { SimpleListWithReorder } from "./SimpleListWithReorder";
import { useStoredOrder } from "./storedOrder";

export const FamilyProductsScreen = memo(function FamilyProductsScreen({ type }: { type: ListedFamily }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const ids = useAppSelector((state) => getFamilyIds(state, type), shallowEqual);
  const { shown, reorder } = useStoredOrder(type, ids);
  return (
    <SafeAreaView
      style={[styles.page, { backgroundColor: theme["body-with-cards"] }]}
      accessibilityLabel={`Screen_${type}`}
    >
      <HeaderWithMenu title={t(`productTypes:${type.toUpperCase()}`)} />
      <AutomatedTestIdDisplay autoTestId={`Screen_${type}`} />
      <SimpleListWithReorder source={shown} onReorder={reorder} />
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
});
