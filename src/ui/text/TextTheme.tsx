import { createContext, type ReactNode, useContext, useMemo } from "react";
import type { ColorValue, TextStyle } from "react-native";

interface TextThemeValue {
  textColor?: ColorValue;
  textAlign?: TextStyle["textAlign"];
}

const TextThemeContext = createContext<TextThemeValue>({});

interface TextThemeProps extends TextThemeValue {
  children: ReactNode;
}

/** Colour and alignment of every text element below, as a dark card needs them. */
export function TextTheme({ textColor, textAlign, children }: TextThemeProps) {
  const value = useMemo(() => ({ textColor, textAlign }), [textColor, textAlign]);
  return <TextThemeContext.Provider value={value}>{children}</TextThemeContext.Provider>;
}

export function useTextTheme(): TextThemeValue {
  return useContext(TextThemeContext);
}
