import { AppConfig, fillTemplate } from "./AppConfig";
import { findStatusImage } from "./iconSets";
import {
  bluetoothPairing,
  getModeIcon,
  getModeLabel,
  getProductExtras,
  heaterFamilyPrograms,
  objectPairingInfos,
} from "./products";

test("a scheduler task's name is made from its template", () => {
  const { schedulerTaskName } = AppConfig.COMMON_STRINGS;
  const values = { taskType: "Schedule", taskName: "Default", objectId: 12 };
  expect(fillTemplate(schedulerTaskName, { ...values, hidden: "__" })).toBe("__Task-Schedule-Default-12");
  expect(fillTemplate(schedulerTaskName, { ...values, hidden: "" })).toBe("Task-Schedule-Default-12");
  expect(fillTemplate(schedulerTaskName, values)).toBe("{{hidden}}Task-Schedule-Default-12");
});

test.each([
  ["KavelaPlugIn", "status", "status_on_off", "on", "KavelaPlug_on.svg"],
  ["KavelaPlugIn", "status", "status_on_off", "off", undefined],
  ["Other", "status", "status_on_off", "off", "min_light_off.svg"],
  ["Other", "permit_join", "permit_join", 600, "padlock_open.png"],
  ["Other", "permit_join", "permit_join", "90", undefined],
  ["Other", "wind", "wind_direction", "OSO", "wind_direction_WSW.svg"],
  ["Other", "s", "programmator-2.1.10_statusz1", "ON", "getfile?appImg=50/statusz1/ON.png"],
  ["Other", "s", "Alarme-3.0.1_status", "Arrêt", "getfile?appImg=249784/status/Arrêt.svg"],
  ["Other", "s", "programmator-2.1.10___mode", "off", undefined],
  ["Other", "s", "constructor", "name", undefined],
])("type %s, status %s, icon set %s: the picture of %j is %s", (typeName, status, iconSet, value, image) => {
  expect(findStatusImage(typeName, { status, iconSet }, value)).toBe(image);
});

test.each([
  ["Borvane", { showConfig: true, noLevel2: true }],
  ["KavelaModuleShutter", {}],
  ["Glimmerdor", { noLevel2: true, showConfig: true, noHeader: true }],
  ["Orbelle_482350", { noLevel2: true, showConfig: true }],
  ["KavelaVDP", undefined],
  ["toString", undefined],
])("cards of type %s have the extras %j", (typeName, extras) => {
  expect(getProductExtras(typeName)).toEqual(extras);
});

test("each product that pairs over Bluetooth has a board name of its own, by which it is found", () => {
  const boards = Object.values(objectPairingInfos).filter(({ pairing }) => pairing === "bluetooth");
  expect(Object.values(bluetoothPairing)).toEqual(boards);
  expect(bluetoothPairing["QVN-438102"]).toMatchObject({ typeName: "Borvane", subType: "sliding" });
});

test.each([
  ["KavelaWirePilot", "frost-free", "scenarios:THERMOSTAT_MODE_FROSTFREE", "KavelaWirePilotFrostFree.svg"],
  ["KavelaWirePilot", "frost_free", "unknown", "empty.svg"],
  ["KavelaBoiler", "eco", "unknown", "empty.svg"],
  ["kavela_thermostat", "boost", "scenarios:THERMOSTAT_MODE_BOOST", "KavelaThermostatBoost.svg"],
  ["constructor", "name", "unknown", "empty.svg"],
])("for a %s, the mode %s has the text %s and the icon %s", (family, mode, label, icon) => {
  expect([getModeLabel(family, mode), getModeIcon(family, mode)]).toEqual([label, icon]);
});

test("default weeks cover each day without a gap", () => {
  for (const { defaultSchedule } of Object.values(heaterFamilyPrograms)) {
    expect(defaultSchedule).toHaveLength(7);
    for (const ranges of defaultSchedule) {
      expect(["00:00", ...ranges.map(({ end }) => end)]).toEqual([
        ...ranges.map(({ start }) => start),
        "24:00",
      ]);
    }
  }
});
