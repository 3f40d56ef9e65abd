/** The distances between things and within them, in px. Use others only where something has to fit exactly. */
export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 } as const;

export const fontSizes = {
  tiny: 11,
  small: 12,
  text: 14,
  label: 16,
  name: 18,
  title: 20,
  heading: 22,
  large: 24,
  page: 26,
  figure: 32,
  display: 40,
} as const;

/** The colours that no palette changes. Colours with a meaning, such as a failure's, are in the palettes. */
export const colors = {
  white: "#FFFFFF",
  black: "#000000",
  red: "#FF0000",
  blue: "#007AFF",
  green: "#6BC16F",
  night: "#23264A",
  indigo: "#494C6C",
  lavender: "#B5B7CD",

  slate: "#565870",
  grey: "#777777",
  greyMedium: "#999999",
  /** Lines between things. */
  greyLight: "#CCCCCC",
  /** The background of pressed elements. */
  greyPale: "#DDDDDD",
  greyFaint: "#EEEEEE",

  /** Laid over pictures and pages to darken them. */
  shadeLight: "#00000073",
  shade: "#00000099",
  /** For dark backgrounds. */
  gleam: "#FFFFFF33",
  mist: "#FFFFFFBB",
};
