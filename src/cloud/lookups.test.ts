import type { ServerObject } from "@/records/types";
import { objectDelete, plainAction } from "@/store/actions";
import { injectStore } from "./injectedStore";
import { dataGetKavelaGateway, getObjectByEventName, getObjectDatas, getWeatherObjects } from "./lookups";
import { createAppStore } from "./store";

function storeWith(...objects: ServerObject[]) {
  const store = createAppStore();
  store.dispatch(plainAction("OBJECTS:GET", { objects, gateways: { 7: "gw" } }));
  injectStore(store);
  return store;
}

test("finds a record by its event name, with or without the final slash", () => {
  const gw = { uri: "/7" };
  storeWith({ id: 1, name: "", gw, eventId: "event/a" }, { id: 2, name: "", gw, eventId: "event/b/" });
  expect(["gw_event/a/", "gw_event/a", "gw_event/b/", "gw_event/b"].map(getObjectByEventName)).toEqual([
    1,
    1,
    2,
    undefined,
  ]);
});

test.each([
  [[{ name: "Box" }, { name: "My Kavela", realName: "Kavela-1" }], "My Kavela"],
  [[{ name: "Box" }, { name: "Other", realName: "Kavela-2" }], "Kavela-2"],
  [[{ name: "Box" }], ""],
])("names this edition's gateway among %j", (gateways, name) => {
  const store = storeWith(...gateways.map((gateway, id) => ({ id, typeName: "Gateway", ...gateway })));
  expect(dataGetKavelaGateway(store.getState())).toBe(name);
});

test("gives the named fields of a record, and the weather stations that are left", () => {
  const store = storeWith(
    { id: 1, name: "Paris", type: "Weather" },
    { id: 2, name: "Rome", type: "Weather", img: "sun" },
  );
  expect(getObjectDatas("2", ["name", "img"])).toEqual({ name: "Rome", img: "sun" });
  store.dispatch(objectDelete(1));
  expect(getWeatherObjects()).toEqual([{ id: 2, name: "Rome" }]);
});
