/*
 * Shows a scrollable list of product kinds, with picture, name and description, and reports the
 * pressed one to the caller. It keeps no selection of its own, so what a press leads to is up to
 * selectionCallback. The texts are translations whose keys are built from the kind, so a new kind
 * needs both a _NAME and a _SHORT_DESCRIPTION.
 */
import { useTranslation } from "react-i18next";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { kavelaProducts } from "@/config/products";
import { Illustration } from "@/icons";
import { Pressable } from "@/platform/press";
import { space, useTheme } from "@/theme";
import { ItemListDescription, ItemListTitle } from "@/ui";
import { KavelaProductsImages } from "../catalogue/productImages";
import { genericProducts, groupKinds } from "./groupKinds";
import { MaterialIcon } from "./MaterialIcon";

interface KavelaProductsProps {
  /** Leaves out what can't be grouped. */
  isGroup?: boolean;
  /**
   * Receives the kind's identifier, not its translated name.
   */
  selectionCallback: (product: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** The kinds of products to choose from. */
export function KavelaProducts({ isGroup, selectionCallback, style }: KavelaProductsProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // The kinds also serve as React keys, so they must not repeat within the list that is chosen
  // here.
  const kinds = isGroup ? groupKinds : [...kavelaProducts, ...genericProducts];
  return (
    <ScrollView style={style} contentContainerStyle={styles.list}>
      {kinds.map((kind) => {
        // A kind without a picture keeps its tinted square, so the texts stay aligned.
        const picture = KavelaProductsImages[kind];
        return (
          <Pressable
            key={kind}
            role="button"
            onPress={() => selectionCallback(kind)}
            style={({ pressed }) => [
              styles.row,
              { borderBottomColor: theme.neutral_light },
              pressed && styles.pressed,
            ]}
          >
            <View style={[styles.picture, { backgroundColor: theme.alt_bgcolor }]}>
              {picture && (
                <View style={styles.drawing}>
                  <Illustration name={picture} />
                </View>
              )}
            </View>
            <View style={styles.texts}>
              <ItemListTitle>{t(`productKavela:${kind}_NAME`)}</ItemListTitle>
              <ItemListDescription color={theme.neutral_dark}>
                {t(`productKavela:${kind}_SHORT_DESCRIPTION`)}
              </ItemListDescription>
            </View>
            <MaterialIcon name="chevron-right" size={24} color={theme.neutral_medium} />
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The drawing is 72 wide in a centred box of 40 that hides its overflow, so 16 are cut off on
 * either side. Changing one size without the other changes how much of the product is visible.
 */
const styles = StyleSheet.create({
  list: { padding: space.xl, paddingTop: space.m },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.l,
    paddingVertical: space.m,
    borderBottomWidth: 1,
  },
  pressed: { opacity: 0.6 },
  picture: {
    width: 40,
    height: 40,
    borderRadius: 8,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
  },
  // Larger than its place, because a picture leaves much room around the product.
  drawing: { width: 72, height: 72 },
  texts: { flex: 1 },
});
