import type { BoardStep } from "../protocol/bluetooth";

export interface BoardModel {
  name: string;
  address: string;
  values: Record<string, string>;
  reactions: Record<string, BoardStep[]>;
}

const networks = [
  { ssid: "Maison", rssi: -48 },
  { ssid: "Atelier", rssi: -71 },
  { ssid: "Voisins", rssi: -83 },
];

const wifiReactions: Record<string, BoardStep[]> = {
  b035: [{ after: 1500, set: { b036: JSON.stringify(networks), b035: "0" } }],
  b033: [
    { after: 0, set: { b030: "connecting" } },
    { after: 2500, set: { b030: "connected", b033: "0" } },
  ],
};

const gateReactions: Record<string, BoardStep[]> = {
  ...wifiReactions,
  b013: [
    { after: 0, set: { b002: "autolearn_0/4" } },
    { after: 2500, set: { b002: "autolearn_1/4" } },
    { after: 2500, set: { b002: "autolearn_2/4" } },
    { after: 2500, set: { b002: "autolearn_3/4" } },
    { after: 2500, set: { b002: "autolearn_ok", b013: "0" } },
  ],
  b062: [
    { after: 0, set: { b002: "remote_learning" } },
    { after: 30_000, set: { b002: "remote_learn_failed", b062: "0" } },
    { after: 3000, set: { b002: "on" } },
  ],
  b016: [{ after: 0, set: { b002: "on", b013: "0", b016: "0" } }],
};

function identity(model: string, serial: string, address: string): Record<string, string> {
  return {
    b000: model,
    b001: serial,
    b003: "2.4.1",
    b008: address.replace(/..$/, "F0"),
    b051: address,
  };
}

const wifi = { b030: "disconnected", b031: "", b032: "", b033: "0", b035: "0", b036: "[]", b052: "1" };

/** GATE_TYPE: 0 two leaves, 1 one leaf, 2 sliding. */
function gateMotor(model: string, serial: string, address: string, gateType: string): BoardModel {
  return {
    name: `${model}_${serial.slice(-4)}`,
    address,
    values: {
      ...identity(model, serial, address),
      ...wifi,
      b002: "on",
      b005: "100",
      b009: "0",
      b010: "close",
      b011: gateType,
      b012: "0",
      b013: "0",
      b014: "30000",
      b015: "12",
      b016: "0",
      b01d: "5",
      b01e: "50",
      b01f: "5",
      b020: "1000",
      b021: "80",
      b022: "40",
      b023: "40",
      b024: "20",
      b025: "3000",
      b026: "0",
      b027: "0",
      b028: "0",
      b02a: "stop",
      b02b: "stop",
      b02c: "500",
      b02d: "3000",
      b02e: "-1",
      b02f: "-1",
      b034: "-55",
      b040: "disconnected",
      b050: "connected",
      b060: "[]",
      b062: "0",
      b063: "",
      b070: "[]",
      b071: "[]",
      b072: "",
      b073: "",
      b075: "0",
      b081: "1",
      b085: "1000",
      b090: "0",
    },
    reactions: gateReactions,
  };
}

function gateway(model: string, serial: string, address: string): BoardModel {
  return {
    name: `${model}_${serial.slice(-4)}`,
    address,
    values: { ...identity(model, serial, address), ...wifi, b010: "close", b011: "0", b012: "0" },
    reactions: wifiReactions,
  };
}

/** One new board of each kit, waiting to be paired. */
export const defaultBoards: BoardModel[] = [
  gateMotor("QVN-438101", "4381010012AB", "C4:5B:BE:10:12:AB", "0"),
  gateMotor("QVN-438102", "4381020034CD", "C4:5B:BE:20:34:CD", "2"),
  gateMotor("QVN-438103", "4381030056EF", "C4:5B:BE:30:56:EF", "0"),
  gateway("QVN-482350", "4823500077A1", "C4:5B:BE:50:77:A1"),
  gateway("SVO-482342", "4823420088B2", "C4:5B:BE:42:88:B2"),
  gateway("QVN-482341", "4823410099C3", "C4:5B:BE:41:99:C3"),
  gateway("QVN-482339", "48233900AAD4", "C4:5B:BE:39:AA:D4"),
];
