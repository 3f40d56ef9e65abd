import { StyleSheet } from "react-native";

/** Titles of the older password pages. */
export const TextStyles = StyleSheet.create({
  authTitles: { fontSize: 20, fontWeight: "bold" },
  authSubtitles: { fontSize: 20, fontWeight: "100", textTransform: "capitalize" },
});
