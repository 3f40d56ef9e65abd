import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Band } from "../page/Band";
import { HeaderWithBack, type HeaderWithBackProps } from "./HeaderWithBack";

interface PageHeaderProps extends HeaderWithBackProps {
  style?: StyleProp<ViewStyle>;
}

/** How a page begins: its title in the middle, the arrow back before it, its own buttons behind it. */
export const PageHeader = ({ style, ...header }: PageHeaderProps) => (
  <Band style={[styles.header, style]}>
    <HeaderWithBack centered backSVG noShadow {...header} />
  </Band>
);

const styles = StyleSheet.create({
  header: { minHeight: 84, justifyContent: "center" },
});
