import { StyleSheet, Text as SystemText, type TextProps } from "react-native";
import { brandConfig } from "@/config/brandConfig";

const { brandFont } = StyleSheet.create({ brandFont: { fontFamily: brandConfig.fontName } });

/**
 * The one text element of the app: brand font unless the caller's style names another, and no scaling
 * by the phone's font-size setting.
 */
export function Text({ style, ...props }: TextProps) {
  return <SystemText allowFontScaling={false} {...props} style={[brandFont, style]} />;
}
