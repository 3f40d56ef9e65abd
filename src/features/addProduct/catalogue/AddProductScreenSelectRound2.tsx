/*
 * Lists the products of the category that the first page passed along in the route's parameters.
 * The rows are built from the category's product ids, and a press hands the id to
 * useSelectProduct, which opens that product's wizard.
 */
import { useRoute } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import type { RouteOf } from "@/shell/navigation/routes";
import { useTheme } from "@/theme";
import { getBgColor } from "@/theme/getBgColor";
import { buildAddProductsList } from "./buildAddProductsList";
import { CatalogueList } from "./CatalogueList";
import { ListItem } from "./ListItem";
import { KyvoProductsImages } from "./productImages";
import { useSelectProduct } from "./useSelectProduct";

/** The catalogue's second page: the products of one category. */
export function AddProductScreenSelectRound2() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Despite its name, this parameter holds a whole category object, with its name and its devices.
  const { productId: category } = useRoute<RouteOf<"SelectProductRound2">>().params;
  const selectProduct = useSelectProduct();
  // Computed once, from the category's name, so the rows here share one background.
  const backgroundColor = getBgColor({ theme, productId: category.name });

  return (
    <CatalogueList question={t(`productRelated:${category.name}_ADD_PRODUCT_TITLE`)}>
      {buildAddProductsList(category.devices, t).map(({ productId, name, shortDescription, avatar_url }) => (
        <ListItem
          key={productId}
          title={name}
          subtitle={shortDescription}
          leftAvatar={{ source: KyvoProductsImages[productId] ?? avatar_url }}
          realCat={category.name}
          containerStyle={{ backgroundColor }}
          onPress={() => selectProduct(productId)}
        />
      ))}
    </CatalogueList>
  );
}
