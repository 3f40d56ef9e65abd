import { createContext, useContext } from "react";
import { ScrollView, type ScrollViewProps, View, type ViewProps } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** What lies between the window's edge and the column in which a page's content stands, in px. */
export const PageMargin = createContext(0);
export const usePageMargin = () => useContext(PageMargin);

/** A part of a page with a ground of its own: the ground runs from edge to edge, the content keeps to the column. */
export function Band({ style, ...props }: ViewProps) {
  const margin = usePageMargin();
  return <View {...props} style={[style, { marginHorizontal: -margin, paddingHorizontal: margin }]} />;
}

/** What the phone's own bar takes of the foot of a body that reaches down behind it, in px. */
const FootRoom = createContext(0);

/** The band that ends a page's body: its ground reaches down behind the phone's own bar, too. */
export function LastBand({ style, ...props }: ViewProps) {
  const foot = useContext(FootRoom);
  return <Band {...props} style={[style, { marginBottom: -foot, paddingBottom: foot }]} />;
}

interface BandScrollProps extends ScrollViewProps {
  /** The page leaves the room behind the phone's own bar to its body. */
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
