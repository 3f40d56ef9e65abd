import { getNotifications, plainAction } from "@/store/actions";
import { normaliseRecords } from "../loading/normaliseRecords";
import * as objectService from "../objectService";
import { createAppStore } from "../store";

jest.mock("../objectService");

const entry = { uri: "/1", resource: { time: new Date(2024, 2, 5).getTime(), message: "Update done" } };
const answer = (errCode: number, content: object[] = []) =>
  ({ errCode, res: { status: errCode, headers: {}, data: { content } } }) as never;

test("the alert history keeps the cloud's last answer, and is marked as failed when the next request fails", async () => {
  const store = createAppStore();
  const history = async (result: never) => {
    jest.mocked(objectService.get).mockResolvedValueOnce(result);
    store.dispatch(getNotifications());
    await new Promise(setImmediate);
    return store.getState().notifications;
  };
  expect(await history(answer(500))).toEqual({ load: "failed" });
  const filled = { list: [entry.resource], sections: [{ title: "05-03-2024", content: [entry.resource] }] };
  expect(await history(answer(200, [entry]))).toEqual(filled);
  expect(await history(false as never)).toEqual({ ...filled, load: "failed" });
  expect(await history(answer(200))).toEqual({ list: [], sections: [] });
});

test("an answer that arrives after a newer one doesn't change the alert history", async () => {
  const store = createAppStore();
  let answerFirst = (_: never) => {};
  const first = new Promise<never>((resolve) => {
    answerFirst = resolve;
  });
  jest
    .mocked(objectService.get)
    .mockReturnValueOnce(first)
    .mockResolvedValueOnce(answer(200, [entry]));
  store.dispatch(getNotifications());
  store.dispatch(getNotifications());
  await new Promise(setImmediate);
  answerFirst(answer(200));
  await new Promise(setImmediate);
  expect(store.getState().notifications.list).toEqual([entry.resource]);
});

test("an alert names its device, or calls it deleted, only after the home has been loaded", async () => {
  const store = createAppStore();
  const title = () => store.getState().notifications.sections?.[0]?.content[0]?.title;
  const fault = { ...entry, resource: { ...entry.resource, message: "(12) motor-5" } };
  jest.mocked(objectService.get).mockResolvedValueOnce(answer(200, [fault]));
  store.dispatch(getNotifications());
  await new Promise(setImmediate);
  expect(title()).toBeUndefined();
  const fill = (...names: string[]) =>
    store.dispatch(
      plainAction("OBJECTS::FILL", {
        ...normaliseRecords(
          store,
          names.map((name) => ({ id: 12, name, typeName: "Borvane" })),
          {},
        ),
        gatewaysById: {},
      }),
    );
  fill("Drive");
  expect(title()).toBe('Error on "Drive"');
  fill();
  expect(title()).toBe("Item since deleted!");
});
