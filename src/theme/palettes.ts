import { lightPalette } from "./lightPalette";

export type ColorKey = keyof typeof lightPalette;

/** A page may add keys of its own for what stands in it. */
export type Palette = Readonly<Record<ColorKey, string>> & { [key: string]: string | undefined };

export const palettes: Palette[] = [lightPalette];
