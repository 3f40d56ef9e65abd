import { commandDevice } from "@/cloud/commands/commandDevice";
import type { RecordId } from "@/records/types";
import { aspectArguments } from "../tellThermostat";
import { sendChosenSetpoint } from "./chooseSetpoint";

/** No week is sent along with "auto", because the thermostat may have learned a calendar of its own. */
export function chooseMode(id: RecordId, mode: string): Promise<boolean> {
  sendChosenSetpoint(id);
  return commandDevice({
    id,
    action: "SET",
    fields: { mArgs: aspectArguments("mode", mode) },
    expected: { mode },
  });
}
