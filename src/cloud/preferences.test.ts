import { eventually } from "../../simulator/testing/eventually";
import { Api } from "./Api";
import { getUserCredentials } from "./credentials";
import {
  deleteAccount,
  getGoogleHomePin,
  getPreferences,
  getRatingSchedule,
  setRatingSchedule,
  updateAssAccess,
  updateGoogleHomePin,
} from "./preferences";
import { connectToCloud, DEMO } from "./testing/simulatedCloud";

let cloud: Awaited<ReturnType<typeof connectToCloud>>;

beforeEach(async () => {
  cloud = await connectToCloud();
  await Api.login(DEMO.login, DEMO.password);
});
afterEach(() => cloud.close());

const writes = async () => (await cloud.requests()).filter((request) => /^P.*preferences/.test(request));

test("the first installation date stays, whatever is written later", async () => {
  await setRatingSchedule({});
  const { installDate } = await getRatingSchedule();
  expect(installDate).toBeGreaterThan(0);
  await setRatingSchedule({ installDate: 1, answered: true });
  expect(await getRatingSchedule()).toEqual({ installDate, answered: true });
});

test("a PIN is created once and changed afterwards", async () => {
  expect(await updateGoogleHomePin("1234")).toBe(true);
  expect(await updateGoogleHomePin("5678")).toBe(true);
  expect(await getGoogleHomePin()).toBe("5678");
});

test("nothing is written when the preferences can't be read", async () => {
  for (const write of [() => setRatingSchedule({}), () => updateGoogleHomePin("1234")]) {
    await cloud.next({ method: "GET", path: "preferences", status: 500 });
    expect(await write()).toBe(false);
  }
  expect(await writes()).toEqual([]);
  await cloud.next({ method: "GET", path: "preferences", status: 500 });
  expect(await getPreferences()).toEqual({});
});

test("a consent that the cloud didn't take is told", async () => {
  expect(await updateAssAccess(true)).toBe(true);
  await cloud.next({ method: "PUT", path: "authorization", drop: true });
  expect(await updateAssAccess(false)).toBe(false);
});

test("a refused deletion leaves the account signed in and live", async () => {
  const logins = async () => (await cloud.log()).filter(({ kind }) => kind === "frame-in").length;
  await eventually(async () => expect(await logins()).toBe(1));
  expect(await deleteAccount({ userCode: "wrong" })).toMatchObject({ errCode: 403 });
  await eventually(async () => expect(await logins()).toBe(2));
  expect(await getUserCredentials(cloud.store)).toMatchObject(DEMO);
});
