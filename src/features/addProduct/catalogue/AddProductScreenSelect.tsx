import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { useTheme } from "@/theme";
import { H1, HeaderWithBack } from "@/ui";

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { minHeight: 84, justifyContent: "center" },
  body: { flex: 1, backgroundColor: "white", padding: 24 },
});

export function AddProductScreenSelect() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const background = theme.primary_2_darker;
  return (
    <SafeAreaView style={[styles.page, { backgroundColor: background }]} edges={["top"]}>
      <View style={styles.header}>
        <HeaderWithBack
          title={t("addProduct:ADD_A_PRODUCT")}
          backSVG
          bgColor={background}
          color={theme.neutral_lighter}
          noShadow
        />
      </View>
      <View style={styles.body}>
        <H1>{t("productRelated:SELECT_PRODUCT_TITLE")}</H1>
      </View>
    </SafeAreaView>
  );
}
