import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { fontSizes, space } from "@/theme";
import { P } from "@/ui";
import { AddProductPage } from "../AddProductPage";

/** Stands where the products without a wizard of their own will be handed the Wi-Fi. */
export function AddProductScreenSmartConfig() {
  const { t } = useTranslation();
  return (
    <AddProductPage title={t("addProduct:ADD_A_PRODUCT")} close>
      <P style={styles.text}>Fake smartConf</P>
    </AddProductPage>
  );
}

const styles = StyleSheet.create({ text: { padding: space.xl, fontSize: fontSizes.label } });
