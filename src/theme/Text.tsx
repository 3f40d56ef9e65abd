import { StyleSheet, Text as SystemText, type TextProps } from "react-native";
import { brandConfig } from "@/config/brandConfig";

const { brandFont } = StyleSheet.create({ brandFont: { fontFamily: brandConfig.fontName } });

interface KeyEvent {
  key: string;
  currentTarget: { click?: () => void };
}

/** Browsers follow a link on Enter only where it is an element of their own. */
const followOnEnter = {
  onKeyDown: ({ key, currentTarget }: KeyEvent) => {
    if (key === "Enter") currentTarget.click?.();
  },
};

/**
 * The one text element of the app: brand font unless the caller's style names another, and no scaling
 * by the phone's font-size setting.
 */
export function Text({ style, ...props }: TextProps) {
  const keys = props.role === "link" && followOnEnter;
  return <SystemText allowFontScaling={false} {...keys} {...props} style={[brandFont, style]} />;
}
