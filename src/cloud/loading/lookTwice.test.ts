import { Api } from "../Api";
import { pursueAim } from "../aims/pursueAim";
import { parameterKind } from "../aims/recordAims";
import { changeSetup } from "../commands/changeSetup";
import { finish } from "../testing/faults";
import { enterHeldCloud } from "../testing/heldCloud";

let cloud: Awaited<ReturnType<typeof enterHeldCloud>>;
let device = 0;

beforeAll(async () => {
  cloud = await enterHeldCloud();
});
beforeEach(async () => {
  await finish(cloud.reset([{ typeName: "KavelaPlugIn", name: "old", parameters: { delay: "old" } }]));
  await finish(Api.getObjects());
  device = (await finish(cloud.record("old"))).id;
});
afterAll(() => cloud.close());

const path = "my/objects/*";
const saves: Record<string, (value: string) => Promise<boolean>> = {
  name: (value) =>
    changeSetup({ owner: device, path: ["name"] }, value, () => Api.renameObject(device, value)),
  parameter: (value) => pursueAim(parameterKind("delay"), device, () => ({ delay: value })),
};

describe.each(Object.entries(saves))("who changes a %s and quickly changes it back", (_, save) => {
  beforeEach(() => finish(save("new")));

  test("hears that it is saved, though the answer gets lost", async () => {
    await finish(cloud.next({ method: "PUT", path, breakOff: true }));
    expect(await finish(save("old"))).toBe(true);
  });

  test("hears that it isn't if the request gets lost, though a server that lags behind has the old value", async () => {
    await finish(cloud.next({ method: "PUT", path, drop: true }));
    await finish(cloud.next({ method: "GET", path, agoMs: 3000, times: 2 }));
    expect(await finish(save("old"))).toBe(false);
  });

  test("can go on at once, though the answer gets lost", async () => {
    await finish(cloud.next({ method: "PUT", path, breakOff: true }));
    const begun = Date.now();
    save("old");
    await finish(new Promise((resolve) => setTimeout(resolve, 500)));
    expect(await finish(save("newest"))).toBe(true);
    expect(Date.now() - begun).toBeLessThan(3000);
  });
});
