import { addStatus, executeAction } from "@/cloud/builders/updating";
import { createAppStore } from "@/cloud/store";
import type { ServerObject } from "@/records/types";
import { plainAction } from "@/store/actions";
import { injectStore } from "@/store/appStore";
import { reportLearnt, reportLearntBefore } from "./learntGates";

jest.mock("@/cloud/builders/updating");
const send = jest.mocked(executeAction);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

test("the app reports a gate's finished self-learning until the cloud accepts the report, even after a restart", async () => {
  const store = createAppStore();
  injectStore(store);
  const gate = (id: number, stage: string, __user_never_learnt: string): ServerObject => ({
    id,
    typeName: "Borvane",
    className: "Gate",
    name: `Gate ${id}`,
    gw: { uri: "/7" },
    statuses: Object.entries({ on_boarding: stage, __user_never_learnt }).map(([name, value]) => ({
      name,
      value,
    })),
  });
  const objects = [gate(1, "on_boarding", "0"), gate(2, "wifi_ok", "1")];
  send.mockResolvedValue({ errCode: 503 });
  jest.mocked(addStatus).mockResolvedValue({ errCode: 200 });
  reportLearnt(1);
  reportLearnt(2);
  await pass(0);
  expect(send).not.toHaveBeenCalled();

  store.dispatch(plainAction("OBJECTS:GET", { objects, gateways: { 7: "System" } }));
  await pass(3_600_000);
  expect(send.mock.calls.every(([id]) => id === 1)).toBe(true);
  expect(jest.mocked(addStatus).mock.calls).toEqual([[2, "__user_never_learnt", "0"]]);

  send.mockClear().mockResolvedValue({ errCode: 200 });
  await reportLearntBefore();
  await pass(0);
  await reportLearntBefore();
  await pass(3_600_000);
  expect(send.mock.calls.map(([id, action]) => [id, action])).toEqual([[1, "SET_ONBOARDING_STATUS_VALUE"]]);
});
