import { memo } from "react";
import { StyleSheet } from "react-native";
import { pictograms } from "@/icons";
import { PressArea } from "../press/PressArea";

interface RightChevronProps {
  callback?: () => void;
  color?: string;
  accessibilityLabel?: string;
}

/** The chevron at the right end of a list row. */
export const RightChevron = memo(function RightChevron({
  callback,
  color = "black",
  accessibilityLabel,
}: RightChevronProps) {
  return (
    <PressArea
      accessibilityLabel={accessibilityLabel}
      onPress={() => callback?.()}
      reach={12}
      style={styles.box}
    >
      <pictograms.chevronRight color={color} size={30} />
    </PressArea>
  );
});

const styles = StyleSheet.create({
  box: { width: 20, alignItems: "center" },
});
