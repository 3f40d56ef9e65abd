import { commandDevice } from "@/cloud/commands/commandDevice";
import { watchWishes } from "@/cloud/commands/sendInTurn";
import type { RecordId } from "@/records/types";
import { followSave } from "@/shell/followSave";
import { keepShownWeek } from "../saveThermostat";
import { aspectArguments } from "../tellThermostat";
import { sendChosenSetpoint } from "./chooseSetpoint";

/** Until the week is saved that "auto" is to follow, another mode may be chosen, also after the page has gone. */
export async function chooseMode(id: RecordId, mode: string) {
  sendChosenSetpoint(id);
  const hasNewWish = watchWishes({ id, about: "mode" });
  if (mode === "auto" && !(await followSave(id, keepShownWeek(id)))) return;
  if (hasNewWish()) return;
  await commandDevice({
    id,
    action: "SET",
    fields: { mArgs: aspectArguments("mode", mode) },
    expected: { mode },
  });
}
