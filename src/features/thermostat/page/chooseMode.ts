import { takeBack } from "@/capabilities/scheduling";
import { commandDevice } from "@/cloud/commands/commandDevice";
import { heatersUnder } from "@/device/heat/drivers";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { aspectArguments } from "../tellThermostat";
import { sendChosenSetpoint } from "./chooseSetpoint";

/** In "auto" it goes on by the calendar that it has, which may be one that it has learned. */
export async function chooseMode(id: RecordId, mode: string) {
  sendChosenSetpoint(id);
  const tell = () =>
    commandDevice({
      id,
      action: "SET",
      fields: { mArgs: aspectArguments("mode", mode) },
      expected: { mode },
    });
  const record = getObjectById(appState(), id);
  // While it was off, its heaters may have had programmes of their own.
  const heaters = record?.statusDictionary.mode === "off" && mode !== "off" ? heatersUnder(record) : [];
  await (heaters.length ? takeBack(heaters, tell) : tell());
}
