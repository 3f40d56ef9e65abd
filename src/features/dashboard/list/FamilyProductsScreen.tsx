import { memo } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { shallowEqual } from "react-redux";
import { useAppSelector } from "@/store/hooks";
import { useTheme } from "@/theme";
import { AutomatedTestIdDisplay, HeaderWithMenu, Page } from "@/ui";
import { getFamilyIds, type ListedFamily } from "./familyIds";
import { SimpleListWithReorder } from "./SimpleListWithReorder";
import { useStoredOrder } from "./storedOrder";

export const FamilyProductsScreen = memo(function FamilyProductsScreen({ type }: { type: ListedFamily }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const ids = useAppSelector((state) => getFamilyIds(state, type), shallowEqual);
  const { shown, reorder } = useStoredOrder(type, ids);
  return (
    <Page style={{ backgroundColor: theme["drawer--color--bg"] }} accessibilityLabel={`Screen_${type}`}>
      <HeaderWithMenu title={t(`productTypes:${type.toUpperCase()}`)} />
      <AutomatedTestIdDisplay autoTestId={`Screen_${type}`} />
      <View style={[styles.list, { backgroundColor: theme["body-with-cards"] }]}>
        <SimpleListWithReorder source={shown} onReorder={reorder} />
      </View>
    </Page>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
});
