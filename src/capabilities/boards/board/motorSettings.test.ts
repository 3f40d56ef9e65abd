import { genericBoardConfig } from "../tables/genericBoardConfig";
import { eraseRemotes, readMotorSettings, writeSettings } from "./motorSettings";

const { settings } = genericBoardConfig;

test("settings go by their own and their cloud names, and what couldn't be read is no value", async () => {
  const write = jest.fn();
  await writeSettings({ write }, settings, { gate_autoclose_delay: 30000, GATE_MODE: "1" });
  expect(write.mock.calls).toEqual([
    ["GATE_AUTO_CLOSE_DELAY", "30000"],
    ["GATE_MODE", "1"],
  ]);
  const read = async (name: string) => (name === "GATE_MODE" ? "2" : `ble read error :${name}`);
  expect(await readMotorSettings({ read }, settings)).toEqual({ gate_mode: "2" });
});

test("remote controls are erased once the board knows none, not once it was asked", async () => {
  let remotes = [{ id: 1 }, { id: 2 }, { id: 3 }];
  const deaf = new Set(["2"]);
  const board = {
    connectDevice: async () => ({}),
    read: async () => JSON.stringify(remotes),
    write: async (_setting: string, id: string | number) => {
      if (deaf.has(String(id))) throw new Error("No answer");
      remotes = remotes.filter((remote) => String(remote.id) !== id);
      return undefined;
    },
  };
  await expect(eraseRemotes(board)).rejects.toThrow("1 remote control");
  deaf.clear();
  await eraseRemotes(board);
  expect(remotes).toEqual([]);
});
