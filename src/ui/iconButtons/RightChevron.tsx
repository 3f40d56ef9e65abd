import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import { colors } from "@/theme";
import { PressArea } from "../press/PressArea";

interface RightChevronProps {
  /** Without it the chevron only points: the row itself takes the press. */
  callback?: () => void;
  color?: string;
  accessibilityLabel?: string;
}

/** The chevron at the right end of a list row. */
export const RightChevron = memo(function RightChevron({
  callback,
  color = colors.black,
  accessibilityLabel,
}: RightChevronProps) {
  const chevron = <pictograms.chevronRight color={color} size={30} />;
  if (!callback) return <View style={styles.box}>{chevron}</View>;
  return (
    <PressArea accessibilityLabel={accessibilityLabel} onPress={callback} reach={12} style={styles.box}>
      {chevron}
    </PressArea>
  );
});

const styles = StyleSheet.create({
  // The icon is wider than the box: its blank right side sticks out, so that the chevron ends where the row does.
  box: { width: 20 },
});
