import { StyleSheet } from "react-native";
import { fontSizes } from "@/theme";

/** Titles of the older password pages. */
export const TextStyles = StyleSheet.create({
  authTitles: { fontSize: fontSizes.title, fontWeight: "bold" },
  authSubtitles: { fontSize: fontSizes.title, fontWeight: "100", textTransform: "capitalize" },
});
