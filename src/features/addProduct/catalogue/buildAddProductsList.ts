import type { TFunction } from "i18next";
import type { ProductCategory } from "@/config/catalogue/categories";
import type { IllustrationName } from "@/icons";
import { KavelaProductsImages } from "./productImages";

/** One row of a catalogue list. */
export interface AddProductListEntry {
  /** A product's id, or the name of a category with several products. */
  productId: string;
  name: string;
  shortDescription: string;
  avatar_url?: IllustrationName;
  /** The category's name, if the row stands for a category. */
  realCat?: string;
  testerOnly?: ProductCategory["testerOnly"];
}

const textsOf = (productId: string, t: TFunction) => ({
  name: t(`productKavela:${productId}_NAME`),
  shortDescription: t(`productKavela:${productId}_SHORT_DESCRIPTION`),
});

function categoryEntry(category: ProductCategory, t: TFunction): AddProductListEntry {
  const [onlyProduct, ...others] = category.devices;
  const productId = onlyProduct === undefined || others.length ? category.name : onlyProduct;
  return { productId, ...textsOf(productId, t), realCat: category.name, testerOnly: category.testerOnly };
}

/** The rows of categories, of single products, or of both. */
export function buildAddProductsList(
  items: readonly (ProductCategory | string)[],
  t: TFunction,
): AddProductListEntry[] {
  return items.map((item) =>
    typeof item === "string"
      ? { productId: item, ...textsOf(item, t), avatar_url: KavelaProductsImages[item] }
      : categoryEntry(item, t),
  );
}
