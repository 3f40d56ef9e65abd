import { executeAtOnce } from "@/cloud/commands/commandDevice";
import { tellCommandFailure } from "@/cloud/commands/pursue";
import { arrivals } from "@/cloud/loading/arrivals";
import { createAppStore } from "@/cloud/store";
import { tellNoAnswer } from "@/shell/tellFailure";
import { injectStore } from "@/store/appStore";
import { driveGate, type GateOrder } from "./driveGate";
import { pulseGate } from "./pulseGate";

jest.mock("@/cloud/commands/commandDevice", () => ({
  executeAtOnce: jest.fn(),
  shownBy: (id: number) => id,
}));
jest.mock("@/cloud/commands/pursue");
jest.mock("@/shell/tellFailure");

type Answer = ReturnType<typeof executeAtOnce>;

const answers = new Map<string, (result: Awaited<Answer> | Answer) => void>();
const sent = () =>
  jest
    .mocked(executeAtOnce)
    .mock.calls.map(([, order]) => order)
    .join(" ");
const after = (ms: number) => jest.advanceTimersByTimeAsync(ms);
let gate = 0;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  injectStore(createAppStore());
  gate += 1;
  jest
    .mocked(executeAtOnce)
    .mockImplementation((_, order) => new Promise((resolve) => answers.set(order, resolve)));
});
afterEach(() => jest.useRealTimers());

/** Presses are in capitals; "ok", "lost" and "throws" answer the last order of that name; the rest is reported. */
async function play(steps: string) {
  for (const step of steps.split(", ")) {
    const [word = "", order = ""] = step.split(" ");
    if (/^[A-Z]/.test(word)) driveGate(gate, word as GateOrder);
    else if (word === "ok") answers.get(order)?.({ errCode: 200 });
    else if (word === "lost") answers.get(order)?.({ errCode: -1 });
    else if (word === "throws") answers.get(order)?.(Promise.reject(new Error()));
    else if (word === "sleep") jest.setSystemTime(Date.now() + Number(order));
    else if (word === "wait") await after(Number(order));
    else arrivals.status(gate, "status", word);
    await after(0);
  }
}

test.each([
  ["the newest waits for its turn", "OPEN, CLOSE, HALF-OPEN, ok OPEN", "OPEN HALF-OPEN"],
  ["a gate that obeys has got its order", "OPEN, CLOSE, opening", "OPEN CLOSE"],
  ["an order that throws holds up none", "OPEN, CLOSE, throws OPEN", "OPEN CLOSE"],
  ["a late turn is none", "OPEN, CLOSE, wait 4100, ok OPEN", "OPEN"],
  ["a stop passes and ends what waits", "OPEN, CLOSE, STOP, ok STOP", "OPEN STOP"],
  ["what arrives after a stop is stopped, too", "OPEN, STOP, ok STOP, ok OPEN", "OPEN STOP STOP"],
  ["so is what was given up", "OPEN, STOP, ok STOP, lost OPEN", "OPEN STOP STOP"],
  ["so is what sets the gate in motion", "OPEN, STOP, ok STOP, opening", "OPEN STOP STOP"],
  [
    "and what waits goes out after that",
    "OPEN, STOP, ok STOP, CLOSE, ok OPEN, ok STOP",
    "OPEN STOP STOP CLOSE",
  ],
  ["but not by a phone that slept meanwhile", "OPEN, STOP, ok STOP, sleep 60000, ok OPEN", "OPEN STOP"],
  [
    "but not what was wished since",
    "OPEN, opening, STOP, ok STOP, CLOSE, ok OPEN, ok CLOSE",
    "OPEN STOP CLOSE",
  ],
])("%s", async (_, steps, orders) => {
  await play(steps);
  expect(sent()).toBe(orders);
});

test("users hear once of an order that came too late, and of none that a newer one replaced", async () => {
  await play("OPEN, CLOSE, HALF-OPEN, wait 4100, lost OPEN");
  expect(tellCommandFailure).toHaveBeenCalledTimes(1);
  expect(tellNoAnswer).not.toHaveBeenCalled();
});

test.each([
  [200, 500],
  [1200, 1200],
  [undefined, 2000],
])("a button that is answered after %p ms takes its next press after %i ms", async (answered, free) => {
  const press = () => pulseGate(gate, "OPEN S1");
  press();
  if (answered) setTimeout(() => answers.get("OPEN S1")?.({ errCode: 200 }), answered);
  await after(free - 1);
  press();
  expect(sent()).toBe("OPEN S1");
  await after(1);
  press();
  expect(sent()).toBe("OPEN S1 OPEN S1");
});
