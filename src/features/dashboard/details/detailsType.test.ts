import { getTypeNameMapped } from "@/device/displayType";
import type { ObjectView } from "@/device/useObject";
import type { StoredObject } from "@/records/types";
import { fallbackObjectsMap, mapObjectType } from "@/shell/objectsMap";
import { detailsType } from "./detailsType";

const toAppType = (typeName: string) => mapObjectType(fallbackObjectsMap, typeName);

test.each<[string, Partial<StoredObject>, string, string]>([
  ["a type of its own", { typeName: "KavelaLight" }, "KavelaLight", "KavelaLight"],
  ["a server type", { typeName: "EzspHeater" }, "KavelaHeater", "KavelaHeater"],
  [
    "an application with a name of its own",
    {
      typeName: "application",
      appName: "Régulation_de_température",
      statusDictionary: { __app_id: "kavela_thermostat" },
    },
    "KavelaThermostat",
    "kavela_thermostat",
  ],
  [
    "an application known by name",
    { typeName: "application", appName: "Thermostat" },
    "Thermostat",
    "Thermostat",
  ],
])("%s finds its card and its details", (_, fields, displayType, detailsKey) => {
  const record = { statusDictionary: {}, ...fields } as StoredObject;
  const view = { objectDatas: record, widgetReferenceDatas: record, statuses: record.statusDictionary };
  expect(getTypeNameMapped(view as ObjectView, toAppType)).toBe(displayType);
  expect(detailsType(record, undefined, toAppType)).toBe(detailsKey);
});

test("a group and a disguised device find the details of what they show", () => {
  const group = { typeName: "composite", uniType: "LightEzsp" } as StoredObject;
  expect(detailsType(group, undefined, toAppType)).toBe("KavelaLight");
  const plug = { typeName: "KavelaPlugIn" } as StoredObject;
  expect(detailsType(plug, "KavelaHeater", toAppType)).toBe("KavelaHeater");
});
