import { mockAction } from "./demoGate";
import { chooseView, leafMoves, leafPosition } from "./gateRules";

const linked = { board_model: "QVN-438101", on_boarding: "wifi_ok", board_error: "0" };

test.each([
  [undefined, "wifiNotSet"],
  [{ ...linked, board_model: "" }, "wifiNotSet"],
  [{ ...linked, on_boarding: "un_connected" }, "wifiNotSet"],
  [{ ...linked, notoConnect: "1", board_error: "70" }, "ranTooLong"],
  [{ ...linked, board_error: 70 }, "autoLearnNeeded"],
  [{ ...linked, board_error: "23", notoConnect: "0" }, "control"],
])("a gate that reports %o shows %s", (statuses, view) => {
  expect(chooseView(statuses)).toBe(view);
});

test.each([
  ["closed", undefined, [0, 0]],
  ["open", undefined, [1, 1]],
  ["half-open", undefined, [0, 0.5]],
  ["middle_35", "stop", [0.35, 0.35]],
  ["middle_0", "stop", [0, 0]],
  ["opening", "open", [1, 1]],
  ["opening", "half-open", [0, 0.5]],
  ["closing", "half-open", [0, 0.5]],
  ["closing", "close", [0, 0]],
  ["opening", undefined, undefined],
  ["unknown", "open", undefined],
])("a gate that is %s after the command %s has its leaves at %j", (status, command, shares) => {
  const moves = leafMoves(leafPosition(status, command));
  expect(moves && [moves.left.to, moves.right.to]).toEqual(shares);
});

test("a demonstration gate that is stopped never arrives", () => {
  jest.useFakeTimers();
  const reported: unknown[] = [];
  const gate = { updateStatus: (_: string, value: unknown) => reported.push(value) };
  mockAction("HALF-OPEN", gate as never);
  jest.advanceTimersByTime(3000);
  mockAction("OPEN", gate as never);
  mockAction("STOP", gate as never);
  jest.runAllTimers();
  expect(reported).toEqual(["opening", "half-open", "opening", "middle_50"]);
  jest.useRealTimers();
});
