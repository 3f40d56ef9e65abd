import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import type { ProductFamily } from "@/config/products";
import { useTheme } from "@/theme";
import { AutomatedTestIdDisplay, HeaderWithMenu } from "@/ui";

interface FamilyProductsScreenProps {
  route: { params: { type: ProductFamily } };
}

export function FamilyProductsScreen({ route }: FamilyProductsScreenProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { type } = route.params;
  return (
    <SafeAreaView
      style={[styles.page, { backgroundColor: theme["body-with-cards"] }]}
      accessibilityLabel={`Screen_${type}`}
    >
      <HeaderWithMenu title={t(`productTypes:${type.toUpperCase()}`)} />
      <AutomatedTestIdDisplay autoTestId={`Screen_${type}`} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
