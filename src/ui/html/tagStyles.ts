import type { TextStyle } from "react-native";
import { colors } from "@/theme";

/** The app's text styles for the tags in an `HTMLText`. */
export interface HTMLBaseStyle {
  p?: TextStyle;
  b?: TextStyle;
  bold?: TextStyle;
  i?: TextStyle;
}

export type TagStyles = Readonly<Record<string, TextStyle | undefined>>;

let sheet: TagStyles | undefined;

/** Sets the look of every `HTMLText`. Has to be called before the first screen is drawn. */
export function initHTMLText({ p, b, bold, i }: HTMLBaseStyle) {
  sheet = {
    p,
    center: { textAlign: "center" },
    b: b ?? { fontWeight: "bold" },
    strong: bold ?? { fontWeight: "bold" },
    i,
    a: { color: colors.blue },
  };
}

export function tagStyles(): TagStyles | undefined {
  return sheet;
}
