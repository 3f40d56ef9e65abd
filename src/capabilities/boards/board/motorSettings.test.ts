import { genericBoardConfig } from "../tables/genericBoardConfig";
import { eraseRemotes, readMotorSettings, writeSettings } from "./motorSettings";

const { settings } = genericBoardConfig;

test("settings can be written under the board's names or the cloud's; those that can't be read are left out", async () => {
  const write = jest.fn();
  await writeSettings({ write }, settings, { gate_autoclose_delay: 30000, GATE_MODE: "1" });
  expect(write.mock.calls).toEqual([
    ["GATE_AUTO_CLOSE_DELAY", "30000"],
    ["GATE_MODE", "1"],
  ]);
  const read = async (name: string) => (name === "GATE_MODE" ? "2" : `ble read error :${name}`);
  expect(await readMotorSettings({ read }, settings)).toEqual({ gate_mode: "2" });
});

test("remote controls don't count as erased until the board lists none", async () => {
  jest.useFakeTimers();
  let remotes = [{ id: 1 }, { id: 2 }, { id: 3 }];
  let listed = remotes;
  const deaf = new Set(["2"]);
  const board = {
    connectDevice: async () => ({}),
    read: async () => (listed.length > 0 ? JSON.stringify(listed) : ""),
    write: async (_setting: string, id: string | number) => {
      if (deaf.has(String(id))) throw new Error("No answer");
      remotes = remotes.filter((remote) => String(remote.id) !== id);
      setTimeout(() => {
        listed = remotes;
      }, 500);
      return undefined;
    },
  };
  const erase = async () => {
    const outcome = eraseRemotes(board).then(
      () => "erased",
      () => "some left",
    );
    await jest.advanceTimersByTimeAsync(5000);
    return outcome;
  };
  expect(await erase()).toBe("some left");
  deaf.clear();
  expect(await erase()).toBe("erased");
  jest.useRealTimers();
});
