import { createAppStore } from "@/cloud/store";
import type { ServerObject } from "@/records/types";
import { plainAction } from "@/store/actions";
import { checkQrCode, generateName } from "./checkQrCode";

function homeOf(...objects: Pick<ServerObject, "name" | "realName" | "flags">[]) {
  const store = createAppStore();
  const records = objects.map((object, id) => ({
    id,
    typeName: "VDoorBell",
    className: "Access",
    ...object,
  }));
  store.dispatch(plainAction("OBJECTS:GET", { objects: records, gateways: {} }));
  return store.getState();
}

test.each([
  [
    "https://maker.example/a-b/QR1-634410",
    "a new bell",
    { errCode: 0, deviceUid: "QR1", deviceSn: "634410" },
  ],
  ["QR1-617725-more", "a new bell", { errCode: 0, deviceUid: "QR1" }],
  ["QR1-6344100", "no bell", { errCode: 1 }],
  ["QR1-634410 ", "no bell", { errCode: 1 }],
  ["QR1-toString", "no bell", { errCode: 1 }],
  ["QR1_634410", "no bell", { errCode: 1 }],
  ["/MINE-634410", "a bell of this home", { errCode: 2, info: "Street", id: 0, disabled: false }],
  ["/UNPAID-634410", "an unpaid bell of this home", { errCode: 2, info: "Garden", id: 1, disabled: true }],
])("the code %j belongs to %s", (text, _, result) => {
  const home = homeOf(
    { name: "Street", realName: "access/vdp/MINE" },
    { name: "Garden", realName: "access/vdp/UNPAID", flags: { disabled: true } },
  );
  expect(checkQrCode(text, home, Date.now())).toMatchObject(result);
});

test.each([
  [["Bell 2", "bell"], "Bell"],
  [["Bell", "Bell 1", "Bell 3"], "Bell 2"],
])("in a home with devices called %j, a new bell is called %s", (names, name) => {
  expect(generateName("Bell", homeOf(...names.map((taken) => ({ name: taken }))))).toBe(name);
});
