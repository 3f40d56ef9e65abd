import { Device } from "../devices/device";
import { remember } from "../devices/gateHistory";
import { findKind } from "../devices/kinds";
import type { World } from "../world/world";
import type { Board } from "./board";

/** The record that was created for this board, in whichever home it is. */
function deviceOf(world: World, serial: string): Device | undefined {
  for (const { home } of world.accounts) {
    const record = [...home.records.values()].find(({ realName }) => realName.split("/").pop() === serial);
    if (record) return new Device(record, home);
  }
  return undefined;
}

/** A gate that was kept off the internet is an ordinary one once the cloud hears from its board. */
function becomeKnown({ record, home }: Device): void {
  const kind = findKind("Borvane");
  if (record.typeName !== "BorvaneToConnect" || !kind) return;
  record.typeName = kind.typeName;
  home.changed(record);
}

/** What the cloud learns when a board joins the home's Wi-Fi, or leaves it. */
export function tellCloud(world: World, board: Board, isOnline: boolean): void {
  const device = deviceOf(world, board.get("b001"));
  if (!device) return;
  if (!isOnline) {
    device.report({ present: "0" });
    return;
  }
  becomeKnown(device);
  device.report({
    present: "1",
    board_model: board.get("b000"),
    board_firmware: board.get("b003"),
    board_error: board.get("b009"),
    board_mac: board.get("b008"),
    bluetooth_mac: board.get("b051"),
    wifi_signal: board.get("b034"),
    on_boarding: "wifi_ok",
  });
  const history = board.get("b070");
  if (!history) return;
  remember(device, ...JSON.parse(history));
  board.set({ b070: "[]" });
}
