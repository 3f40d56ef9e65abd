import { act, renderHook } from "@testing-library/react-native";
import { normaliseRecords } from "@/cloud/loading/normaliseRecords";
import { createAppStore, store } from "@/cloud/store";
import { plainAction } from "@/store/actions";
import { levelOf } from "@/ui";
import { useLevel } from "./useLevel";

const LEFT = 1;
const RIGHT = 2;
const UNTOLD = 3;
const GROUP = 4;

beforeEach(() => {
  const shutter = (id: number, level: string) => ({
    id,
    name: `shutter ${id}`,
    typeName: "KavelaModuleShutter",
    statuses: [{ name: "level", value: level }],
  });
  const components = [LEFT, RIGHT, UNTOLD].map((id) => ({ uri: `/${id}` }));
  const group = { id: GROUP, name: "all", typeName: "composite", components };
  const datas = [shutter(LEFT, "30"), shutter(RIGHT, "80"), shutter(UNTOLD, "NaN"), group];
  store.dispatch(
    plainAction("OBJECTS::FILL", {
      ...normaliseRecords(createAppStore(), datas, {}),
      gatewaysById: {},
    }),
  );
});

async function touch(itemId: number, moving: number[] = []) {
  const sent: [number, number, string?][] = [];
  const { result, rerender } = await renderHook(
    (level: string) =>
      useLevel(
        { itemId, statuses: { level } },
        {
          status: "level",
          send: (id, value, { isQuiet }) => sent.push(isQuiet ? [id, value, "silent"] : [id, value]),
          isMoving: (id) => moving.includes(id),
        },
      ),
    { initialProps: "30" },
  );
  await act(async () => result.current.hold());
  return { sent, result, rerender };
}

test("when the user touches a group's slider, only its moving members are stopped", async () => {
  const { sent, result } = await touch(GROUP, [RIGHT]);
  await act(async () => result.current.release());
  expect(sent).toEqual([[RIGHT, 80]]);
});

test.each([
  ["a device at rest is first sent its present level", LEFT, [], [[LEFT, 45, "silent"]]],
  ["a moving device is stopped", LEFT, [LEFT], [[LEFT, 30]]],
  ["a device without a known level is sent nothing", UNTOLD, [], []],
  ["a group is sent nothing", GROUP, [], []],
  ["the moving members of a group are stopped", GROUP, [RIGHT], [[RIGHT, 80]]],
])("when the user begins to drag a slider, %s", async (_, device, moving, first) => {
  store.dispatch(plainAction("OBJECT::WISH", { objectId: LEFT, value: { level: 45 } }));
  const { sent, result } = await touch(device, moving);
  await act(async () => result.current.slide(60));
  await act(async () => result.current.slide(70));
  await act(async () => result.current.release(70));
  expect(sent).toEqual([...first, [device, 70]]);
});

test("reports don't move the thumb under the finger", async () => {
  const { result, rerender } = await touch(LEFT);
  await act(async () => result.current.slide(70));
  await rerender("31");
  expect(result.current.level).toBe(70);
  await act(async () => result.current.release(70));
  await rerender("45");
  expect(result.current.level).toBe(45);
});

test.each([
  ["37.6", 38],
  ["0", 0],
  [0, 0],
  ["130", 100],
  ["", 50],
  [undefined, 50],
  ["NaN", 50],
])("a device that reports the level %p is shown at %i", (status, level) => {
  expect(levelOf(status)).toBe(level);
});
