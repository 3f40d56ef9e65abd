import { useTurnableScreen } from "@/shell/useTurnableScreen";
import { timeSlotsToAppFormat } from "../../week/timeSlots";
import { DayPage } from "./DayPage";
import { TrackEditor } from "./TrackEditor";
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
  useTurnableScreen(true);
  return (
    <DayPage title="MONDAY 3">
      <TrackEditor track={useTrack(sampleDay)} modes={modes} isSample />
    </DayPage>
  );
}
