import { Api } from "@/cloud/Api";
import { getAims } from "@/cloud/aims/keptAims";
import { tellLateSavesWith } from "@/cloud/aims/looks";
import { resumeAims } from "@/cloud/aims/pursueAim";
import { type Fault, faults, finish, pass, passMinutes, setFault } from "@/cloud/testing/faults";
import { enterHeldCloud } from "@/cloud/testing/heldCloud";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { aimKinds } from "./tables/rare";
import { type HeldRecord, saves, shown } from "./testing/saves";

let cloud: Awaited<ReturnType<typeof enterHeldCloud>>;

beforeEach(async () => {
  cloud = await enterHeldCloud();
});
afterEach(() => cloud.close());

describe.each(Object.entries(saves))("saving %s", (_, tried) => {
  const { device, others = [], begin, save } = tried;
  const held = async (id: RecordId) =>
    tried.describe((await finish(cloud.records())) as unknown as HeldRecord[], id);

  async function prepare(): Promise<RecordId> {
    setFault();
    await finish(cloud.reset([{ name: "Device", ...device }, ...others]));
    await finish(Api.getObjects());
    const { id } = await finish(cloud.record("Device"));
    if (begin) await finish(begin(id));
    await pass(5000);
    return id;
  }

  /** Makes two saves one after the other, in a cloud whose servers lag behind by `agoMs`. */
  async function saveTwice(agoMs: number) {
    await finish(cloud.recover());
    const id = await prepare();
    const before = shown(tried, id);
    await finish(cloud.next({ method: "GET", path: "my/*", agoMs, times: 1000 }));
    const told = [await finish(save(id)), await finish(save(id, true))];
    await pass(1000);
    const isShown = JSON.stringify(shown(tried, id)) !== JSON.stringify(before);
    await passMinutes(1);
    return { told, isShown, left: await held(id), later: shown(tried, id) };
  }

  test("servers that lag behind lose none of two saves, and don't bring the old state back", async () => {
    expect(await saveTwice(2500)).toEqual(await saveTwice(0));
  });

  test.each(Object.keys(faults) as Fault[])(
    "whichever request is %s, all of it is saved or nothing, and the app shows which",
    async (fault) => {
      const isClosed = fault === "the last before the app is closed";
      const first = await prepare();
      const old = await held(first);
      expect(await finish(save(first))).toBe(true);
      // Devices take their time, and a heater that a regulation takes over loses its own programme a little later.
      await passMinutes(1);
      const wanted = await held(first);

      for (let at = 1; ; at += 1) {
        const id = await prepare();
        const wasMade = setFault(fault, at);
        let isSaved = false;
        const tellSaved = jest.fn(() => {
          isSaved = true;
        });
        tellLateSavesWith(tellSaved);
        isSaved = await finish(save(id));
        setFault();
        if (!wasMade()) break;
        const account = appState().user.id ?? -1;
        if (isClosed) await finish(resumeAims(account, aimKinds));
        for (let minutes = 0; minutes < 30; minutes += 1) await pass(60_000);

        const left = await held(id);
        expect(tellSaved.mock.calls.length).toBeLessThan(2);
        // A closed app has told its user nothing, so the old state is as right as the new one.
        if (isClosed) expect([old, wanted]).toContainEqual(left);
        else expect([at, left]).toEqual([at, isSaved ? wanted : old]);
        expect([at, shown(tried, id)]).toEqual([at, left]);
        expect(await getAims(account)).toEqual({});
      }
    },
  );
});
