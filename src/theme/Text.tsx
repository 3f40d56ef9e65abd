import { createContext, useContext } from "react";
import { StyleSheet, Text as SystemText, type TextProps } from "react-native";
import { brandConfig } from "@/config/brandConfig";
import { isMeant } from "@/platform/press";

const { brandFont, ink } = StyleSheet.create({
  brandFont: { fontFamily: brandConfig.fontName },
  // Without a colour, phones in dark mode write in white.
  ink: { color: "#000000" },
});

/** A text within a text has the colour of the one around it. */
const IsWithinText = createContext(false);

interface KeyEvent {
  key: string;
  currentTarget: { click?: () => void };
}

/** Browsers follow a link on Enter only if it is an `<a>` element. */
const followOnEnter = {
  onKeyDown: ({ key, currentTarget }: KeyEvent) => {
    if (key === "Enter") currentTarget.click?.();
  },
};

/**
 * The one text element of the app: brand font and black unless the caller's style names others, and no scaling by the
 * phone's font-size setting.
 */
export function Text({ style, onPress, ...props }: TextProps) {
  const keys = props.role === "link" && followOnEnter;
  const isWithin = useContext(IsWithinText);
  const text = (
    <SystemText
      allowFontScaling={false}
      {...keys}
      {...props}
      onPress={onPress && ((event) => isMeant(event) && onPress(event))}
      style={[brandFont, !isWithin && ink, style]}
    />
  );
  return isWithin ? text : <IsWithinText value={true}>{text}</IsWithinText>;
}
