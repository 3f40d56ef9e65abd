import { objectDelete } from "@/store/actions";
import { eventually } from "../../../simulator/testing/eventually";
import { Api } from "../Api";
import { changeSetup } from "../commands/changeSetup";
import { nodeFetch } from "../testing/nodeFetch";
import { connectToCloud, DEMO } from "../testing/simulatedCloud";

let cloud: Awaited<ReturnType<typeof connectToCloud>>;
let lamp = 0;
/** The cloud's answers about devices are held back. Each function lets one through, the cloud's first answer first. */
let answers: (() => void)[];
let questions: Promise<unknown>[];
/** All that the lamp's card has shown, one after the other. */
let shown: string[];

const lampOf = () => cloud.store.getState().objects.entities.objects.get(lamp);
const describeLamp = () => {
  const record = lampOf();
  return record ? `${record.name} ${record.statusDictionary.status}` : "none";
};

beforeEach(async () => {
  cloud = await connectToCloud();
  await cloud.reset([{ typeName: "KavelaPlugIn", name: "Lamp" }]);
  lamp = (await cloud.record("Lamp")).id;
  await Api.login(DEMO.login, DEMO.password);
  await Api.getObjects();
  answers = [];
  questions = [];
  shown = [describeLamp()];
  cloud.store.subscribe(() => {
    const now = describeLamp();
    if (now !== shown.at(-1)) shown.push(now);
  });
  globalThis.fetch = (async (url: string, options: RequestInit) => {
    const answer = await nodeFetch(url, options);
    if (options.method === "GET" && url.includes("my/objects"))
      await new Promise<void>((go) => answers.push(go));
    return answer;
  }) as typeof fetch;
});
afterEach(async () => {
  globalThis.fetch = nodeFetch as typeof fetch;
  for (const release of answers) release();
  await cloud.close();
});

async function isAnswered(ask: () => unknown) {
  const before = answers.length;
  questions.push(Promise.resolve(ask()));
  await eventually(async () => expect(answers.length).toBeGreaterThan(before));
}

const shows = (text: string) => eventually(async () => expect(describeLamp()).toBe(text));

/** The cloud tells a change to all phones but the one that made it, so the test sends the message itself. */
async function otherPhoneRenames(id: number) {
  await Api.renameObject(id, "New");
  await cloud.call("POST", "frame", { text: `p1 1 cloud * command/gui/reloadObject ${id}` });
}

const steps: Record<string, () => Promise<unknown>> = {
  "load home": () => isAnswered(Api.getObjects),
  "load record": () => isAnswered(() => Api.readRecord(lamp)),
  async report() {
    await cloud.report(lamp, "status", "on");
    await shows("Lamp on");
  },
  "other phone renames": () => isAnswered(() => otherPhoneRenames(lamp)),
  async rename() {
    await changeSetup({ owner: lamp, path: ["name"] }, "New", () => Api.renameObject(lamp, "New"));
    await eventually(async () => expect(lampOf()?.openSettings).toBeUndefined());
  },
  async delete() {
    await cloud.call("DELETE", `records/${lamp}`);
    await shows("none");
  },
  async "fail to delete"() {
    cloud.store.dispatch(objectDelete(lamp));
    Api.noteSurvival(lamp);
  },
  "answer 1": async () => answers[0]?.(),
  "answer 2": async () => answers[1]?.(),
};

/**
 * Each case runs twice: its first `load` stands for "load home", then for "load record". When another phone renames the
 * lamp, the app asks for the record by itself, and waits for a second answer.
 */
const cases: [string, string[]][] = [
  ["load, report, answer 1", ["Lamp on"]],
  ["load, rename, answer 1", ["New off"]],
  ["load, other phone renames, answer 1, answer 2", ["New off"]],
  ["load, other phone renames, answer 2, answer 1", ["New off"]],
  ["load, delete, answer 1", ["none"]],
  ["load, other phone renames, delete, answer 2, answer 1", ["none"]],
  ["load, fail to delete, answer 1, load home, answer 2", ["none", "Lamp off"]],
];

test.each(
  cases.flatMap(([order, news]) =>
    ["home", "record"].map((what) => [order.replace("load,", `load ${what},`), news] as const),
  ),
)('after the steps "%s", the lamp\'s card has shown %j, and nothing else', async (order, news) => {
  for (const step of order.split(", ")) await steps[step]?.();
  await eventually(() => expect(shown).toEqual(["Lamp off", ...news]));
  for (const release of answers) release();
  await Promise.all(questions);
  expect(shown).toEqual(["Lamp off", ...news]);
});

test("a new device that changes while the app fetches its record appears with its changes", async () => {
  const add = (name: string) => cloud.call("POST", "records", [{ typeName: "KavelaPlugIn", name }]);
  await isAnswered(() => add("Radio"));
  const { id } = await cloud.record("Radio");
  await cloud.report(id, "status", "on");
  await otherPhoneRenames(id);
  // Reports arrive in order: once the lamp's report has come, so have the radio's.
  await steps.report?.();
  lamp = id;
  for (const release of answers) release();
  await eventually(async () => expect(answers).toHaveLength(2));
  answers[1]?.();
  await shows("New on");
});
