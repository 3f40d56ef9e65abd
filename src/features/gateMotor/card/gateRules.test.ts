import { mockAction } from "./demoGate";
import { chooseView, leafMoves, leafPosition } from "./gateRules";

const linked = { board_model: "QVN-438101", on_boarding: "wifi_ok", board_error: "0" };

test.each([
  ["without statuses", "wifiNotSet", undefined],
  ["without a board model", "wifiNotSet", { ...linked, board_model: "" }],
  ["that isn't connected", "wifiNotSet", { ...linked, on_boarding: "un_connected" }],
  ["that has run too long", "ranTooLong", { ...linked, notoConnect: "1", board_error: "70" }],
  ["that has to learn its way", "autoLearnNeeded", { ...linked, board_error: 70 }],
  ["with any other fault", "control", { ...linked, board_error: "23", notoConnect: "0" }],
])("a gate %s shows the view %s", (_, view, statuses) => {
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

test("a demonstration gate that is stopped on its way doesn't arrive later", () => {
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
