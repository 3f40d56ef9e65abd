import type { ImageSourcePropType } from "react-native";

export const drawerIcons: Readonly<Record<string, ImageSourcePropType>> = {};
