import { findEntry } from "@/config/findEntry";
import type { ObjectView } from "./useObject";

/** The types under which applications are shown, by their name or id. */
const applicationTypes: Record<string, string> = {
  kavela_thermostat: "KavelaThermostat",
  Thermostat: "Thermostat",
};

/** The type under which a device is shown, which may differ from the one that the cloud stores. */
export function getTypeNameMapped(
  { widgetReferenceDatas, objectDatas, statuses }: ObjectView,
  getObjectMapped: (typeName: string) => string,
): string | undefined {
  const typeName = widgetReferenceDatas?.typeName;
  if (typeName === undefined) return undefined;
  const applicationType =
    typeName === "application"
      ? findEntry(applicationTypes, objectDatas?.appName, String(statuses?.__app_id))
      : undefined;
  return applicationType ?? getObjectMapped(typeName);
}
