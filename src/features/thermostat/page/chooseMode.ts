import { takeBack } from "@/capabilities/scheduling";
import { commandDevice } from "@/cloud/commands/commandDevice";
import { watchWishes } from "@/cloud/commands/sendInTurn";
import { heatersUnder } from "@/device/heat/drivers";
import type { RecordId } from "@/records/types";
import { followSave } from "@/shell/followSave";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { keepShownWeek } from "../saveThermostat";
import { aspectArguments } from "../tellThermostat";
import { sendChosenSetpoint } from "./chooseSetpoint";

/** Until the week is saved that "auto" is to follow, another mode may be chosen, also after the page has gone. */
export async function chooseMode(id: RecordId, mode: string) {
  sendChosenSetpoint(id);
  const hasNewWish = watchWishes({ id, about: "mode" });
  if (mode === "auto" && !(await followSave(id, keepShownWeek(id)))) return;
  if (hasNewWish()) return;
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
