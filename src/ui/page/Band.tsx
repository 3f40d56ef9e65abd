import { createContext, useContext } from "react";
import { ScrollView, type ScrollViewProps, View, type ViewProps } from "react-native";

/** What lies between the window's edge and the column in which a page's content stands, in px. */
export const PageMargin = createContext(0);
export const usePageMargin = () => useContext(PageMargin);

/** A part of a page with a ground of its own: the ground runs from edge to edge, the content keeps to the column. */
export function Band({ style, ...props }: ViewProps) {
  const margin = usePageMargin();
  return <View {...props} style={[style, { marginHorizontal: -margin, paddingHorizontal: margin }]} />;
}

/** A scrolling page body in which bands may lie. */
export function BandScroll({ style, contentContainerStyle, ...props }: ScrollViewProps) {
  const margin = usePageMargin();
  return (
    <ScrollView
      {...props}
      style={[style, { marginHorizontal: -margin }]}
      contentContainerStyle={[contentContainerStyle, { paddingHorizontal: margin }]}
    />
  );
}
