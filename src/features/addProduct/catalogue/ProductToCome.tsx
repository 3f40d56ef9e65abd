/*
 * Shows a page that explains that the product can't be added here, with the product's picture and
 * name if its id is known. The picture comes from the two image tables, and the category's icon
 * stands in when neither has one.
 */
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { Illustration } from "@/icons";
import { useTheme } from "@/theme";
import { H1, P } from "@/ui";
import { AddProductPage } from "../AddProductPage";
import { getIcon } from "./getIcon";
import { KavelaProductsImages, KyvoProductsImages } from "./productImages";

/** Some products have a picture that only the lists leave out. */
const pictureOf = (productId: string) =>
  KyvoProductsImages[productId] ?? KavelaProductsImages[productId] ?? KavelaProductsImages[`NO-${productId}`];

function ProductPicture({ productId }: { productId: string }) {
  const { theme } = useTheme();
  // For QR-BASIC the first two lookups find nothing and the third, with the key NO-QR-BASIC, gives
  // "doorBell". The catalogue's lists look up the bare id and so show no such picture.
  const picture = pictureOf(productId);
  return (
    <View style={styles.picture}>
      {picture ? <Illustration name={picture} /> : getIcon(productId, theme, 96)}
    </View>
  );
}

interface ProductToComeProps {
  /**
   * Without an id the page shows just the explanation.
   */
  productId?: string;
  /** Adds a button that returns to the first page of the wizard. */
  close?: boolean;
}

/** Says that this version of the app can't add a product. */
export function ProductToCome({ productId, close }: ProductToComeProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <AddProductPage title={t("addProduct:ADD_A_PRODUCT")} close={close}>
      <ScrollView contentContainerStyle={styles.content}>
        {productId && (
          <>
            <ProductPicture productId={productId} />
            <H1 centered>{t(`productKavela:${productId}_NAME`)}</H1>
          </>
        )}
        <P centered color={theme.neutral_dark} style={styles.explanation}>
          {t("addProduct:WIZARD_TO_COME")}
        </P>
      </ScrollView>
    </AddProductPage>
  );
}

/**
 * With flexGrow the content fills the page and is centred while it is short, yet can still scroll
 * when it is taller than the screen.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: 24, gap: 12 },
  picture: { width: "100%", height: 200, alignItems: "center", justifyContent: "center" },
  explanation: { maxWidth: 320, fontSize: 16 },
});
