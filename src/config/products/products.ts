import type { Product } from "./types";

/** Every product by its commercial name, in the order in which lists show them. */
export const productTable: Readonly<Record<string, Product>> = {
  "ZORV-O": {
    card: {},
    radio: { typeName: "KavelaHeater", type: "heater", subtype: "on_off", subtypeNumber: 0 },
    family: "HEATER",
    canJoinGroup: true,
  },
  "ZORV-P": {
    card: {},
    radio: { typeName: "KavelaWirePilot", type: "heater", subtype: "wire_pilot", subtypeNumber: 1 },
    family: "HEATER",
    canJoinGroup: true,
  },
  "ZORV-B": {
    card: {},
    radio: { typeName: "KavelaBoiler", type: "heater", subtype: "boiler", subtypeNumber: 2 },
    family: "HEATER",
    isFirstOfFamily: true,
    canJoinGroup: true,
  },
  "VASK-I": {
    card: {},
    radio: { typeName: "KavelaPlugIn", type: "switch", subtype: "on_off_in", subtypeNumber: 3 },
    family: "PLUG",
    relatedTypes: ["SwitchEzsp"],
    canJoinGroup: true,
    disguises: ["KavelaHeater", "KavelaLight"],
  },
  "VASK-O": {
    card: {},
    radio: { typeName: "KavelaPlugOut", type: "switch", subtype: "on_off_out", subtypeNumber: 4 },
    family: "PLUG",
    isFirstOfFamily: true,
    canJoinGroup: true,
  },
  "LUMEA-LED": {
    card: {},
    radio: { typeName: "KavelaLight", type: "light", subtype: "light_rgb", subtypeNumber: 8 },
    family: "LIGHT",
    canJoinGroup: true,
  },
  "LUMEA-2": {
    card: {},
    radio: { typeName: "Kavela2ChLight", type: "light", subtype: "2ch", subtypeNumber: 6 },
    family: "LIGHT",
    relatedTypes: ["LightEzsp"],
    canJoinGroup: true,
  },
  OSTREN: {
    typeName: "KavelaModuleShutter",
    card: {},
    radioModels: {
      "OSTREN-MICRS": {
        typeName: "KavelaModuleShutter",
        type: "shutter",
        subtype: "micrs",
        subtypeNumber: 7,
      },
      "OSTREN-MICRS2": {
        typeName: "KavelaModuleShutter",
        type: "shutter",
        subtype: "micrs2",
        subtypeNumber: 11,
      },
    },
    family: "SHUTTER",
    canJoinGroup: true,
  },
  SENTRIX: {
    card: { showConfig: true },
    radio: { typeName: "KavelaModuleGate", type: "gate", subtype: "mic2ch", subtypeNumber: 5 },
    family: "GATE",
    canJoinGroup: true,
  },
  DOORKEEPER: {
    card: {},
    radioModels: { VDP: { typeName: "KavelaVDP", type: "access", subtype: "vdp", subtypeNumber: 10 } },
    isHiddenInGroups: true,
  },
  "QR-BASIC": {
    card: {},
    radio: { typeName: "VDoorBell", type: "access", subtype: "qr_basic", subtypeNumber: 20 },
  },
  "PROBE-TEMP": {
    card: {},
    radio: { typeName: "KavelaProbe", type: "sensor", subtype: "temp_sensor", subtypeNumber: 9 },
    family: "PROBE",
    canJoinGroup: true,
    isHiddenInGroups: true,
  },
  GATE: {
    typeName: "Borvane",
    card: { showConfig: true, noLevel2: true },
    radioModels: {
      "GATE-SLIDE": { typeName: "Borvane", type: "gate", subtype: "sliding", subtypeNumber: 30 },
      "GATE-SWING": { typeName: "Borvane", type: "gate", subtype: "swing", subtypeNumber: 31 },
    },
    bluetooth: {
      name: "GATE",
      typeName: "Borvane",
      // No slip: the maker's table has it so. Nothing in the app reads it.
      type: "heater",
      subType: "",
      reference: "GATE",
      image: "MOTOR_1",
    },
    bluetoothModels: {
      "VERRIN-BATTANT": {
        name: "QVN_438101",
        typeName: "Borvane",
        type: "gate",
        subType: "swing",
        reference: "QVN-438101",
        image: "QVN_438101",
      },
      COULLISSANT: {
        name: "QVN_438102",
        typeName: "Borvane",
        type: "gate",
        subType: "sliding",
        reference: "QVN-438102",
        image: "QVN_438102",
      },
      BRAS_MOTORISE: {
        name: "QVN_438103",
        typeName: "Borvane",
        type: "gate",
        subType: "swing",
        reference: "QVN-438103",
        image: "QVN_438103",
      },
    },
  },
  WEATHER: { typeName: "WeatherSupport", card: { noLevel2: false } },
  "GATE-TO-CONNECT": { typeName: "BorvaneToConnect", card: { noLevel2: true, showConfig: true } },
  "EZSP-BOILER": {
    bluetooth: {
      name: "EZSP-BOILER",
      typeName: "EzspBoiler",
      type: "heater",
      subtype: "boiler",
      subtypeNumber: 100001,
      reference: "QVN-482341",
      image: "ezspHeater",
    },
  },
  "EZSP-WIREPILOT": {
    card: {},
    bluetooth: {
      name: "EZSP-WIREPILOT",
      typeName: "EzspWirePilot",
      type: "heater",
      subtype: "wire_pilot",
      subtypeNumber: 100002,
      reference: "QVN-482339",
      image: "ezspHeater",
    },
    canJoinGroup: true,
  },
  ORBELLE: {
    card: { noLevel2: true, showConfig: true },
    bluetooth: {
      name: "ORBELLE",
      typeName: "Orbelle_482350",
      type: "gate",
      subType: "",
      reference: "QVN-482350",
      image: "ORBELLE",
    },
  },
  ORBELLE_482350: { typeName: "Orbelle_482350", card: { noLevel2: true, showConfig: true } },
  GLIMMERDOR: { typeName: "Glimmerdor", card: { noLevel2: true, showConfig: true, noHeader: true } },
  THERMOSTAT: { typeName: "KavelaThermostat" },
  GW_THERMOSTAT: {
    bluetooth: {
      name: "GW_THERMOSTAT",
      // Neither type is a slip: the maker's table has them so. The cloud gives this thermostat's record its real type.
      typeName: "Borvane",
      type: "heater",
      subType: "",
      reference: "SVO-482342",
      image: "GW_THERMOSTAT",
    },
  },
};

export const productEntries = Object.entries(productTable);
