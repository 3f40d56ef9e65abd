import { Api } from "./Api";
import {
  getGoogleHomePin,
  getPreferences,
  getRatingSchedule,
  setRatingSchedule,
  setUserDefinedPreferences,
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

test("the schedule for asking the user for a rating isn't overwritten if it can't be read", async () => {
  await setUserDefinedPreferences("schedule_rating", "soon");
  const before = await writes();
  expect(await setRatingSchedule({})).toBe(false);
  expect(await writes()).toEqual(before);
});

test("a PIN is created once and changed afterwards", async () => {
  expect(await updateGoogleHomePin("1234")).toBe(true);
  expect(await updateGoogleHomePin("5678")).toBe(true);
  expect(await getGoogleHomePin()).toBe("5678");
});

test("preferences that can't be read aren't overwritten", async () => {
  for (const write of [() => setRatingSchedule({}), () => updateGoogleHomePin("1234")]) {
    await cloud.next({ method: "GET", path: "preferences", status: 500 });
    expect(await write()).toBe(false);
  }
  expect(await writes()).toEqual([]);
  await cloud.next({ method: "GET", path: "preferences", status: 500 });
  expect(await getPreferences()).toEqual({});
});
