import { finish, holdTime, releaseTime } from "@/cloud/testing/faults";
import { connectToCloud } from "@/cloud/testing/simulatedCloud";
import { passSlowly } from "@/cloud/testing/slowLine";
import { bluetooth } from "@/platform/bluetooth";
import { createBleWizard } from "../wizard/createBleWizard";
import { GateMotion } from "./GateMotion";
import { GateIsLearning } from "./WizardGate";

jest.mock("@/platform/bluetooth", () => {
  Object.assign(globalThis, { WebSocket: jest.requireActual("@/cloud/testing/nodeSocket").NodeSocket });
  return jest.requireActual("@/platform/bluetooth/index.web");
});

const KIT = "QVN-438103_56EF";
const kit = { id: "C4:5B:BE:30:56:EF", name: "QVN-438103" };

let cloud: Awaited<ReturnType<typeof connectToCloud>>;
let wizard: ReturnType<typeof createBleWizard>;
let end: () => void;

const setBoard = (body: object) => finish(cloud.call("POST", `boards/${KIT}`, body));

interface Leaf {
  isMoving: boolean;
}

async function isMoving(): Promise<boolean> {
  const boards = await finish(cloud.call<{ name: string; leaves: Leaf[] }[]>("GET", "boards"));
  return boards.some(({ name, leaves }) => name === KIT && leaves.some((leaf) => leaf.isMoving));
}

beforeAll(async () => {
  cloud = await connectToCloud();
  Object.assign(globalThis, { location: { origin: cloud.address } });
  holdTime();
});
afterAll(() => {
  releaseTime();
  return cloud.close();
});

beforeEach(async () => {
  await finish(cloud.reset());
  await setBoard({ travelTime: 120_000 });
  const motion = new GateMotion(bluetooth);
  wizard = createBleWizard({ motion, store: cloud.store, onUnreachable: () => undefined });
  end = wizard.start();
  await finish(wizard.operations.initBle(kit));
});
afterEach(() => end());

const open = () => finish(wizard.operations.gate.move("MOTOR_1_DRIVE", "open", () => true));

test.each([
  ["refuses the first stop", { next: [{ call: "write", code: "b02a" }] }],
  ["doesn't answer the first stop", { next: [{ call: "write", code: "b02a", delayMs: 8000 }] }],
  ["loses its link", { dropLink: true }],
  [
    "loses its link, and Android takes a second attempt and 4 s for each new one",
    { dropLink: true, next: [{ call: "connect" }, ...Array(9).fill({ call: "discover", delayMs: 4000 })] },
  ],
])("a leaf is stopped when the user leaves the wizard, even if the board %s", async (_, fault) => {
  await open();
  await passSlowly(1000);
  expect(await isMoving()).toBe(true);
  await setBoard(fault);
  end();
  await passSlowly(10_000);
  expect(await isMoving()).toBe(false);
  expect(await finish(bluetooth.connectedPeripherals())).toEqual([]);
});

test.each([
  ["has carried the order out", true],
  ["carries the order out later", false],
])("after an order without an answer, no leaf goes on moving, even if the board %s", async (_, isDone) => {
  await setBoard({ next: [{ call: "write", code: "b02a", delayMs: 6500, isDone }] });
  await expect(open()).rejects.toThrow("No answer");
  await passSlowly(5000);
  expect(await isMoving()).toBe(false);
});

test("while a gate's self-learning runs, or may be running, no other order moves the gate", async () => {
  await finish(wizard.operations.gate.move("AUTO_LEARNING", "1", () => true));
  await expect(open()).rejects.toThrow(GateIsLearning);
  // The app also asks by itself how the learning goes, which uses up some of these failures.
  await setBoard({ next: Array(9).fill({ call: "read", code: "b002" }) });
  await expect(open()).rejects.toThrow("ble read error");
  expect((await finish(cloud.log())).some(({ code }) => code === "b02a")).toBe(false);
});

const stands = { b010: "closed" };

test.each([
  ["goes on saying so while its gate stands: its leaf opens", stands, true],
  ["then begins to learn its gate: no leaf moves", { b002: "autolearn_0/4" }, false],
  ["then moves its gate without naming a phase: nothing else moves it", { b010: "Closing" }, false],
])("a board says something vague about learning, and %s", async (_, next, isOpened) => {
  await setBoard({
    values: { b002: "autolearn_needed", ...stands },
    perform: { b002: [{ after: 3000, set: next }] },
  });
  if (isOpened) expect(await open()).toBe(true);
  else await expect(open()).rejects.toThrow(GateIsLearning);
});

test("a board may use the same word at rest and while another phone has it learn its gate", async () => {
  await setBoard({ values: { b002: "autolearn", ...stands } });
  expect(await finish(wizard.operations.gate.findLearning())).toBe(false);
  // Between two movements, the gate stands for a moment.
  const moves = [0, 1000, 1000].map((after, at) => ({ after, set: at % 2 ? stands : { b010: "opening" } }));
  await setBoard({ perform: { b010: moves } });
  await expect(open()).rejects.toThrow(GateIsLearning);
});

test("a leaf that has arrived gets no stop when the user leaves the wizard: somebody else may be moving the gate by then", async () => {
  await setBoard({ travelTime: 1000 });
  await open();
  await passSlowly(3000);
  expect(await isMoving()).toBe(false);
  end();
  await passSlowly(3000);
  expect(await finish(bluetooth.connectedPeripherals())).toEqual([]);
  const drives = (await finish(cloud.log())).flatMap(({ code, value }) => (code === "b02a" ? [value] : []));
  expect(drives).toEqual(["open"]);
});
