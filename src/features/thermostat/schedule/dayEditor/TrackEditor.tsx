import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { space } from "@/theme";
import { MonSlider } from "./MonSlider";
import { RangeConfig } from "./RangeConfig";
import type { EditedTrack } from "./useTrack";

interface TrackEditorProps {
  track: EditedTrack;
  /** The modes that a range can be given, if not the usual ones. */
  modes?: readonly string[];
  /** Gives the track opaque knobs, and no hours below. */
  isSample?: boolean;
  children?: ReactNode;
}

/** A day on its track, and the buttons for the selected range. */
export function TrackEditor({ track, modes, isSample, children }: TrackEditorProps) {
  const isLow = useWindowDimensions().height < 400;
  const { selected } = track;
  return (
    <ScrollView contentContainerStyle={[styles.body, isLow && styles.lowBody]}>
      <MonSlider {...track} isSample={isSample} />
      <View style={styles.config}>
        {selected >= 0 && (
          <RangeConfig
            modes={modes}
            status={track.modes[selected] ?? ""}
            setMode={track.setMode}
            split={track.split}
            remove={track.remove}
            count={track.modes.length}
          />
        )}
      </View>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Room for the time that stands above a dragged knob.
  body: { flexGrow: 1, alignItems: "center", paddingTop: 80, paddingBottom: space.l, gap: space.s },
  lowBody: { paddingTop: 52 },
  config: { minHeight: 60, justifyContent: "center" },
});
