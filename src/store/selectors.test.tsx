import { act, render } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { createAppStore } from "@/cloud/store";
import type { ServerObject } from "@/records/types";
import { objectDelete, plainAction, updateStatus } from "./actions";
import { useAppSelector } from "./hooks";
import {
  getDefaultImage,
  getObjectById,
  getObjectsByTypeName,
  getObjectsVisible,
  getWidgetReference,
} from "./selectors";

const record = (id: number, typeName: string, fields: Partial<ServerObject> = {}): ServerObject => ({
  id,
  name: `device ${id}`,
  className: "Device",
  typeName,
  ...fields,
});

function storeWith(...objects: ServerObject[]) {
  const store = createAppStore();
  store.dispatch(plainAction("OBJECTS:GET", { objects, gateways: {} }));
  return store;
}

test.each([
  ["KavelaBoiler,KavelaHeater", [2, 1]],
  ["KavelaHeater,KavelaBoiler", [1, 2]],
  ["Missing,KavelaBoiler", [2]],
  ["Missing", []],
  ["constructor", []],
  ["Orbelles", [3, 4]],
  [undefined, []],
])("the type names %j select the records %j", (typeNames, ids) => {
  const store = storeWith(
    record(1, "KavelaHeater"),
    record(2, "KavelaBoiler"),
    record(3, "Orbelle_482350"),
    record(4, "Orbelle_2"),
  );
  expect(getObjectsByTypeName(store.getState(), typeNames)).toEqual(ids);
});

test("a list of records stays the same object until its content changes", () => {
  const store = storeWith(record(1, "Light"), record(2, "Plug"));
  const ask = () => getObjectsByTypeName(store.getState(), "Light,Plug", true);
  const first = ask();
  store.dispatch(updateStatus(1, "status", "on"));
  expect(ask()).toBe(first);
  store.dispatch(objectDelete(1));
  expect(ask()).toEqual([{ id: 2, name: "device 2" }]);
});

test.each([
  ["a device shows the device", 1, { id: 1 }],
  ["a group shows its first member", 8, { id: 1 }],
  ["a group without members shows an empty state", 9, {}],
  ["an unknown record shows nothing", 5, undefined],
  ["a group whose first member is offline shows the next one", 10, { id: 2 }],
  ["a group whose only member is offline shows that member", 11, { id: 3 }],
  ["a group whose first member was deleted shows the next one", 12, { id: 2 }],
  ["a group whose members were all deleted shows an empty state", 13, {}],
])("the card of %s", (_, id, shown) => {
  const state = storeWith(
    record(1, "Light"),
    record(8, "composite", { components: [{ uri: "/1" }, { uri: "/2" }] }),
    record(9, "composite"),
    record(2, "Light", { connected: true }),
    record(3, "Light", { connected: false }),
    record(10, "composite", { components: [{ uri: "/3" }, { uri: "/2" }] }),
    record(11, "composite", { components: [{ uri: "/3" }] }),
    record(12, "composite", { components: [{ uri: "/55" }, { uri: "/2" }] }),
    record(13, "composite", { components: [{ uri: "/55" }] }),
  ).getState();
  const reference = getWidgetReference(state, id);
  expect(reference && { ...(reference.id && { id: reference.id }) }).toEqual(shown);
  expect(getWidgetReference(state, id)).toBe(reference);
  expect(getDefaultImage(state, id)).toBe(getDefaultImage(state, id));
});

let drawn: number[] = [];

function Card({ id }: { id: number }) {
  useAppSelector((state) => getObjectById(state, id));
  drawn.push(id);
  return null;
}

function Cards() {
  return useAppSelector(getObjectsVisible).map((id) => <Card key={id} id={id} />);
}

test("a status event redraws the card that shows it, and no other", async () => {
  const store = storeWith(...Array.from({ length: 100 }, (_, at) => record(at, "Light")));
  await render(
    <Provider store={store}>
      <Cards />
    </Provider>,
  );
  expect(drawn).toHaveLength(100);
  drawn = [];
  await act(async () => {
    store.dispatch(updateStatus(42, "status", "on"));
  });
  expect(drawn).toEqual([42]);
});
