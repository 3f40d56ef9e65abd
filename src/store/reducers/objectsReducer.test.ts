/*
 * Plays sequences of actions through `objectsReducer` and checks the records together with the
 * indexes that must agree with them. `light` makes a server record, `fill`, `add` and `update`
 * normalise such records and wrap them in actions, and `reduce` runs the actions in order from the
 * initial state. The store serves only the normalising: the tests dispatch nothing to it and call
 * the reducer directly. Where nothing may change, they compare with `toBe`, since a new but equal
 * object would count as a change for whoever selects it.
 */
import { normaliseRecords } from "@/cloud/loading/normaliseRecords";
import { createAppStore } from "@/cloud/store";
import { normaliseObjectsVelta } from "@/records/normaliseObjects";
import type { ServerObject, StoredObject } from "@/records/types";
import {
  type AppAction,
  maintenanceAdd,
  objectDelete,
  objectUpdateProperty,
  plainAction,
  updateParameter,
  updateRDependencies,
  updateStatuses,
} from "../actions";
import { getObjectByEventName } from "../selectors";
import type { ObjectsState } from "../state";
import { objectsReducer } from "./objectsReducer";
import { readSetting } from "./settings";

const store = createAppStore();
/**
 * The `gw` of each light, "/7", leads to this name, which then stands in front of the event path:
 * "event/io/kavela/gate/1/" is found as "gw_event/io/kavela/gate/1/".
 */
const gateways = { 7: "gw" };
/**
 * Name and event path contain the id, so that each light has its own entry in the indexes.
 * `fields` comes last and can override any default.
 */
const light = (id: number, fields: Partial<ServerObject> = {}): ServerObject => ({
  id,
  name: `light ${id}`,
  realName: `real ${id}`,
  className: "Light",
  typeName: "KavelaLight",
  gw: { uri: "/7" },
  eventId: `event/io/kavela/light/${id}/`,
  ...fields,
});
const normalise = (datas: ServerObject[]) => normaliseRecords(store, datas, gateways);
const fill = (...datas: ServerObject[]) =>
  plainAction("OBJECTS::FILL", { ...normalise(datas), gatewaysById: gateways });
const add = (...datas: ServerObject[]) => plainAction("OBJECT::ADD", normalise(datas));

/**
 * `others` are the records that a group can find its members among. An id that isn't among them
 * gives `undefined`, like a member that has left the home.
 */
const update = (data: ServerObject, ...others: ServerObject[]) => {
  // `loaded` is taken out because the payload of `OBJECT::UPDATE` has no such list. The other
  // lists go along to re-index the record.
  const {
    entities,
    loaded: _,
    ...lists
  } = normaliseObjectsVelta({
    datas: [data],
    gateways,
    findObject: (id) => normalise(others).entities.objects?.[id],
  });
  const value = entities.objects?.[data.id] as StoredObject;
  return plainAction("OBJECT::UPDATE", { id: data.id, value, ...lists });
};

/**
 * The explicit `undefined` makes the reducer start from its initial state. Without it,
 * `Array.reduce` would take the first action for the state.
 */
const reduce = (...actions: AppAction[]) =>
  actions.reduce<ObjectsState | undefined>(objectsReducer, undefined) as ObjectsState;
const recordOf = (state: ObjectsState, id: number) => state.entities.objects.get(id);

// Light 2 is in both loads and must be listed once, while light 1 must leave no trace in any
// index.
test("a full load replaces all records and lists", () => {
  const state = reduce(fill(light(1), light(2)), fill(light(2), light(3, { className: "Gate" })));
  expect(Object.keys(state.entities.objects.toMap())).toEqual(["2", "3"]);
  expect(state.loaded).toEqual([2, 3]);
  expect(state.objectsVisible).toEqual([2, 3]);
  expect(state.objectsByTypes).toEqual({ Light: [2], Gate: [3] });
  expect(state.objectsByNames).toEqual({ "light 2": 2, "light 3": 3 });
  expect(Object.keys(state.objectsByEventsName)).toHaveLength(2);
});

test("a load without records empties the home", () => {
  const state = reduce(fill(light(1)), fill());
  expect(recordOf(state, 1)).toBeUndefined();
  // `isKnown` is true here as well: an empty home is still the result of a load.
  expect(state).toMatchObject({ loaded: [], objectsByNames: {}, objectsVisible: [], isKnown: true });
});

