import { getObjectByName } from "@/store/selectors";
import { Api } from "../Api";
import { type Fault, faults, finish, pass, setFault } from "../testing/faults";
import { enterHeldCloud } from "../testing/heldCloud";
import { type Creation, createOnce } from "./createOnce";

let cloud: Awaited<ReturnType<typeof enterHeldCloud>>;

beforeEach(async () => {
  cloud = await enterHeldCloud();
});
afterEach(() => cloud.close());

const group = (name: string, takesOver?: boolean): Creation => ({
  subject: `group ${name}`,
  send: () => Api.createAGroup(name),
  find: (state) => getObjectByName(state, name),
  takesOver,
  complete: (id) => Api.modifyAGroup(id, "[501,502]"),
});
const lamps = [501, 502].map((id) => ({ id, typeName: "KavelaLight", name: `Lamp ${id}` }));
const groups = async () => (await finish(cloud.records())).filter(({ typeName }) => typeName === "composite");

async function prepare() {
  setFault();
  await finish(cloud.reset(lamps));
  await finish(Api.getObjects());
}

test.each(Object.keys(faults) as Fault[])(
  "whichever request is %s, three tries at most create one complete group",
  async (fault) => {
    // After a restart, the phone no longer knows that an answer was lost: it has to take the record over.
    const takesOver = fault === "the last before the app is closed";
    for (let at = 1; ; at += 1) {
      await prepare();
      const wasMade = setFault(fault, at);
      const creation = group(`Lamps ${at}`, takesOver);
      let answer = await finish(createOnce(creation));
      setFault();
      if (!wasMade()) break;
      for (let tries = 0; answer.errCode !== 200 && tries < 2; tries += 1)
        answer = await finish(createOnce(creation));
      await pass(60_000);
      const made = await groups();
      expect([at, made.map(({ id, components }) => [id, components?.length])]).toEqual([
        at,
        [[answer.id, 2]],
      ]);
    }
  },
);

test("a group whose creation wasn't answered is found once all of the cloud's servers know it", async () => {
  await prepare();
  await finish(cloud.next({ method: "POST", path: "my/objects", breakOff: true }));
  await finish(cloud.next({ method: "GET", path: "my/objects", agoMs: 2500, times: 9 }));
  const { errCode, id } = await finish(createOnce(group("Lamps")));
  expect([errCode, id]).toEqual([200, (await groups())[0]?.id]);
});

test("a half-made group that another phone deletes can be created again, and only once if pressed twice", async () => {
  await prepare();
  await finish(cloud.next({ method: "PUT", path: "my/objects/*", status: 503 }));
  const { errCode, id } = await finish(createOnce(group("Lamps")));
  expect([errCode, id]).toEqual([503, (await groups())[0]?.id]);
  await finish(cloud.call("DELETE", `records/${id}`));
  // Pressed twice, perhaps on two pages.
  const presses = [createOnce(group("Lamps")), createOnce(group("Lamps"))];
  const again = await finish(Promise.all(presses));
  const made = (await groups()).map((record) => record.id);
  expect(again.map((answer) => [answer.errCode, answer.id])).toEqual(Array(2).fill([200, ...made]));
  expect(await finish(createOnce(group("Lamps")))).toMatchObject({ errMsg: "object_exists" });
});
