import { plainAction, updateStatus } from "@/store/actions";
import { injectStore } from "@/store/appStore";
import { getAccountId, getObjectById } from "@/store/selectors";
import { dropAim, getAims } from "../aims/keptAims";
import { restAims } from "../aims/looks";
import { readRecord } from "../loading/readRecord";
import { createAppStore } from "../store";
import { changeSetup } from "./changeSetup";
import { tellFailuresWith } from "./tellCommandFailure";

jest.mock("../loading/readRecord");

const PHONE = 1;
const path = ["statusDictionary", "push"] as const;
const tell = jest.fn();
const sent: string[] = [];
const answers: ((isTaken: boolean) => void)[] = [];
let store: ReturnType<typeof createAppStore>;

const shown = () => getObjectById(store.getState(), PHONE)?.statusDictionary.push;
const change = (value: string) =>
  changeSetup({ owner: PHONE, path }, value, () => {
    sent.push(value);
    return new Promise((resolve) => answers.push(resolve));
  });
async function answer(isTaken: boolean) {
  await jest.advanceTimersByTimeAsync(0);
  answers.shift()?.(isTaken);
  await jest.advanceTimersByTimeAsync(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  sent.length = 0;
  store = createAppStore();
  injectStore(store);
  tellFailuresWith(tell);
  const phone = { id: PHONE, name: "Phone", statuses: [{ name: "push", value: "on" }] };
  store.dispatch(plainAction("OBJECTS:GET", { objects: [phone], gateways: {} }));
});
afterEach(async () => {
  await jest.advanceTimersByTimeAsync(60_000);
  restAims();
  const account = getAccountId(store.getState());
  for (const aim of Object.values(await getAims(account))) await dropAim(account, aim);
  jest.useRealTimers();
});

test.each([
  ["on", "both changes are taken", [true, true], 0],
  ["off", "the second change is refused", [true, false], 1],
  ["on", "the first change is refused", [false, true], 0],
])("a setting changed to off and quickly on again ends as %j if %s", async (value, _, outcomes, told) => {
  change("off");
  await jest.advanceTimersByTimeAsync(0);
  change("on");
  for (const isTaken of outcomes) {
    expect(shown()).toBe("on");
    await answer(isTaken);
  }
  expect(sent).toEqual(["off", "on"]);
  expect(shown()).toBe(value);
  expect(tell).toHaveBeenCalledTimes(told);
});

test("a setting shows its old value again if no answer comes, and is read again if the answer comes late", async () => {
  change("off");
  await jest.advanceTimersByTimeAsync(10_000);
  expect(shown()).toBe("on");
  expect(readRecord).toHaveBeenCalledTimes(1);
  await answer(true);
  expect(readRecord).toHaveBeenCalledTimes(2);
});

test("a change without an answer counts as made if the cloud holds the new value", async () => {
  const statuses = [{ name: "push", value: "off" }];
  jest.mocked(readRecord).mockResolvedValueOnce({ id: PHONE, name: "Phone", statuses });
  change("off");
  await answer(false);
  expect(shown()).toBe("off");
  expect(tell).not.toHaveBeenCalled();
});

test("settings of one device are sent one after the other", async () => {
  const rename = jest.fn(() => new Promise<boolean>((resolve) => answers.push(resolve)));
  changeSetup({ owner: PHONE, path: ["name"] }, "Mine", rename);
  const saving = change("off");
  await jest.advanceTimersByTimeAsync(0);
  expect([rename.mock.calls.length, sent]).toEqual([1, []]);
  await answer(true);
  await answer(true);
  expect(await saving).toBe(true);
  expect(shown()).toBe("off");
});

test("if two phones change a setting at the same time, the app reads it from the cloud a moment later", async () => {
  change("off");
  store.dispatch(updateStatus(PHONE, "push", "quiet"));
  await answer(true);
  expect(shown()).toBe("off");
  expect(readRecord).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(readRecord).toHaveBeenCalledTimes(1);
});
