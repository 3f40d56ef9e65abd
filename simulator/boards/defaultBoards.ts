import type { BoardModel, Deed } from "./board";
import { gateBehaviours, gateCommands, gateDeeds, losePower } from "./gateBoard";
import { seeLeaves } from "./leaves";
import { stopsUnknown } from "./selfLearning";
import { leaveWifi, noWifi, wifiBehaviours, wifiCommands } from "./wifi";

function identity(model: string, serial: string, address: string): Record<string, string> {
  return {
    b000: model,
    b001: serial,
    b003: "2.4.1",
    b008: address.replace(/..$/, "F0"),
    b051: address,
  };
}

/** `gateType`: "0" for two leaves, "1" for one leaf, "2" for a sliding gate. */
function gateMotor(
  model: string,
  serial: string,
  address: string,
  gateType: string,
  more?: Partial<BoardModel>,
): BoardModel {
  return {
    name: `${model}_${serial.slice(-4)}`,
    address,
    values: {
      ...identity(model, serial, address),
      ...noWifi,
      b002: "on",
      b005: "100",
      b009: stopsUnknown,
      b010: "unknown",
      b011: gateType,
      b012: "0",
      b013: "",
      b014: "30000",
      b015: "12",
      b016: "",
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
      b02a: "",
      b02b: "",
      b02c: "500",
      b02d: "3000",
      b02e: "-1",
      b02f: "-1",
      b034: "-55",
      b040: "disconnected",
      b050: "connected",
      b060: "[]",
      b062: "",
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
    behaviours: { ...wifiBehaviours, ...gateBehaviours },
    deeds: gateDeeds,
    leaves: seeLeaves,
    losePower,
    writeOnly: [...wifiCommands, ...gateCommands],
    ...more,
  };
}

const resetButton: Record<string, Deed> = {
  "hold its Reset button": {
    run(board) {
      leaveWifi(board);
      board.set({ b052: "1" });
    },
  },
};

function gateway(model: string, serial: string, address: string, more?: Partial<BoardModel>): BoardModel {
  return {
    name: `${model}_${serial.slice(-4)}`,
    address,
    values: { ...identity(model, serial, address), ...noWifi, b010: "close", b011: "0", b012: "0" },
    behaviours: wifiBehaviours,
    writeOnly: wifiCommands,
    ...more,
  };
}

const homeGateway = (serial: string, address: string, more?: Partial<BoardModel>) => {
  const board = gateway("QVN-482350", serial, address, { deeds: resetButton, wakesByReset: true, ...more });
  // Times in microseconds.
  return { ...board, values: { ...board.values, b014: "30000000", b01c: "20000000" } };
};

/** Serial numbers of the gates that the default home has already. */
export const installedSerials = {
  driveway: "4381010001D1",
  side: "4381030002E2",
  garage: "4823500003F3",
};

/** The keys that the maker has given to thermostats with a gateway of their own. */
export const thermostatKeys = {
  boxed: "4823420088B2",
  /** Belongs to the second account. */
  taken: "4823420011E5",
};

const hasLearnt = { b009: "0", b010: "closed" };
const isOnWifi = { b030: "connected", b031: "Maison", b032: "tournesol" };

function installed(board: BoardModel, values: Record<string, string>): BoardModel {
  return { ...board, values: { ...board.values, ...values } };
}

/** One new board of each kit, waiting to be paired, and those of the default home's gates. */
export const defaultBoards: BoardModel[] = [
  gateMotor("QVN-438101", "4381010012AB", "C4:5B:BE:10:12:AB", "0", { reversedMotors: [1] }),
  gateMotor("QVN-438102", "4381020034CD", "C4:5B:BE:20:34:CD", "2"),
  gateMotor("QVN-438103", "4381030056EF", "C4:5B:BE:30:56:EF", "0"),
  homeGateway("4823500077A1", "C4:5B:BE:50:77:A1", { closesBluetooth: true }),
  gateway("SVO-482342", thermostatKeys.boxed, "C4:5B:BE:42:88:B2", { usesFullNames: true }),
  gateway("QVN-482341", "4823410099C3", "C4:5B:BE:41:99:C3"),
  gateway("QVN-482339", "48233900AAD4", "C4:5B:BE:39:AA:D4"),
  installed(gateMotor("QVN-438101", installedSerials.driveway, "C4:5B:BE:10:01:D1", "0"), {
    ...hasLearnt,
    ...isOnWifi,
    b060: JSON.stringify([{ id: 1 }, { id: 2 }]),
  }),
  installed(gateMotor("QVN-438103", installedSerials.side, "C4:5B:BE:30:02:E2", "0"), hasLearnt),
  installed(homeGateway(installedSerials.garage, "C4:5B:BE:50:03:F3"), { ...isOnWifi, b052: "0" }),
];
