import { Device } from "../devices/device";
import { remember } from "../devices/gateHistory";
import { findKind } from "../devices/kinds";
import { addRecord } from "../homes/builder";
import type { World } from "../world/world";
import type { Board } from "./board";

const toldStatuses = {
  board_model: "b000",
  board_firmware: "b003",
  board_error: "b009",
  board_mac: "b008",
  bluetooth_mac: "b051",
  wifi_signal: "b034",
};

/** The record that was created for this board, in whichever home it is. */
function deviceOf(world: World, serial: string): Device | undefined {
  for (const { home } of world.accounts) {
    const record = [...home.records.values()].find(({ realName }) => realName.split("/").pop() === serial);
    if (record) return new Device(record, home);
  }
  return undefined;
}

/** Turns a gate that was kept off the internet into an ordinary one, now that the cloud hears from its board. */
function becomeKnown({ record, home }: Device): void {
  const kind = findKind("Borvane");
  if (record.typeName !== "BorvaneToConnect" || !kind) return;
  record.typeName = kind.typeName;
  home.changed(record);
  new Device(record, home).report({ status: "closed" });
}

/** How long the cloud takes to create the record of a thermostat that was registered by its key, in ms. */
const WELCOME_TIME = 4000;

function welcomeThermostat(world: World, key: string): void {
  const home = world.accounts.map((account) => account.home).find((home) => home.gatewayWithKey(key));
  const gateway = home?.gatewayWithKey(key);
  if (!home || !gateway || deviceOf(world, key)) return;
  addRecord(home, {
    typeName: "Thermostat_482342",
    name: "Thermostat",
    realName: `thermostat/482342/${key}`,
    gw: gateway.id,
  });
}

/** Tells the cloud that a board has joined the home's Wi-Fi, or left it. */
export function tellCloud(world: World, board: Board, isOnline: boolean): void {
  const serial = board.get("b001");
  const device = deviceOf(world, serial);
  if (!device) {
    if (isOnline) world.clock.after(WELCOME_TIME, () => welcomeThermostat(world, serial));
    return;
  }
  if (!isOnline) {
    device.report({ present: "0" });
    return;
  }
  becomeKnown(device);
  const told = Object.entries(toldStatuses).filter(([, code]) => board.values.has(code));
  device.report({
    present: "1",
    ...Object.fromEntries(told.map(([status, code]) => [status, board.get(code)])),
    on_boarding: "wifi_ok",
  });
  const history = board.get("b070");
  if (!history) return;
  remember(device, ...JSON.parse(history));
  board.set({ b070: "[]" });
}
