import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { P } from "@/ui";
import { AddProductPage } from "../AddProductPage";

/** Where the products without a wizard of their own will be handed the Wi-Fi. */
export function AddProductScreenSmartConfig() {
  const { t } = useTranslation("addProduct");
  return (
    <AddProductPage title={t("ADD_A_PRODUCT")}>
      <P centered style={styles.text}>
        {t("WIZARD_TO_COME")}
      </P>
    </AddProductPage>
  );
}

const styles = StyleSheet.create({ text: { padding: 32, fontSize: 16 } });
