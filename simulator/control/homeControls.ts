/*
 * Lets tests and the phone page read a home's records, add or remove them, report statuses, and do
 * what people could do at a device. Calls about a whole home find it through the account in the
 * query, while calls about one record search all accounts by its id. Deeds come from the record's
 * kind, apart from cutting and restoring power, which are added here. Listing deeds and doing one
 * both ask `deedsOf` at that moment, so a deed can be done only while it would be listed.
 */
import { toResource, toStatuses } from "../cloud/resource";
import { Device } from "../devices/device";
import { kindOf } from "../devices/kinds";
import { callsOf, DoorLine, isManner, manners } from "../doorPeer/DoorLine";
import { addRecord, checkSeeds, type Seed } from "../homes/builder";
import { type Call, fieldsOf, listOf, type Route } from "../http/call";
import type { HomeRecord } from "../world/records";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";
import { accountOf, findRecord, textOf } from "./lookUp";

type Deed = (device: Device) => void;

const cutPower: Deed = (device) => {
  // A motion under way would otherwise still report its end after the power is gone.
  device.halt();
  device.report({ present: "0" });
};

const restorePower: Deed = (device) => device.report({ present: "1" });

/** What people can do at a device now. */
function deedsOf(record: HomeRecord): Record<string, Deed> {
  const kind = kindOf(record.typeName, record.details.appName);
  // Virtual records have no power to cut, so whether they are connected plays no part.
  if (kind.virtual) return kind.deeds ?? {};
  // Without power nothing else can be done at the device, so this deed replaces those of its kind.
  if (!record.connected) return { "give it power again": restorePower };
  return { ...kind.deeds, "cut its power": cutPower };
}

function listDeeds(world: World, call: Call) {
  const records = [...accountOf(world, call).home.records.values()];
  const all = records.map((record) => ({
    id: record.id,
    name: record.name,
    deeds: Object.keys(deedsOf(record)),
  }));
  // Records at which nobody can do anything, such as virtual ones without deeds, are left out.
  return all.filter(({ deeds }) => deeds.length > 0);
}

function doDeed(world: World, call: Call) {
  const { account, record } = findRecord(world, fieldsOf(call).id);
  const wanted = textOf(call, "deed");
  const deeds = deedsOf(record);
  // Looks at own properties only, so that a name every object inherits, such as "toString", isn't
  // taken for a deed.
  if (!Object.hasOwn(deeds, wanted)) {
    const known = Object.keys(deeds).join('", "');
    const text = `Nobody can "${wanted}" at "${record.name}"; what can be done: "${known}".`;
    throw new Refusal(400, "unknown_deed", text);
  }
  deeds[wanted]?.(new Device(record, account.home));
  return {};
}

function listRecords(world: World, call: Call) {
  const { home } = accountOf(world, call);
  // The statuses must follow the spread: they replace those that `toResource` has put into the
  // resource.
  return [...home.records.values()].map((record) => ({
    ...toResource(home, record, call.origin),
    // With the statuses that a device keeps to itself.
    statuses: toStatuses(record.statuses),
  }));
}

function addRecords(world: World, call: Call) {
  const { home } = accountOf(world, call);
  const seeds = listOf<Seed>(call);
  // The whole list is checked before the first record is added, so a bad seed doesn't leave half
  // of the list in the home.
  checkSeeds(seeds);
  return seeds.map((seed) => toResource(home, addRecord(home, seed), call.origin));
}

function removeRecord(world: World, call: Call) {
  const { account, record } = findRecord(world, call.params.id);
  account.home.remove(record.id);
  return {};
}

function reportStatus(world: World, call: Call) {
  const { account, record } = findRecord(world, fieldsOf(call).id);
  const name = textOf(call, "name");
  const { value } = fieldsOf(call);
  // Only a missing value is refused; `false`, 0, "" and `null` are values like others.
  if (value === undefined) throw new Refusal(400, "invalid_field", 'A status needs a "value".');
  // Statuses are kept as text: `true` becomes "true", 21 becomes "21", and a list such as [1, 2]
  // becomes "[1,2]" by way of JSON.
  account.home.report(record, name, typeof value === "object" ? JSON.stringify(value) : String(value));
  return {};
}

function listCalls(world: World, call: Call) {
  return callsOf(accountOf(world, call).home);
}

function setManner(world: World, call: Call) {
  // The record is looked up first, so an unknown id gives a 404 even if the manner is wrong as
  // well.
  const { account, record } = findRecord(world, call.params.id);
  const manner = textOf(call, "manner");
  if (!isManner(manner)) {
    const text = `No door "${manner}"; a door ${manners.join(", ")}.`;
    throw new Refusal(400, "invalid_field", text);
  }
  DoorLine.of(new Device(record, account.home)).manner = manner;
  return {};
}

export function homeControls(world: World): Route[] {
  return [
    { method: "GET", path: "records", handle: (call) => listRecords(world, call) },
    { method: "POST", path: "records", handle: (call) => addRecords(world, call) },
    { method: "DELETE", path: "records/:id", handle: (call) => removeRecord(world, call) },
    { method: "POST", path: "status", handle: (call) => reportStatus(world, call) },
    { method: "GET", path: "deeds", handle: (call) => listDeeds(world, call) },
    { method: "POST", path: "deeds", handle: (call) => doDeed(world, call) },
    { method: "GET", path: "calls", handle: (call) => listCalls(world, call) },
    { method: "POST", path: "calls/:id", handle: (call) => setManner(world, call) },
  ];
}
