import type { SeenBoard } from "../../../simulator/protocol/bluetooth";
import { permissions } from "../permissions";
import type { Permission } from "../permissions/types";
import { phoneBridge } from "../web/phoneBridge";
import { type BoardsEvent, createBoardsLink } from "./boardsLink";
import type { BluetoothCentral, BluetoothEvents, Peripheral } from "./types";

type Listener = (detail: never) => void;

const listeners = new Map<keyof BluetoothEvents, Set<Listener>>();
const linked = new Set<string>();
const adapterState = () => phoneBridge.state()?.bluetooth ?? "on";

function needsLocation(): boolean {
  const phone = phoneBridge.state();
  return phone !== null && phone.androidVersion < 12 && !phone.location;
}

function emit<E extends keyof BluetoothEvents>(event: E, detail: BluetoothEvents[E]) {
  for (const listener of [...(listeners.get(event) ?? [])]) listener(detail as never);
}

const peripheralOf = ({ id, name, rssi }: SeenBoard): Peripheral => ({
  id,
  name,
  rssi,
  advertising: { localName: name },
});

function loseAll() {
  for (const peripheral of [...linked]) onBoardsEvent({ type: "disconnected", board: peripheral });
}

function onBoardsEvent(event: BoardsEvent) {
  switch (event.type) {
    case "discovered":
      // Phones report no boards while the app is in the background.
      if (phoneBridge.state()?.foreground === false) return;
      return needsLocation() ? undefined : emit("discovered", peripheralOf(event.board));
    case "scan-stopped":
      return emit("scanStopped", undefined);
    case "connected":
      linked.add(event.board);
      return emit("connected", { peripheral: event.board });
    case "disconnected":
      linked.delete(event.board);
      return emit("disconnected", { peripheral: event.board });
  }
}

const link = createBoardsLink(onBoardsEvent, loseAll);

const call: typeof link = async (name, detail) => {
  if (adapterState() !== "on") throw new Error("Bluetooth is off.");
  return link(name, detail);
};

async function demand(permission: Permission) {
  if (!(await permissions.check(permission))) throw new Error(`The app has no permission "${permission}".`);
}

let lastState = adapterState();

phoneBridge.on("state", () => {
  const state = adapterState();
  if (state === lastState) return;
  lastState = state;
  if (state === "off") {
    for (const board of linked) link("disconnect", { board }).catch(() => undefined);
  }
  emit("adapterState", { state });
});

export const bluetooth: BluetoothCentral = {
  start: async () => undefined,
  adapterState: async () => adapterState(),
  async enable() {
    if (adapterState() === "on") return;
    await demand("bluetooth-connect");
    const accepted = await phoneBridge.ask("enable-bluetooth", {});
    if (!accepted) throw new Error("The user refused to enable Bluetooth.");
  },
  async scan(seconds) {
    await demand("bluetooth-scan");
    await call("scan", { seconds });
  },
  needsLocation: async () => needsLocation(),
  async stopScan() {
    await call("stop-scan", {});
  },
  async connect(board) {
    await demand("bluetooth-connect");
    await call("connect", { board });
  },
  async disconnect(board) {
    await call("disconnect", { board });
  },
  isConnected: async (id) => linked.has(id),
  connectedPeripherals: async () => (await call("connected", {})).map(peripheralOf),
  async retrieveServices(id) {
    const { board, characteristics } = await call("discover", { board: id });
    return {
      ...peripheralOf(board),
      services: [...new Set(characteristics.map(({ service }) => service))].map((uuid) => ({ uuid })),
      characteristics: characteristics.map(({ service, characteristic, readable, writable }) => ({
        service,
        characteristic,
        properties: { ...(readable && { Read: "Read" }), ...(writable && { Write: "Write" }) },
      })),
    };
  },
  read: (board, _service, characteristic) => call("read", { board, characteristic }),
  async write(board, _service, characteristic, value) {
    await call("write", { board, characteristic, value });
  },
  subscribe(event, listener) {
    const present = listeners.get(event) ?? new Set();
    listeners.set(event, present.add(listener as Listener));
    return () => {
      present.delete(listener as Listener);
    };
  },
};
