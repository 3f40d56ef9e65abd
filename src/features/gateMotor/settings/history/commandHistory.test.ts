import type { StoredObject } from "@/records/types";
import { commandHistory } from "./commandHistory";

test("of a gate's stored and its reported history, the newer one is shown, without unreadable entries", () => {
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
