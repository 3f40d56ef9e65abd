import { lightPalette } from "./lightPalette";

export type ColorKey = keyof typeof lightPalette;

/** A palette may lack a key: the component that asks then applies a fallback of its own. */
export type Palette = { key: string } & { [K in ColorKey]?: string } & { [key: string]: string | undefined };

export const palettes: Palette[] = [lightPalette];
