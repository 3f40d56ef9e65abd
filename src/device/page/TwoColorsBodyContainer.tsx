import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "@/theme";
import { Band, LastBand, P, TextTheme } from "@/ui";

interface TwoColorsBodyContainerProps {
  top?: ReactNode;
  bottom?: ReactNode;
  /** Black texts in place of white ones. */
  lightStyle?: boolean;
}

/** A details page with a white panel over a black body. */
export function TwoColorsBodyContainer({
  top = <P>no Top</P>,
  bottom = <P>no Bottom</P>,
  lightStyle,
}: TwoColorsBodyContainerProps) {
  return (
    <TextTheme textColor={lightStyle ? colors.black : colors.white}>
      <LastBand style={styles.page}>
        <Band style={styles.top}>{top}</Band>
        <View style={styles.body}>{bottom}</View>
      </LastBand>
    </TextTheme>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  top: {
    minHeight: 120,
    alignItems: "center",
    backgroundColor: colors.white,
    borderBottomLeftRadius: 32,
    borderBottomRightRadius: 32,
  },
  body: { flex: 1 },
});
