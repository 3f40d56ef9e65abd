import type { ImageSourcePropType } from "react-native";

export const countryFlagImages: Readonly<Record<string, ImageSourcePropType>> = {};