// Each row is a list of arguments, and its only argument is a path, hence the double brackets.
// With one pair fewer, Jest would spread the path and pass its first part alone.
test.each([[["parameters", "setpoint_manual"]], [["flags", "hidden"]], [["deviceData", "gate"]], [["name"]]])(
  "while a new value of %j is being saved, a load doesn't replace it; if it is refused, the loaded value shows",
  (path) => {
    const home = (value: unknown) => {
      const [key = "", name] = path;
      // Builds the field in the shape that the path needs: ["flags", "hidden"] gives `flags: {
      // hidden: "old" }`, ["name"] gives `name: "old"`, and parameters become a list with one
      // entry.
      const level = key === "parameters" ? [{ name, value }] : name ? { [name]: value } : value;
      return fill(light(1, { [key]: level }));
    };
    const setting = { owner: 1, path };
    const shown = (...actions: AppAction[]) => {
      const record = recordOf(reduce(...actions), 1);
      return record && readSetting(record, path);
    };
    // The second load arrives while the wish is pending. Its value must be remembered though it
    // isn't shown, because a refusal brings it up.
    const wished = [
      home("old"),
      plainAction("SETTING::WISH", { ...setting, value: "new" }),
      home("told since"),
    ];
    const end = plainAction("SETTING::END", setting);
    expect(shown(...wished)).toBe("new");
    // An end without `SETTING::TAKEN` before it counts as a refusal.
    expect(shown(...wished, end)).toBe("told since");
    // A load can still bring the old value after the new one was taken, for example if it was read
    // before the save. That must not bring "old" back, neither before nor after the end. Only a
    // load that follows the end counts again.
    const taken = [...wished, plainAction("SETTING::TAKEN", { ...setting, value: "new" }), home("old")];
    expect(shown(...taken, end)).toBe("new");
    expect(shown(...taken, end, home("last"))).toBe("last");
  },
);

test("an added record joins the lists, once", () => {
  const before = reduce(fill(light(1)), add(light(2)));
  expect(before.objectsByTypeNames.KavelaLight).toEqual([1, 2]);
  expect(before.objectsVisible).toEqual([1, 2]);
  // Adding a known id is ignored as a whole: even the new name "again" isn't taken over, and the
  // state stays the same object.
  expect(objectsReducer(before, add(light(2, { name: "again" })))).toBe(before);
});

test("a status update changes only the statuses that it names, and their pictures", () => {
  const statusImages = [{ status: "status", iconSet: "gate_on_off" }];
  const statuses = [
    { name: "status", value: "off" },
    { name: "level", value: "20" },
  ];
  const before = reduce(fill(light(1, { typeName: "Gate", statuses, statusImages }), light(2)));
  // The id comes as text and must still find record 1.
  const after = objectsReducer(before, updateStatuses("1", { status: "on" }));
  expect(recordOf(after, 1)).toMatchObject({
    statusDictionary: { status: "on", level: "20" },
    statusesActiveImages: ["gate_open.svg"],
  });
  // The earlier state must keep its value, as the reducer may not write into a record it was
  // given. Record 2 must even stay the same object.
  expect(recordOf(before, 1)?.statusDictionary.status).toBe("off");
  expect(recordOf(after, 2)).toBe(recordOf(before, 2));
});

// "constructor" is a name that every plain object inherits, so a careless lookup by key would find
// something there although no such record exists.
test.each<[string, AppAction]>([
  ["a status update", updateStatuses(99, { status: "on" })],
  ["a property update", objectUpdateProperty(99, "name", "ghost")],
  [
    "an event",
    plainAction("OBJECT::UPDATE::PROPERTY::FROM::WEBSOCKET", {
      objectEventId: "x",
      propertyName: "connected",
      value: true,
    }),
  ],
  ["a status update whose id is no number", updateStatuses("constructor", { status: "on" })],
  ["a deletion", objectDelete("99")],
])("for an unknown record, %s changes nothing", (_, action) => {
  const before = reduce(fill(light(1)));
  expect(objectsReducer(before, action)).toBe(before);
});

// Light 1 holds its parameters as a list and light 2 as a map, since records come in both shapes.
test("a changed parameter keeps its place in the list, and a new one comes last; a map stays a map", () => {
  const parameters = ["a", "b", "c"].map((name) => ({ name, value: 0 }));
  const state = reduce(
    fill(light(1, { parameters }), light(2, { parameters: { a: 0 } })),
    updateParameter(1, "b", 5),
    updateParameter(1, "d", 6),
    updateParameter(2, "a", 5),
  );
  expect(recordOf(state, 1)?.parameters).toEqual([
    { name: "a", value: 0 },
    { name: "b", value: 5 },
    { name: "c", value: 0 },
    { name: "d", value: 6 },
  ]);
  expect(recordOf(state, 2)?.parameters).toEqual({ a: 5 });
});

