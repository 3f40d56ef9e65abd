import { lightPalette } from "./lightPalette";

export type ColorKey = keyof typeof lightPalette;

/** Pages may add keys of their own. */
export type Palette = Readonly<Record<ColorKey, string>> & { [key: string]: string | undefined };

export const palettes: Palette[] = [lightPalette];
