import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import type { Navigation } from "@/shell/navigation/routes";
import { fontSizes, space, useTheme } from "@/theme";
import { AccessButton, P, Page, PageHeader, ScrollBody, useReservedFoot } from "@/ui";
import { useProductRoute } from "./useProductRoute";

/** Sends the user to the installation manual before the setup starts. */
export function AddProductScreenInformations() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  useReservedFoot();
  const navigation = useNavigation<Navigation>();
  const productId = useProductRoute();
  const color = theme.body_color_text;

  return (
    <Page style={{ backgroundColor: theme.body }}>
      <PageHeader title={t("addProduct:ADD_A_PRODUCT")} themeDependency />
      <ScrollBody contentContainerStyle={styles.body}>
        <pictograms.infoCircle color={color} size={96} />
        <P centered color={color} style={styles.text}>
          {t([`productKavela:${productId}_INSTALL_DESCRIPTION`, `productKavela:${productId}_NAME`])}
        </P>
        <P centered color={color} style={styles.text}>
          {t("addProduct:ADD_PRODUCT_READ_MANUAL")}
        </P>
      </ScrollBody>
      <View style={styles.footer}>
        <AccessButton
          title={t("addProduct:ADD_PRODUCT_START_CONFIGURATION").toUpperCase()}
          specialColor={color}
          onPress={() => navigation.navigate("AddProductWifi", { productId })}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: space.xl, gap: space.l },
  text: { fontSize: fontSizes.label },
  footer: { minHeight: 50, padding: space.xl },
});
