import {
  convertThermostatToSchedule,
  saveSchedulesOnServer,
  takeOverHeaters,
  thermostatDefaultProg,
} from "@/capabilities/scheduling";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { i18n } from "@/i18n";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { tellFailure } from "@/shell/tellFailure";
import { hasSetpoint, type RegulationParts } from "./updateRegulation";

async function create(
  name: string,
  { probe, heaters, delay }: RegulationParts,
): Promise<RecordId | undefined> {
  const control = hasSetpoint(probe) && probe;
  const result = await Api.createThermostatApplication(name, probe, control, heaters.map(String), delay);
  if (succeeded(result) && "id" in result) return result.id;
  const reason = result && "errMsg" in result ? result.errMsg : undefined;
  if (reason === "object_exists") showToast(i18n.t("addProduct:OBJECT_HAS_SAME_NAME", { name }));
  else if (reason) showToast(i18n.t("thermostat:CREATION_ERROR_GENERIC"));
  else tellFailure();
  return undefined;
}

/** Creates a regulation that heats by the default week. Resolves to its id, or to `undefined` after telling why not. */
export async function createRegulation(name: string, parts: RegulationParts): Promise<RecordId | undefined> {
  const id = await takeOverHeaters(parts.heaters, () => create(name, parts));
  if (id === undefined) return undefined;
  await Api.refreshOrAddObject(id);
  // Not awaited, because without a programme the regulation heats by the same week.
  saveSchedulesOnServer(id, "kavela_thermostat", convertThermostatToSchedule(id, thermostatDefaultProg));
  return id;
}
