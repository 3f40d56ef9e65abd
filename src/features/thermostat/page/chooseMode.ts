import { commandDevice } from "@/cloud/commands/commandDevice";
import type { RecordId } from "@/records/types";
import { aspectArguments } from "../tellThermostat";
import { sendChosenSetpoint } from "./chooseSetpoint";

/** In "auto" it goes on by the calendar that it has, which may be one that it has learned. */
export function chooseMode(id: RecordId, mode: string): Promise<boolean> {
  sendChosenSetpoint(id);
  return commandDevice({
    id,
    action: "SET",
    fields: { mArgs: aspectArguments("mode", mode) },
    expected: { mode },
  });
}
