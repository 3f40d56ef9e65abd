/*
 * Draws the product categories as pressable rows. Each row is built by buildAddProductsList; a
 * press passes it to choiceOfRow, which gives back a category or a product id, and
 * useSelectProduct then opens the category's list or the product's wizard.
 */
import { useTranslation } from "react-i18next";
import { devProducts, products } from "@/config/catalogue/categories";
import { useUser } from "@/shell/UserContext";
import { useTheme } from "@/theme";
import { getBgColor } from "@/theme/getBgColor";
import { buildAddProductsList } from "./buildAddProductsList";
import { CatalogueList } from "./CatalogueList";
import { ListItem } from "./ListItem";
import { choiceOfRow } from "./selection";
import { useSelectProduct } from "./useSelectProduct";

/** The catalogue's first page: the categories. */
export function AddProductScreenSelect() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { testerOptions, isTester } = useUser();
  const selectProduct = useSelectProduct();
  // The order matters: choiceOfRow takes the last category that matches a name, so a development
  // category wins over a regular one with the same name.
  const categories = testerOptions.addDevCategories ? [...products, ...devProducts] : products;
  // Filtering happens on the finished rows, which carry over testerOnly from their category.
  const rows = buildAddProductsList(categories, t).filter(({ testerOnly }) => isTester || !testerOnly);

  return (
    <CatalogueList question={t("productRelated:SELECT_PRODUCT_TITLE")}>
      {rows.map(({ productId, name, shortDescription, avatar_url, realCat }) => (
        <ListItem
          key={`${realCat} ${productId}`}
          title={name}
          subtitle={shortDescription}
          leftAvatar={{ source: avatar_url }}
          productType={productId}
          realCat={realCat}
          containerStyle={{ backgroundColor: getBgColor({ theme, productId: realCat ?? productId }) }}
          onPress={() => selectProduct(choiceOfRow({ productId, realCat }, categories))}
        />
      ))}
    </CatalogueList>
  );
}
