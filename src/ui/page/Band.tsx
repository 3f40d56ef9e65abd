import { createContext, useContext } from "react";
import { ScrollView, type ScrollViewProps, View, type ViewProps } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** The space between the window's edge and the column that holds a page's content, in px. */
export const PageMargin = createContext(0);
export const usePageMargin = () => useContext(PageMargin);

/** A part of a page with its own background, which runs from edge to edge. The content stays in the page's column. */
export function Band({ style, ...props }: ViewProps) {
  const margin = usePageMargin();
  return <View {...props} style={[style, { marginHorizontal: -margin, paddingHorizontal: margin }]} />;
}

/** How much of the lower end of a page's body the phone's own bar covers, in px. */
const FootRoom = createContext(0);

/** The band that ends a page's body. Its background reaches down behind the phone's own bar, too. */
export function LastBand({ style, ...props }: ViewProps) {
  const foot = useContext(FootRoom);
  return <Band {...props} style={[style, { marginBottom: -foot, paddingBottom: foot }]} />;
}

interface BandScrollProps extends ScrollViewProps {
  /** The body reaches down behind the phone's own bar. */
  reachesDown?: boolean;
}

/** A scrolling page body in which bands may lie. */
export function BandScroll({ reachesDown, style, contentContainerStyle, ...props }: BandScrollProps) {
  const margin = usePageMargin();
  const { bottom } = useSafeAreaInsets();
  const foot = reachesDown ? bottom : 0;
  return (
    <FootRoom value={foot}>
      <ScrollView
        {...props}
        style={[style, { marginHorizontal: -margin }]}
        contentContainerStyle={[contentContainerStyle, { paddingHorizontal: margin, paddingBottom: foot }]}
      />
    </FootRoom>
  );
}
