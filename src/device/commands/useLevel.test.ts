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

async function touch(moving: number[] = []) {
  const sent: [number, number, string?][] = [];
  const group = (level: string) => ({
    itemId: GROUP,
    statuses: { level },
  });
  const { result, rerender } = await renderHook(
    (level: string) =>
      useLevel(group(level), {
        status: "level",
        send: (id, value, { isSilent }) => sent.push(isSilent ? [id, value, "silent"] : [id, value]),
        isMoving: (id) => moving.includes(id),
      }),
    { initialProps: "30" },
  );
  await act(async () => result.current.hold());
  return { sent, result, rerender };
}

test("a touch stops what moves where it is, and nothing else", async () => {
  const { sent, result } = await touch([RIGHT]);
  await act(async () => result.current.release());
  expect(sent).toEqual([[RIGHT, 80]]);
});

test("a slide begins with each member's own level, and reports don't move the thumb under it", async () => {
  for (const objectId of [LEFT, RIGHT])
    store.dispatch(plainAction("OBJECT::WISH", { objectId, value: { level: 45 } }));
  const { sent, result, rerender } = await touch([RIGHT]);
  await act(async () => result.current.slide(60));
  await act(async () => result.current.slide(70));
  await rerender("31");
  expect(result.current.level).toBe(70);
  await act(async () => result.current.release(70));
  await rerender("45");
  expect(result.current.level).toBe(45);
  expect(sent).toEqual([
    [RIGHT, 80],
    [LEFT, 45, "silent"],
    [GROUP, 70],
  ]);
});

test.each([
  ["37.6", 38],
  ["0", 0],
  [0, 0],
  ["130", 100],
  ["", 50],
  [undefined, 50],
  ["NaN", 50],
])("a device that reports %p stands at %i", (status, level) => {
  expect(levelOf(status)).toBe(level);
});
