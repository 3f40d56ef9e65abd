/** What a product becomes in the cloud when it is paired. */
export interface PairingInfo {
  typeName: string;
  type: string;
  /** Catalogue entry that several modules share; the subtype's number tells them apart. */
  productName?: string;
  subtype?: string;
  subType?: string;
  subtypeNumber?: number;
  /** On products that pair over Bluetooth: stem of their texts, advertised name, picture. */
  name?: string;
  reference?: string;
  pairing?: "bluetooth";
  image?: string;
}

export interface BluetoothPairing extends PairingInfo {
  name: string;
  reference: string;
  pairing: "bluetooth";
  image: string;
}

const radioPairing: Record<string, PairingInfo> = {
  "ZORV-O": { typeName: "KavelaHeater", type: "heater", subtype: "on_off", subtypeNumber: 0 },
  "ZORV-P": { typeName: "KavelaWirePilot", type: "heater", subtype: "wire_pilot", subtypeNumber: 1 },
  "ZORV-B": { typeName: "KavelaBoiler", type: "heater", subtype: "boiler", subtypeNumber: 2 },
  "LUMEA-LED": { typeName: "KavelaLight", type: "light", subtype: "light_rgb", subtypeNumber: 8 },
  "LUMEA-2": { typeName: "Kavela2ChLight", type: "light", subtype: "2ch", subtypeNumber: 6 },
  "VASK-I": { typeName: "KavelaPlugIn", type: "switch", subtype: "on_off_in", subtypeNumber: 3 },
  "VASK-O": { typeName: "KavelaPlugOut", type: "switch", subtype: "on_off_out", subtypeNumber: 4 },
  "OSTREN-MICRS": {
    productName: "OSTREN",
    typeName: "KavelaModuleShutter",
    type: "shutter",
    subtype: "micrs",
    subtypeNumber: 7,
  },
  "OSTREN-MICRS2": {
    productName: "OSTREN",
    typeName: "KavelaModuleShutter",
    type: "shutter",
    subtype: "micrs2",
    subtypeNumber: 11,
  },
  SENTRIX: { typeName: "KavelaModuleGate", type: "gate", subtype: "mic2ch", subtypeNumber: 5 },
  "PROBE-TEMP": { typeName: "KavelaProbe", type: "sensor", subtype: "temp_sensor", subtypeNumber: 9 },
  VDP: { typeName: "KavelaVDP", type: "access", subtype: "vdp", subtypeNumber: 10 },
  "QR-BASIC": { typeName: "VDoorBell", type: "access", subtype: "qr_basic", subtypeNumber: 20 },
  "GATE-SLIDE": {
    productName: "GATE",
    typeName: "Borvane",
    type: "gate",
    subtype: "sliding",
    subtypeNumber: 30,
  },
  "GATE-SWING": {
    productName: "GATE",
    typeName: "Borvane",
    type: "gate",
    subtype: "swing",
    subtypeNumber: 31,
  },
};

const bluetoothProducts: Record<string, BluetoothPairing> = {
  "EZSP-BOILER": {
    name: "EZSP-BOILER",
    typeName: "EzspBoiler",
    type: "heater",
    subtype: "boiler",
    subtypeNumber: 100001,
    reference: "QVN-482341",
    pairing: "bluetooth",
    image: "ezspHeater",
  },
  "EZSP-WIREPILOT": {
    name: "EZSP-WIREPILOT",
    typeName: "EzspWirePilot",
    type: "heater",
    subtype: "wire_pilot",
    subtypeNumber: 100002,
    reference: "QVN-482339",
    pairing: "bluetooth",
    image: "ezspHeater",
  },
  "VERRIN-BATTANT": {
    name: "QVN_438101",
    typeName: "Borvane",
    type: "gate",
    subType: "swing",
    reference: "QVN-438101",
    pairing: "bluetooth",
    image: "QVN_438101",
  },
  COULLISSANT: {
    name: "QVN_438102",
    typeName: "Borvane",
    type: "gate",
    subType: "sliding",
    reference: "QVN-438102",
    pairing: "bluetooth",
    image: "QVN_438102",
  },
  BRAS_MOTORISE: {
    name: "QVN_438103",
    typeName: "Borvane",
    type: "gate",
    subType: "swing",
    reference: "QVN-438103",
    pairing: "bluetooth",
    image: "QVN_438103",
  },
  ORBELLE: {
    name: "ORBELLE",
    typeName: "Orbelle_482350",
    type: "gate",
    subType: "",
    reference: "QVN-482350",
    pairing: "bluetooth",
    image: "ORBELLE",
  },
  GATE: {
    name: "GATE",
    typeName: "Borvane",
    type: "heater",
    subType: "",
    reference: "GATE",
    pairing: "bluetooth",
    image: "MOTOR_1",
  },
  GW_THERMOSTAT: {
    name: "GW_THERMOSTAT",
    typeName: "Borvane",
    type: "heater",
    subType: "",
    reference: "SVO-482342",
    pairing: "bluetooth",
    image: "GW_THERMOSTAT",
  },
};

/** Product key to what the product becomes when it is paired. */
export const objectPairingInfos: Readonly<Record<string, PairingInfo>> = {
  ...radioPairing,
  ...bluetoothProducts,
};

/** Name that a board advertises over Bluetooth to its product. */
export const bluetoothPairing: Readonly<Record<string, BluetoothPairing>> = Object.fromEntries(
  Object.values(bluetoothProducts).map((product) => [product.reference, product]),
);
