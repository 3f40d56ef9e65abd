import type { TFunction } from "i18next";
import { Api } from "@/cloud/Api";
import { store } from "@/cloud/store";
import { plainAction } from "@/store/actions";
import { checkName, createDoorPhone } from "./createDoorPhone";

const t = ((key: string) => key) as TFunction;

function load(id: number, identifier: string, name: string) {
  const record = { id, typeName: "KavelaVDP", className: "Access", name };
  const eventId = `event/io/kavela/access/vdp/${identifier}/`;
  const gw = { uri: "gateways/1" };
  const gateways = { 1: { id: 1, realName: "home", name: "home" } };
  store.dispatch(plainAction("OBJECTS:GET", { objects: [{ ...record, eventId, gw }], gateways } as never));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a door phone whose creation was never answered is found at the next try, any other twin is refused", async () => {
  const answers = [{ errCode: -1, errMsg: "" }, ...Array(2).fill({ errCode: 400, errMsg: "object_exists" })];
  jest.spyOn(Api, "pairingObject").mockImplementation(async () => answers.shift());
  jest.spyOn(Api, "getObjects").mockImplementation(async () => {
    load(7, "VDP1", "Porch");
    return { errCode: 200 };
  });
  const rename = jest.spyOn(Api, "renameObject").mockResolvedValue({ errCode: 200 });
  const create = async (name: string) => {
    const creation = createDoorPhone("VDP1", name);
    await jest.advanceTimersByTimeAsync(4000);
    return creation;
  };

  expect(await create("Porch")).toEqual({ step: "generic_error" });
  expect(await create("Street")).toEqual({ step: "selectOptions", id: 7 });
  expect(rename).toHaveBeenCalledWith(7, "Street");
  expect(checkName("Porch", "VDP1", t)).toBe("addProduct:DEVICE_NAME_ALREADY_IN_USE");
  expect(await create("Street")).toEqual({ step: "object_exists", name: "Porch" });
});
