import { getTypeNameMapped } from "@/device/displayType";
import type { ObjectView } from "@/device/useObject";
import type { StoredObject } from "@/records/types";
import { fallbackObjectsMap, mapObjectType } from "@/shell/objectsMap";
import { detailsType } from "./detailsType";

const toAppType = (typeName: string) => mapObjectType(fallbackObjectsMap, typeName);

test.each<[string, string, string, Partial<StoredObject>]>([
  ["a type that the app knows", "KavelaLight", "KavelaLight", { typeName: "KavelaLight" }],
  ["a type that only the cloud uses", "KavelaHeater", "KavelaHeater", { typeName: "EzspHeater" }],
  [
    "an application known by its id",
    "KavelaThermostat",
    "kavela_thermostat",
    {
      typeName: "application",
      appName: "Régulation_de_température",
      statusDictionary: { __app_id: "kavela_thermostat" },
    },
  ],
  [
    "an application known by its name",
    "Thermostat",
    "Thermostat",
    { typeName: "application", appName: "Thermostat" },
  ],
])("%s has the card %s and the details %s", (_, displayType, detailsKey, fields) => {
  const record = { statusDictionary: {}, ...fields } as StoredObject;
  const view = { objectDatas: record, widgetReferenceDatas: record, statuses: record.statusDictionary };
  expect(getTypeNameMapped(view as ObjectView, toAppType)).toBe(displayType);
  expect(detailsType(record, undefined, toAppType)).toBe(detailsKey);
});

test("a group of lamps opens a lamp's details, and a plug that is shown as a heater opens a heater's", () => {
  const group = { typeName: "composite", uniType: "LightEzsp" } as StoredObject;
  expect(detailsType(group, undefined, toAppType)).toBe("KavelaLight");
  const plug = { typeName: "KavelaPlugIn" } as StoredObject;
  expect(detailsType(plug, "KavelaHeater", toAppType)).toBe("KavelaHeater");
});