// "/12" is the beginning of "/123", and "/1" that of "/11", so only a comparison of whole ids
// removes the right ones. Leaving works on both sides: light 1 loses the group, and group 12 loses
// light 1 but keeps 11. The ids come as numbers and as text.
test("a device that leaves group 12 stays in group 123", () => {
  const components = [{ uri: "/1" }, { uri: "/11" }];
  const state = reduce(
    fill(light(1), light(11), light(12, { typeName: "composite", components }), light(123)),
    updateRDependencies([1], [], 123, "groups"),
    updateRDependencies([1], [], "12", "groups"),
    updateRDependencies([], ["1"], 12, "groups"),
  );
  expect(recordOf(state, 1)?.rDependencies?.groups).toEqual([{ uri: "/123" }]);
  expect(recordOf(state, 12)?.components).toEqual(["11"]);
});

// Member 55 can't be found, so light 1 is the first that is left. The group wasn't in the load, so
// the first update adds it. The second one must not list 9 twice.
test("a refreshed group takes the type and picture of its first member that is left", () => {
  const components = [{ uri: "/55" }, { uri: "/1" }];
  const group = light(9, { className: "Composite", typeName: "composite", components });
  const lamp = light(1, { img: "lamp" });
  const state = reduce(fill(lamp), update(group, lamp), update(group, lamp));
  expect(recordOf(state, 9)).toMatchObject({ uniType: "KavelaLight", img: "lamp" });
  expect(state.objectsByTypeNames.KavelaLight).toEqual([1, 9]);
  expect(state.objectsVisible).toEqual([1, 9]);
});

test("a changed record is found by its new type, name and event path; the other lists stay as they are", () => {
  const before = reduce(fill(light(1), light(2), light(3)));
  const online = { typeName: "Gate", eventId: "event/io/kavela/gate/1/", name: "gate" };
  const after = objectsReducer(before, update(light(1, online)));
  expect(after.objectsByTypeNames).toEqual({ KavelaLight: [2, 3], Gate: [1] });
  expect(getObjectByEventName({ objects: after }, "gw_event/io/kavela/gate/1/")).toBe(1);
  expect(Object.values(after.objectsByEventsName).sort()).toEqual([1, 2, 3]);
  expect(after.objectsByNames).toEqual({ gate: 1, "light 2": 2, "light 3": 3 });

  // An empty status list changes the record but not its type, name or event path, so each index
  // must stay the very same object.
  const again = objectsReducer(after, update(light(1, { ...online, statuses: [] })));
  // `entities` is left out because the changed record makes a new table.
  const { entities: _, ...indexes } = after;
  for (const [name, index] of Object.entries(indexes)) expect(again[name as keyof ObjectsState]).toBe(index);
});

// Light 3 takes the name "same" over from light 1. Deleting 1 may remove only the entries that
// still point to 1, so the name goes on leading to 3. The list for "Lamp" stays behind empty.
test("a deleted record leaves all lists; a name that another record has taken over stays with that one", () => {
  const state = reduce(
    fill(light(1, { name: "same", type: "Lamp" }), light(2)),
    add(light(3, { name: "same" })),
    objectDelete("1"),
  );
  expect(state).toMatchObject({
    loaded: [2, 3],
    objectsVisible: [2, 3],
    objectsByNames: { same: 3, "light 2": 2 },
    objectsByTypes: { Lamp: [], Light: [2, 3] },
    objectsByTypeNames: { KavelaLight: [2, 3] },
    kavelaObjectsByDeviceId: { 2: 2, 3: 3 },
  });
  expect(Object.values(state.objectsByEventsName)).toEqual([2, 3]);
  expect(recordOf(state, 1)).toBeUndefined();
});

// Light 2 starts without flags and gets its first one here, while light 1 must keep `renamed`. The
// disguise shows in two places, the record's `forceRefresh` and the run-time data. Maintenance is
// asked for with 1 and "1", which is one device.
test("flags, run-time data and maintenance change only for the records that an action names", () => {
  const state = reduce(
    fill(light(1, { flags: { renamed: true } }), light(2)),
    plainAction("FLAGS_DIRECTS", { ids: ["1", 2], flag: "deactivated", value: true }),
    plainAction("DEV_DISGUISE_ACTION", { id: 1, disguiseType: "KavelaHeater" }),
    maintenanceAdd(1),
    maintenanceAdd("1"),
  );
  expect(recordOf(state, 1)).toMatchObject({
    flags: { renamed: true, deactivated: true },
    forceRefresh: "KavelaHeater",
  });
  expect(recordOf(state, 2)?.flags).toEqual({ deactivated: true });
  expect(state.runtimeDatas).toEqual({ 1: { disguiseType: "KavelaHeater" } });
  expect(state.maintenance).toEqual([1]);
});
