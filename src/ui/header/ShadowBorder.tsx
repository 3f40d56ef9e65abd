import { LinearGradient } from "expo-linear-gradient";
import { memo } from "react";
import { useTheme } from "@/theme";
import { usePageMargin } from "../page/Band";

const dark = { colors: ["#000000FF", "#33333300"], height: 15 } as const;
const light = { colors: ["#999999FF", "#FFFFFF00"], height: 10 } as const;

/** The shadow that a header throws on the page below. */
export const ShadowBorder = memo(function ShadowBorder({ themeDependency }: { themeDependency?: boolean }) {
  const { themeID } = useTheme();
  const { colors, height } = themeDependency && themeID !== "DARK" ? light : dark;
  const marginHorizontal = -usePageMargin();
  return <LinearGradient colors={colors} style={{ height, marginHorizontal }} pointerEvents="none" />;
});
