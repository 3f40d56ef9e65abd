import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { leftArrowPictogram, lockPictogram, type Pictogram, rightArrowPictogram } from "@/icons";

export interface SlideAction {
  icon: Pictogram;
}

interface SlideTrackProps {
  actions: readonly SlideAction[];
  centerImage?: ReactNode;
  height: number;
}

function drawing(Icon?: Pictogram): ReactNode {
  return Icon && <Icon size={16} />;
}

/** The pill under the thumb, with its row of five pictograms. */
export function SlideTrack({ actions, centerImage = drawing(rightArrowPictogram), height }: SlideTrackProps) {
  const [start, end] = [drawing(actions[0]?.icon), drawing(actions.at(-1)?.icon)];
  const cells =
    actions.length === 2
      ? [start, null, centerImage, null, end]
      : [start, drawing(leftArrowPictogram), drawing(lockPictogram), drawing(rightArrowPictogram), end];
  return (
    <View style={styles.holder} pointerEvents="none">
      <View style={[styles.track, { height, borderRadius: height / 2 }]}>
        {cells.map((cell, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the cells never change places.
          <View key={index} style={styles.cell}>
            {cell}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { ...StyleSheet.absoluteFill, justifyContent: "center" },
  track: { flexDirection: "row", alignItems: "center", backgroundColor: "#FFFFFF" },
  cell: { flex: 1, height: 16, alignItems: "center", justifyContent: "center" },
});
