import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { fontSizes, space } from "@/theme";
import { P } from "@/ui";
import { AddProductPage } from "../AddProductPage";

/** A placeholder for the step that hands the Wi-Fi to products without a wizard of their own. */
export function AddProductScreenSmartConfig() {
  const { t } = useTranslation();
  return (
    <AddProductPage title={t("addProduct:ADD_A_PRODUCT")} close>
      <P style={styles.text}>Fake smartConf</P>
    </AddProductPage>
  );
}

const styles = StyleSheet.create({ text: { padding: space.xl, fontSize: fontSizes.label } });
