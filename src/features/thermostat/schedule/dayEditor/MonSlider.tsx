/*
 * Draws an edited day as a horizontal track: a coloured block for each range, a knob at each start
 * except the first, which stays at midnight, and a label with the time during a drag. Blocks,
 * knobs and label take their positions from the shared value `starts`, so they follow a finger
 * without a render of this component. The texts for accessibility use `settled`, which changes
 * when a drag ends. The knobs write the index of the one being dragged to `held`, and the label
 * reads it.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { useTheme } from "@/theme";
import { blockColor } from "../../modes";
import { DAY_LENGTH, toTime } from "../../week/dayRanges";
import { PopLabel } from "./PopLabel";
import { Block, KNOB, Knob } from "./Range";
import { Rulers } from "./Rulers";
import { endOf } from "./track";
import type { EditedTrack } from "./useTrack";

/** The length of 24 hours, in px. It is shorter in a narrow window. */
const WIDTH = 560;
const MARGIN = 16;

interface MonSliderProps extends EditedTrack {
  /** Gives the track opaque knobs, and no hours below. */
  isSample?: boolean;
}

/** A day as a row of blocks, with a knob where one ends and the next begins. */
export function MonSlider({ isSample, ...track }: MonSliderProps) {
  const { modes, starts, settled, selected, select, settle, move } = track;
  const { t } = useTranslation();
  const { theme } = useTheme();
  const window = useWindowDimensions();
  // One value for the whole row, because a drag may pass from the touched knob to another one in
  // the same place. It is -1 while no knob is held.
  const held = useSharedValue(-1);
  // The row is one knob wider than the day, as half a knob hangs over at midnight on either side.
  // A window of 400 px leaves 400 - 40 - 32 = 328 px for the 24 hours.
  const width = Math.min(WIDTH, window.width - KNOB - 2 * MARGIN);
  const scale = width / DAY_LENGTH;

  const colorOf = (mode?: string) => blockColor(theme, mode?.toUpperCase());
  const nameOf = (mode: string) => t(`statuses:${mode.toLowerCase()}`);
  // Splitting a range can leave half minutes, so 7.5 is rounded to 8 before it is written.
  const timeOf = (minutes = 0) => toTime(Math.round(minutes));
  const last = modes.length - 1;
  // A circle at either end of the track, in the colour of the first or last range. The blocks
  // start half a knob further in and are drawn later, so just the outer half shows as a round end.
  const cap = (index: number) => [
    styles.cap,
    { backgroundColor: colorOf(modes[index]) },
    selected === index && styles.selected,
  ];
  return (
    <View style={{ width: width + KNOB }}>
      <View style={styles.track}>
        <View style={[cap(0), styles.left]} />
        <View style={[cap(last), styles.right]} />
        {modes.map((mode, index) => (
          <Block
            // biome-ignore lint/suspicious/noArrayIndexKey: a range is known by its place.
            key={index}
            index={index}
            starts={starts}
            scale={scale}
            color={colorOf(mode)}
            isSelected={selected === index}
            onSelect={select}
            accessibilityLabel={`${timeOf(settled[index])}-${timeOf(endOf(settled, index))} ${nameOf(mode)}`}
          />
        ))}
        {modes.slice(1).map((mode, at) => (
          <Knob
            // biome-ignore lint/suspicious/noArrayIndexKey: a range is known by its place.
            key={at}
            index={at + 1}
            starts={starts}
            scale={scale}
            held={held}
            settled={settled[at + 1] ?? 0}
            settle={settle}
            move={move}
            onSelect={select}
            accessibilityLabel={nameOf(mode)}
            isOpaque={isSample}
          />
        ))}
        <PopLabel starts={starts} held={held} scale={scale} />
      </View>
      {!isSample && (
        <View style={styles.ruler}>
          <Rulers width={width} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: KNOB },
  cap: { position: "absolute", width: KNOB, height: KNOB, borderRadius: KNOB / 2 },
  selected: { borderWidth: 2, borderColor: "yellow" },
  left: { left: 0 },
  right: { right: 0 },
  ruler: { marginLeft: KNOB / 2 },
});
