import { createRecord, entriesOf, type RecordSeed, refuseTwin } from "../devices/createRecord";
import { type ActionCall, execute } from "../devices/execute";
import { findKind, findPairedKind } from "../devices/kinds";
import { type Call, fieldsOf, homeOf, listOf, type Route, sessionOf } from "../http/call";
import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";
import { toEntries, toResource, uses } from "./resource";

function recordOf(call: Call): HomeRecord {
  const record = homeOf(call).records.get(Number(call.params.id));
  if (!record) throw new Refusal(404, "object_not_found", `There is no object ${call.params.id}.`);
  return record;
}

function answer(call: Call, record: HomeRecord) {
  return { resource: toResource(homeOf(call), record, call.origin) };
}

/** Refuses a device that any account has already, whatever its record is called there. */
function refuseKnownDevice(world: World, home: Home, serial: string): void {
  const isThere = ({ records }: Home) =>
    [...records.values()].some(({ realName }) => realName.endsWith(`/${serial}`));
  if (isThere(home)) throw new Refusal(400, "object_exists", `The home already has ${serial}.`);
  if (world.accounts.some((account) => isThere(account.home))) {
    throw new Refusal(400, "object_exists_elsewhere", `Another account has ${serial}.`);
  }
}

function create(world: World, call: Call) {
  const home = homeOf(call);
  const { typeName, realName, ...rest } = fieldsOf(call) as unknown as RecordSeed & { typeName: string };
  // For a device paired by radio, `realName` holds its id, type and subtype in place of a name.
  const radio =
    typeof realName === "object" ? (realName as { id: string; type: string; subtype: string }) : null;
  const kind = radio ? findPairedKind(radio.type, radio.subtype) : findKind(typeName, rest.appName);
  if (!kind) {
    const what = radio ? `${radio.type}/${radio.subtype}` : typeName;
    throw new Refusal(422, "unknown_type", `There is no kind of object "${what}".`);
  }
  const unique = radio ? `io/kavela/${kind.path}/${radio.id}` : realName;
  const serial = kind.isNumbered ? realName?.split("/").pop() : radio?.id;
  if (serial) refuseKnownDevice(world, home, serial);
  else if (realName) refuseTwin(home, realName);
  const kindWhenNew = radio && kind.newStatuses ? { ...kind, statuses: kind.newStatuses } : kind;
  const defaults = { flags: kind.newFlags, connected: !kind.waitsForBoard };
  const record = home.add(createRecord(home, kindWhenNew, { ...defaults, ...rest, realName: unique }));
  return answer(call, record);
}

function update(call: Call) {
  const home = homeOf(call);
  const record = recordOf(call);
  const { name, flags, parameters, statuses, actions, ...others } = fieldsOf(call) as Partial<RecordSeed> & {
    actions?: ActionCall[];
  };
  const unknown = Object.keys(others);
  if (unknown.length > 0) {
    throw new Refusal(
      422,
      "unknown_field",
      `An object has no field "${unknown.join('", "')}" that could be set.`,
    );
  }
  for (const action of actions ?? []) execute(home, record, action);
  for (const [status, value] of entriesOf(statuses)) home.report(record, status, String(value));
  if (name !== undefined) record.name = name;
  Object.assign(record.flags, flags);
  for (const [parameter, value] of entriesOf(parameters)) record.parameters.set(parameter, value);
  if (name !== undefined || flags || parameters) home.changed(record, sessionOf(call).id);
  return answer(call, record);
}

function remove(home: Home, ids: number[]) {
  home.after(home.pace.deletion, () => {
    for (const id of ids) home.remove(id);
  });
  return {};
}

function search(call: Call) {
  const home = homeOf(call);
  const [name, used] = [call.query.get("byName"), call.query.get("byUses")];
  if (name === null && used === null) {
    throw new Refusal(400, "invalid_search", 'A search needs "byName" or "byUses".');
  }
  const found = [...home.records.values()].filter((record) =>
    name !== null ? record.name === name : uses(record, Number(used)),
  );
  return { resource: { objects: toEntries(home, found, call.origin) } };
}

function list(call: Call) {
  const home = homeOf(call);
  return { content: toEntries(home, home.records.values(), call.origin) };
}

export const objectRoutes = (world: World): Route[] => [
  { method: "GET", path: "my/objects", handle: list },
  { method: "POST", path: "my/objects", handle: (call) => create(world, call) },
  {
    method: "DELETE",
    path: "my/objects",
    handle: (call) =>
      remove(
        homeOf(call),
        listOf<{ id: number }>(call).map(({ id }) => Number(id)),
      ),
  },
  { method: "GET", path: "my/objects/:id", handle: (call) => answer(call, recordOf(call)) },
  { method: "PUT", path: "my/objects/:id", handle: update },
  {
    method: "DELETE",
    path: "my/objects/:id",
    handle: (call) => remove(homeOf(call), [recordOf(call).id]),
  },
  { method: "GET", path: "my/search", handle: search },
];
