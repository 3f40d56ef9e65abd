import { phoneOS } from "@/platform/phoneOS";

type Cut = "Regular" | "SemiBold" | "Bold" | "Italic" | "BoldItalic";

/** On Android each cut is a family of its own; on iOS one family carries them all, told apart by weight. */
function family(cut: Cut): string {
  return phoneOS() === "ios" ? "Source Sans Pro" : `SourceSansPro-${cut}`;
}

export const regularFamily = family("Regular");
export const semiBoldFamily = family("SemiBold");
export const boldFamily = family("Bold");
export const italicFamily = family("Italic");
export const boldItalicFamily = family("BoldItalic");
