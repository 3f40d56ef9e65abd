import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Band } from "../page/Band";
import { HeaderWithBack, type HeaderWithBackProps } from "./HeaderWithBack";

interface PageHeaderProps extends HeaderWithBackProps {
  style?: StyleProp<ViewStyle>;
}

/** The header of most pages: the back arrow, the title in the middle, and the page's own buttons. */
export const PageHeader = ({ style, ...header }: PageHeaderProps) => (
  <Band style={[styles.header, style]}>
    <HeaderWithBack centered backSVG noShadow {...header} />
  </Band>
);

const styles = StyleSheet.create({
  header: { minHeight: 84, justifyContent: "center" },
});
