import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { useTheme } from "@/theme";
import { AutomatedTestIdDisplay, Button, H1, H3, HeaderWithMenu, OverBody, PageBody, VSeparator } from "@/ui";

interface ProductsTemplateScreenProps {
  productsNumber: number;
  children?: ReactNode;
}

/** The frame of the dashboard: header, white page, and what a home without devices shows. */
export function ProductsTemplateScreen({ productsNumber, children }: ProductsTemplateScreenProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const background = theme.primary_2_darker ?? "black";
  return (
    <SafeAreaView
      style={[styles.page, { backgroundColor: background }]}
      edges={["top"]}
      accessibilityLabel="Screen_DASHBOARD"
    >
      <HeaderWithMenu title={t("SCREEN_TITLE_DASHBOARD")} noShadow bgColor="transparent" />
      <AutomatedTestIdDisplay autoTestId="Screen_DASHBOARD" />
      <View style={styles.spacer} />
      <PageBody>
        <OverBody />
        {children}
        {productsNumber === 0 && (
          <View style={styles.empty}>
            <H1 centered>{t("productRelated:NO_OBJECT_TITLE")}</H1>
            <VSeparator />
            <H3 centered>{t("productRelated:NO_OBJECT_BODY")}</H3>
            <VSeparator />
            <Button
              title={t("productRelated:NO_OBJECT_BUTTON_LABEL")}
              onPress={() => navigation.navigate("AddProduct", { screen: "AddGenericProduct" })}
            />
          </View>
        )}
      </PageBody>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  spacer: { height: 36 },
  empty: { ...StyleSheet.absoluteFill, justifyContent: "center", padding: 24 },
});
