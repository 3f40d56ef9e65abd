import { Api } from "../Api";
import { changeSetup } from "../commands/changeSetup";
import { chance } from "../testing/chance";
import { finish, pass, passMinutes, setFault } from "../testing/faults";
import { enterHeldCloud } from "../testing/heldCloud";

let cloud: Awaited<ReturnType<typeof enterHeldCloud>>;

beforeAll(async () => {
  cloud = await enterHeldCloud();
});
afterAll(() => cloud.close());

/** Delays answers, so that they overtake each other, and refuses many questions. Returns a function that ends this. */
function disturb(random: () => number): () => void {
  const send = globalThis.fetch;
  let isBad = true;
  globalThis.fetch = async (url, options) => {
    const isQuestion = options?.method === "GET";
    if (isBad && isQuestion && random() < 0.3) return new Response("", { status: 503 });
    const delay = random() * (isQuestion ? 6000 : 2000);
    const answer = await send(url, options);
    if (isBad) await new Promise((resolve) => setTimeout(resolve, delay));
    return answer;
  };
  return () => {
    isBad = false;
  };
}

/** Another phone renames a device. Its own connection isn't disturbed. */
async function otherPhoneRenames(id: number, name: string) {
  const line = globalThis.fetch;
  setFault();
  await finish(Api.renameObject(id, name));
  globalThis.fetch = line;
  await finish(cloud.call("POST", "frame", { text: `p1 1 cloud * command/gui/reloadObject ${id}` }));
}

async function lampsInCloud() {
  const records = await finish(cloud.records());
  return records
    .filter(({ typeName }) => typeName === "KavelaPlugIn")
    .map(({ name, statuses }) => `${name} ${statuses.find((status) => status.name === "status")?.value}`);
}

const shownLamps = () =>
  Object.values(cloud.store.getState().objects.entities.objects.toMap())
    .filter(({ typeName }) => typeName === "KavelaPlugIn")
    .map(({ name, statusDictionary }) => `${name} ${statusDictionary.status}`);

/** Seeds that have failed once. After a change, try other seeds, too: thousands take a few minutes. */
const seeds = [103, 183, 192, 220, 273, 451];

test.each(seeds)(
  "after round %i of late and refused answers, the phone shows what the cloud holds",
  async (seed) => {
    const random = chance(seed);
    const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)] as T;
    const lamps = [1, 2, 3].map((at) => 1000 + seed * 10 + at);
    setFault();
    await finish(cloud.reset(lamps.map((id) => ({ id, typeName: "KavelaPlugIn", name: `Lamp ${id}` }))));
    await finish(Api.getObjects());

    const deeds: ((id: number, name: string) => unknown)[] = [
      (id) => finish(cloud.report(id, "status", pick(["on", "off"]))),
      (id, name) => void changeSetup({ owner: id, path: ["name"] }, name, () => Api.renameObject(id, name)),
      otherPhoneRenames,
      (_, name) => finish(cloud.call("POST", "records", [{ typeName: "KavelaPlugIn", name }])),
      () => lamps.length > 1 && finish(cloud.call("DELETE", `records/${lamps.pop()}`)),
      (id) => void Api.readRecord(id),
      () => void Api.getObjects(),
    ];
    const calmDown = disturb(random);
    for (let step = 0; step < 12; step += 1) {
      await pick(deeds)(pick(lamps), `Name ${step}`);
      await pass(random() * 1500);
    }
    calmDown();
    await passMinutes(1);
    expect(shownLamps().sort()).toEqual((await lampsInCloud()).sort());
  },
);
