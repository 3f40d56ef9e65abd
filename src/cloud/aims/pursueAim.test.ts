import { plainAction } from "@/store/actions";
import { appStore, injectStore } from "@/store/appStore";
import { noteSignOut } from "../session/signOuts";
import { createAppStore } from "../store";
import { getAims } from "./keptAims";
import { pursueAim, resumeAims } from "./pursueAim";
import type { AimAnswer, AimKind } from "./types";

const DEVICE = 12;
const ACCOUNT = 7;

/** What a cloud holds that can be changed by a single request, and how it answers the next ones. */
let held: string;
let faults: (AimAnswer | "silent" | "lost")[];
let written: string[];

const kind: AimKind<string> = {
  name: "text",
  async read() {
    if (faults[0] !== "silent") return held;
    faults.shift();
    return undefined;
  },
  async write({ wanted }) {
    written.push(wanted);
    const fault = faults.shift() ?? "done";
    if (fault === "done" || fault === "taken" || fault === "lost") held = wanted;
    return fault === "silent" || fault === "lost" ? "unanswered" : fault;
  },
};

beforeEach(() => {
  jest.useFakeTimers();
  injectStore(createAppStore());
  const device = { id: DEVICE, typeName: "KavelaLight", className: "KavelaLight", name: "Lamp" };
  appStore().dispatch(plainAction("OBJECTS:GET", { objects: [device], gateways: {} }));
  appStore().dispatch(plainAction("USER::LOGGED_IN", { loggedIn: true, id: ACCOUNT, userId: ACCOUNT }));
  held = "old";
  faults = [];
  written = [];
});

const save = (text: string) => pursueAim(kind, DEVICE, () => text);
const pass = (minutes: number) => jest.advanceTimersByTimeAsync(minutes * 60_000);
const open = async () => Object.keys(await getAims(ACCOUNT)).length;

test.each([
  ["taken", [], true, "new"],
  ["refused", ["refused"], false, "old"],
  ["done without an answer", ["lost"], true, "new"],
  ["never answered", ["unanswered"], false, "old"],
] as const)("what is %s is told as it is, and stays so", async (_, given, isSaved, left) => {
  faults = [...given];
  expect(await save("new")).toBe(isSaved);
  expect(held).toBe(left);
  await pass(20);
  expect([held, await open()]).toEqual([left, 0]);
});

test("what arrives after it was given up is undone, but not what somebody wishes later", async () => {
  faults = ["unanswered", "silent"];
  expect(await save("new")).toBe(false);
  held = "new";
  await pass(1);
  expect(held).toBe("old");
  held = "new";
  await pass(20);
  expect(held).toBe("new");
});

test("what somebody else has saved counts, also against what arrives after it", async () => {
  faults = ["unanswered", "silent"];
  await save("new");
  held = "theirs";
  await pass(1);
  expect(written).toEqual(["new"]);
  held = "new";
  await pass(20);
  expect([held, await open()]).toEqual(["theirs", 0]);
});

test("a save leads back to what was wanted before it, not to what an earlier one left", async () => {
  faults = ["unanswered", "silent"];
  await save("new");
  held = "new";
  faults = ["refused"];
  expect(await save("newer")).toBe(false);
  expect(held).toBe("old");
});

test("an aim that the app was closed on is taken up again, for its own account alone", async () => {
  let close = () => undefined as unknown;
  const closing = { ...kind, write: () => new Promise<AimAnswer>((_, reject) => (close = reject)) };
  pursueAim(closing, DEVICE, () => "new").catch(() => undefined);
  await pass(0);
  noteSignOut();
  close();
  await pass(1);
  expect(written).toEqual([]);

  await resumeAims(8, [kind]);
  await pass(1);
  expect(held).toBe("old");
  await resumeAims(ACCOUNT, [kind]);
  await pass(20);
  expect([held, await open()]).toEqual(["new", 0]);
});

test("what arrives where nobody can read it back is written over", async () => {
  let unseen = "old";
  const hidden: typeof kind = {
    ...kind,
    isHidden: true,
    async write(aim, found) {
      const answer = await kind.write(aim, found);
      if (answer === "done") unseen = aim.wanted;
      return answer;
    },
  };
  faults = ["unanswered"];
  expect(await pursueAim(hidden, DEVICE, () => "new")).toBe(false);
  for (const minutes of [1, 20]) {
    unseen = "new";
    await pass(minutes);
    expect(unseen).toBe("old");
  }
  expect(await open()).toBe(0);
});
