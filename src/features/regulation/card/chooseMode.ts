import { takeBack } from "@/capabilities/scheduling";
import { commandDevice } from "@/cloud/commands/commandDevice";
import { readHeaterIds } from "@/device/heat/drivers";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";

/** Tells a regulation how to heat. One that was off has its heaters to itself again. */
export function chooseMode(id: RecordId, action: string): Promise<boolean> {
  const tell = () => commandDevice({ id, action, about: "__th_mode" });
  const { statusDictionary, parameters } = getObjectById(appState(), id) ?? {};
  if (statusDictionary?.status !== "off" || action === "OFF") return tell();
  return takeBack(readHeaterIds(parametersArrayToObject(parameters).heater_ids), tell);
}
