import type { Ref } from "react";
import { type ColorValue, StyleSheet, type TextProps, type TextStyle, type ViewInstance } from "react-native";
import { phoneOS } from "@/platform/phoneOS";
import { colors, fontSizes, space, Text } from "@/theme";
import { boldFamily, regularFamily, semiBoldFamily } from "../fonts/families";
import { usePageTitle } from "../page/usePageTitle";
import { useTextTheme } from "./TextTheme";

interface TextElementProps extends TextProps {
  /** Wins over the surrounding text theme. */
  color?: ColorValue;
  centered?: boolean;
}

interface LookProps extends TextElementProps {
  ref?: Ref<ViewInstance>;
  look: TextStyle;
  /** Depth of a heading, for screen readers. */
  level?: number;
  /** Takes the alignment of the surrounding text theme. */
  followsAlignment?: boolean;
}

function TextElement({ look, level, followsAlignment, color, centered, style, ...props }: LookProps) {
  const theme = useTextTheme();
  const themeAlignment = followsAlignment ? (theme.textAlign ?? "left") : undefined;
  const textAlign = centered ? "center" : themeAlignment;
  return (
    <Text
      {...(level && { role: "heading", "aria-level": level })}
      {...props}
      style={[look, { color: color ?? theme.textColor ?? colors.black }, textAlign && { textAlign }, style]}
    />
  );
}

const looks = StyleSheet.create({
  H1: { fontSize: fontSizes.page, lineHeight: 35, fontFamily: boldFamily, fontWeight: "bold" },
  H1PopUp: { fontSize: fontSizes.heading, lineHeight: 35, fontFamily: boldFamily, fontWeight: "bold" },
  H2: { fontSize: fontSizes.title, lineHeight: 27, fontFamily: boldFamily, fontWeight: "600" },
  H3: { fontSize: fontSizes.label, lineHeight: 22, fontFamily: semiBoldFamily, fontWeight: "600" },
  P: { fontSize: fontSizes.text, lineHeight: 22, fontFamily: regularFamily, fontWeight: "normal" },
  itemListTitle: {
    fontSize: fontSizes.name,
    lineHeight: 25,
    fontFamily: phoneOS() === "ios" ? "Source Sans Pro" : "Source Sans Pro_semibold",
    fontWeight: "600",
  },
  itemListDescription: { fontSize: fontSizes.text, lineHeight: 20 },
  ViewPagerStep: { fontSize: fontSizes.text, fontWeight: "bold", marginTop: space.xl, marginBottom: space.s },
});

export function H1(props: TextElementProps) {
  return (
    <TextElement ref={usePageTitle()} accessible look={looks.H1} level={1} followsAlignment {...props} />
  );
}

export function H1PopUp(props: TextElementProps) {
  return <TextElement look={looks.H1PopUp} level={1} followsAlignment {...props} />;
}

export function H2(props: TextElementProps) {
  return <TextElement look={looks.H2} level={2} {...props} />;
}

export function H3(props: TextElementProps) {
  return <TextElement look={looks.H3} level={3} {...props} />;
}

export function P(props: TextElementProps) {
  return <TextElement look={looks.P} followsAlignment {...props} />;
}

/** Title of a catalogue item. */
export function ItemListTitle(props: TextElementProps) {
  return <TextElement look={looks.itemListTitle} {...props} />;
}

export function ItemListDescription(props: TextElementProps) {
  return <TextElement look={looks.itemListDescription} {...props} />;
}

/** Caption of a pager's step. The surrounding text theme doesn't change its colour. */
export function ViewPagerStep({ color = colors.black, style, ...props }: TextElementProps) {
  return <Text {...props} style={[looks.ViewPagerStep, { color }, style]} />;
}
