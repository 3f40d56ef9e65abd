import type { TFunction } from "i18next";
import { Api } from "@/cloud/Api";
import { createOnce } from "@/cloud/commands/createOnce";
import { finish, holdTime, releaseTime } from "@/cloud/testing/faults";
import { connectToCloud, DEMO } from "@/cloud/testing/simulatedCloud";
import { checkName, newDoorPhone } from "./newDoorPhone";

const t = ((key: string) => key) as TFunction;
const create = (identifier: string, name: string) => finish(createOnce(newDoorPhone(identifier, name)));

test("a door phone whose creation got no answer is found at the next try, and can't be added a second time", async () => {
  const cloud = await connectToCloud();
  try {
    await Api.login(DEMO.login, DEMO.password);
    await Api.getObjects();
    holdTime();
    const { pairingObject } = Api;
    const pairing = jest.spyOn(Api, "pairingObject").mockImplementation(async (...product) => {
      await pairingObject(...product);
      return { errCode: -1, errMsg: "" };
    });
    expect(await create("VDP1", "Porch")).toEqual({ errCode: -1, errMsg: "" });
    await finish(Api.getObjects());
    expect(checkName("Porch", "VDP1", t)).toBeUndefined();

    pairing.mockRestore();
    const { id } = await finish(cloud.record("Porch"));
    expect(await create("VDP1", "Street")).toEqual({ errCode: 200, id });
    expect((await finish(cloud.record(id))).name).toBe("Street");
    await finish(Api.getObjects());
    expect(checkName("Street", "VDP1", t)).toBe("addProduct:DEVICE_NAME_ALREADY_IN_USE");
    expect(await create("VDP1", "Gate")).toMatchObject({ errMsg: "object_exists" });
  } finally {
    releaseTime();
    await cloud.close();
  }
});
