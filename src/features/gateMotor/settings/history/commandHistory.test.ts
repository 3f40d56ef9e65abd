import type { StoredObject } from "@/records/types";
import { commandHistory } from "./commandHistory";

test("the newer of two histories is shown, without the entries that can't be read", () => {
  const opened = { cmd: "open", src: "remote", time: 5 };
  const odd = [null, "x", { cmd: "open" }, { cmd: "stop", src: "remote" }];
  const reported = JSON.stringify([{ ...opened, time: 9 }, ...odd]);
  const gate = (status: string) =>
    ({
      commands_history: [...odd, opened],
      statusDictionary: { __json_commands_history: status },
    }) as unknown as StoredObject;
  expect(commandHistory(gate("broken"))).toEqual([opened]);
  expect(commandHistory(gate(reported))).toMatchObject([{ time: 9 }]);
});
