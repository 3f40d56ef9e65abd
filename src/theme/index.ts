export { brandConfig } from "@/config/brandConfig";
export { colors, fontSizes, space } from "./looks";
export { type ColorKey, type Palette, palettes } from "./palettes";
export { Text } from "./Text";
export { ThemeContextProvider, useTheme, withTheme } from "./ThemeContext";
