import type { ProductCategory } from "./categories";

/** Finds a category by its own name or by one of its products; a later category wins. */
export function categoryIndex(categories: Iterable<ProductCategory>): ReadonlyMap<string, ProductCategory> {
  const index = new Map<string, ProductCategory>();
  for (const category of categories) {
    for (const device of category.devices) index.set(device, category);
    index.set(category.name, category);
  }
  return index;
}
