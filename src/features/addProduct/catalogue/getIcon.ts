/*
 * Finds the category that a name or product id belongs to and draws its icon in the theme's
 * colour.
 */
import { categories, devCategories } from "@/config/catalogue/categories";
import { categoryIndex } from "@/config/catalogue/categoryIndex";
import type { Palette } from "@/theme";
import { colors } from "@/theme";
import { getIcon as drawCategoryIcon } from "./categoryIcons/getIcon";

/**
 * Built once, when the module loads. Where both tables have the same key, the entry of
 * devCategories replaces the other.
 */
const categoryOf = categoryIndex(Object.values({ ...categories, ...devCategories }));

/** The icon of a category, by its name or by one of its products. */
export function getIcon(id: string, theme: Palette) {
  const category = categoryOf.get(id);
  if (!category) return null;
  const { icon, iconColor } = category;
  // A value such as "#102030" is used directly; other values are looked up as a key of the theme,
  // and an unknown key ends in black.
  const color = iconColor.startsWith("#") ? iconColor : (theme as Record<string, string>)[iconColor];
  return drawCategoryIcon({ icon, color: color ?? colors.black });
}
