import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { leftArrowPictogram, lockPictogram, type Pictogram, rightArrowPictogram } from "@/icons";
import { colors } from "@/theme";

/** Diameter of the thumb, with the clear ring around its disc. */
export const THUMB = 72;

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

/** The pill under the thumb. Between the end stops' pictograms it shows `centerImage` or, for a third stop, a lock. */
export function SlideTrack({ actions, centerImage = drawing(rightArrowPictogram), height }: SlideTrackProps) {
  const [start, end] = [drawing(actions[0]?.icon), drawing(actions.at(-1)?.icon)];
  const hasTwoStops = actions.length === 2;
  const cells = hasTwoStops
    ? [start, centerImage, end]
    : [start, drawing(leftArrowPictogram), drawing(lockPictogram), drawing(rightArrowPictogram), end];
  return (
    <View style={styles.holder} pointerEvents="none">
      <View style={[styles.track, { height, borderRadius: height / 2 }]}>
        {cells.map((cell, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the cells never change places.
          <View key={index} style={[styles.cell, hasTwoStops ? betweenTwo[index] : styles.even]}>
            {cell}
          </View>
        ))}
      </View>
    </View>
  );
}

/** The picture between the stops stays clear of the thumb, however short the track. */
const betweenTwo = [{ width: THUMB }, { flex: 1 }, { width: 40 }];

const styles = StyleSheet.create({
  holder: { ...StyleSheet.absoluteFill, justifyContent: "center" },
  track: { flexDirection: "row", alignItems: "center", backgroundColor: colors.white },
  even: { flex: 1 },
  cell: { height: 16, alignItems: "center", justifyContent: "center" },
});
