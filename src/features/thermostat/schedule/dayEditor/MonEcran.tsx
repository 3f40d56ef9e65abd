import { StyleSheet, View } from "react-native";
import { timeSlotsToAppFormat } from "../../week/timeSlots";
import { MonSlider } from "./MonSlider";
import { RangeConfig } from "./RangeConfig";
import { useTrack } from "./useTrack";

const slot = (hstart: number, hstop: number, mode: string) => ({
  ...{ day: 1, hstart, mstart: 0, hstop, mstop: 0 },
  mode,
});

const [sampleDay = []] = timeSlotsToAppFormat([
  slot(0, 6, "NIGHT"),
  slot(6, 8, "ECO"),
  slot(8, 17, "COMFORT"),
  slot(17, 22, "ECO"),
  slot(22, 24, "NIGHT"),
]);

const modes = ["night", "eco", "comfort", "frost_free"];

/** The day editor on a sample day, in the modes of a new thermostat. It saves nothing. */
export function MonEcran() {
  const track = useTrack(sampleDay);
  const { selected } = track;
  return (
    <View style={styles.editor}>
      <MonSlider {...track} hasRulers={false} />
      {selected >= 0 && (
        <RangeConfig
          modes={modes}
          status={track.modes[selected] ?? ""}
          setMode={track.setMode}
          split={track.split}
          remove={track.modes.length > 1 ? track.remove : undefined}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The time over a dragged knob stands above the track.
  editor: { alignItems: "center", gap: 16, paddingTop: 52 },
});
