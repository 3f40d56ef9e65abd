import type { Behaviour, Board } from "./board";

const SCAN_TIME = 2500;
const JOINING_TIME = 2500;
/** How long a board still tells its old status after it was given a network. */
const LEAVING_TIME = 1000;

/** The networks around the house, with the passwords that this household knows. */
export const networks: { ssid: string; password?: string; rssi: number }[] = [
  { ssid: "Maison", password: "tournesol", rssi: -48 },
  { ssid: "Atelier", password: "rabot2024", rssi: -71 },
  { ssid: "Voisins", rssi: -83 },
];

export const noWifi = {
  b030: "disconnected",
  b031: "",
  b032: "",
  b033: "0",
  b035: "0",
  b036: "[]",
  b052: "1",
};

function outcomeOf(board: Board): string {
  const network = networks.find(({ ssid }) => ssid === board.get("b031"));
  if (!network) return "ssid_not_found";
  return network.password === board.get("b032") ? "connected" : "auth_failed";
}

export function leaveWifi(board: Board): void {
  if (board.get("b030") === "connected") board.goOnline(false);
  board.halt("wifi");
  board.set({ b030: "disconnected", b031: "", b032: "", b033: "0" });
}

/** Bluetooth stays off until the power comes back or, on a home gateway, until somebody holds the Reset button. */
function closeBluetooth(board: Board): void {
  board.set({ b052: "0" });
  board.loseLinks();
}

function join(board: Board): void {
  if (board.get("b031") === "") {
    leaveWifi(board);
    return;
  }
  board.later("wifi", LEAVING_TIME, () => {
    if (board.get("b030") === "connected") board.goOnline(false);
    board.set({ b030: "connecting" });
    board.later("wifi", JOINING_TIME, () => {
      const outcome = outcomeOf(board);
      board.set({ b030: outcome, b033: "0" });
      if (outcome !== "connected") return;
      if (board.model.closesBluetooth) closeBluetooth(board);
      board.goOnline(true);
    });
  });
}

export const wifiBehaviours: Record<string, Behaviour> = {
  b035(board, text) {
    if (text !== "1") return;
    board.set({ b036: "[]" });
    const heard = networks.map(({ ssid, rssi }) => ({ ssid, rssi }));
    board.later("scan", SCAN_TIME, () => board.set({ b036: JSON.stringify(heard), b035: "0" }));
  },
  b033(board, text) {
    if (text === "1") join(board);
  },
  b052(board, text) {
    if (text === "0") board.later("bluetooth", 300, () => closeBluetooth(board));
  },
};

export const wifiCommands = ["b032", "b033", "b035"];
