import { products } from "@/config/catalogue/categories";
import { categoryIndex } from "@/config/catalogue/categoryIndex";
import { productByCommercialName } from "@/config/products";
import type { Palette } from "./";

interface TileColorRequest {
  theme: Palette;
  /** A product id or a category's name. */
  productId?: string;
  /** The type under which a device is shown. */
  typeName?: string;
}

const categoryOf = categoryIndex(products);

/** The first product of each record type. */
const productOfType = new Map<string, string>();
for (const [product, { typeName }] of Object.entries(productByCommercialName)) {
  if (typeName && !productOfType.has(typeName)) productOfType.set(typeName, product);
}

/** The tile colour of a product, in the catalogue and on the dashboard's cards. */
export function getBgColor({ theme, productId, typeName = "" }: TileColorRequest): string {
  const key = productId || productOfType.get(typeName) || typeName;
  const color = categoryOf.get(key)?.tileColor ?? "#EEE";
  const themeColor = (theme as Record<string, string | undefined>)[color];
  return themeColor || (color.startsWith("#") ? color : "#CCCCCC");
}
