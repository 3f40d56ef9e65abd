import { getObjectByRealName } from "@/store/selectors";
import { Api } from "../Api";
import { connectToCloud, DEMO } from "../testing/simulatedCloud";
import { createOnce } from "./createOnce";

test("a record whose creation got no answer is ours, a stranger's twin never", async () => {
  const cloud = await connectToCloud();
  try {
    await Api.login(DEMO.login, DEMO.password);
    let lose = 0;
    const create = (name: string) =>
      createOnce(
        name,
        async () => {
          const answer = await Api.createObject({ typeName: "composite", name, realName: name });
          lose -= 1;
          return lose < 0 ? answer : { errCode: -1 };
        },
        (state) => getObjectByRealName(state, name),
      );
    const idOf = async (name: string) => (await cloud.record(name)).id;

    lose = 1;
    expect(await create("Lamps")).toEqual({ errCode: 200, id: await idOf("Lamps") });
    expect(await create("Lamps")).toMatchObject({ errMsg: "object_exists" });

    lose = 2;
    expect(await create("Plugs")).toEqual({ errCode: -1 });
    // Whose the twin is can't be told before the home is read.
    await cloud.next({ method: "GET", path: "my/objects", status: 503 });
    expect(await create("Plugs")).toEqual({ errCode: -1 });
    expect(await create("Plugs")).toEqual({ errCode: 200, id: await idOf("Plugs") });
  } finally {
    await cloud.close();
  }
});
