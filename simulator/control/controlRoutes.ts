import { type Call, fieldsOf, listOf, type Route } from "../cloud/call";
import type { EventChannel } from "../cloud/eventChannel";
import type { Fault, Faults } from "../cloud/faults";
import { toResource } from "../cloud/resource";
import { Device } from "../devices/device";
import { kindOf } from "../devices/kinds";
import { addRecord, checkSeeds, type Seed } from "../homes/builder";
import { furnish } from "../homes/furnish";
import type { Account } from "../world/accounts";
import type { HomeRecord } from "../world/records";
import { Refusal } from "../world/refusal";
import { DEMO_LOGIN, type World } from "../world/world";

interface Simulated {
  world: World;
  channel: EventChannel;
  faults: Faults;
}

/** Calls speak of the demo account unless their query names another: "?account=second@kyvo.test". */
function accountOf(world: World, call: Call): Account {
  const login = call.query.get("account") ?? DEMO_LOGIN;
  const account = world.findAccount(login);
  if (!account) throw new Refusal(404, "unknown_account", `There is no account "${login}".`);
  return account;
}

function textOf(call: Call, field: string): string {
  const value = fieldsOf(call)[field];
  if (typeof value === "string") return value;
  throw new Refusal(400, "invalid_field", `${call.method} ${call.path} needs "${field}", a text.`);
}

function choice<T extends string>(call: Call, field: string, allowed: readonly T[]): T {
  const value = fieldsOf(call)[field] as T;
  if (allowed.includes(value)) return value;
  throw new Refusal(400, "invalid_field", `"${field}" is one of "${allowed.join('", "')}", not "${value}".`);
}

function findRecord(world: World, id: unknown): { account: Account; record: HomeRecord } {
  for (const account of world.accounts) {
    const record = account.home.records.get(Number(id));
    if (record) return { account, record };
  }
  throw new Refusal(404, "object_not_found", `No home has a record ${id}.`);
}

function deedsOf(record: HomeRecord): Record<string, (device: Device) => void> {
  const kind = kindOf(record.typeName, record.details.appName);
  if (kind.virtual) return {};
  const power = record.connected ? "cut its power" : "give it power again";
  return {
    ...(record.connected && kind.deeds),
    [power]: (device) => device.report({ present: record.connected ? "0" : "1" }),
  };
}

function doDeed(world: World, call: Call) {
  const { account, record } = findRecord(world, fieldsOf(call).id);
  const wanted = textOf(call, "deed");
  const deeds = deedsOf(record);
  const deed = deeds[wanted];
  if (!deed) {
    const known = Object.keys(deeds).join('", "');
    throw new Refusal(
      400,
      "unknown_deed",
      `Nobody can "${wanted}" at "${record.name}"; what can be done: "${known}".`,
    );
  }
  deed(new Device(record, account.home));
  return {};
}

function addFault(faults: Faults, call: Call) {
  textOf(call, "path");
  faults.add(fieldsOf(call) as unknown as Fault);
  return {};
}

function setSocket(channel: EventChannel, call: Call) {
  const order = choice(call, "do", ["close", "refuse", "accept"]);
  if (order === "close") channel.close();
  else channel.refuse(order === "refuse");
  return {};
}

function addRecords(world: World, call: Call) {
  const { home } = accountOf(world, call);
  const seeds = listOf<Seed>(call);
  checkSeeds(seeds);
  return seeds.map((seed) => toResource(home, addRecord(home, seed), call.origin));
}

export function controlRoutes({ world, channel, faults }: Simulated): Route[] {
  return [
    {
      method: "POST",
      path: "reset",
      handle: (call) => {
        const home =
          call.body === undefined ? undefined : (fieldsOf(call).home as string | Seed[] | undefined);
        furnish(world, home);
        faults.clear();
        channel.refuse(false);
        // The phones reconnect and read the fresh home.
        channel.close();
        return {};
      },
    },
    {
      method: "GET",
      path: "log",
      handle: (call) => world.journal.since(Number(call.query.get("since") ?? 0)),
    },
    { method: "POST", path: "next", handle: (call) => addFault(faults, call) },
    {
      method: "GET",
      path: "records",
      handle: (call) => {
        const { home } = accountOf(world, call);
        return [...home.records.values()].map((record) => toResource(home, record, call.origin));
      },
    },
    { method: "POST", path: "records", handle: (call) => addRecords(world, call) },
    {
      method: "DELETE",
      path: "records/:id",
      handle: (call) => {
        const { account, record } = findRecord(world, call.params.id);
        account.home.remove(record.id);
        return {};
      },
    },
    {
      method: "POST",
      path: "status",
      handle: (call) => {
        const { account, record } = findRecord(world, fieldsOf(call).id);
        const name = textOf(call, "name");
        const { value } = fieldsOf(call);
        if (value === undefined) throw new Refusal(400, "invalid_field", 'A status needs a "value".');
        account.home.report(record, name, typeof value === "object" ? JSON.stringify(value) : String(value));
        return {};
      },
    },
    {
      method: "POST",
      path: "frame",
      handle: (call) => {
        channel.sendRaw(accountOf(world, call), textOf(call, "text"));
        return {};
      },
    },
    { method: "POST", path: "socket", handle: (call) => setSocket(channel, call) },
    { method: "GET", path: "mail", handle: () => world.mail },
    {
      method: "POST",
      path: "session",
      handle: (call) => {
        choice(call, "do", ["revoke"]);
        const account = accountOf(world, call);
        world.sessions = world.sessions.filter((session) => session.account !== account);
        return {};
      },
    },
    {
      method: "POST",
      path: "clock",
      handle: (call) => {
        const { now } = fieldsOf(call);
        const time = typeof now === "number" ? now : Date.parse(String(now));
        if (Number.isNaN(time)) throw new Refusal(400, "invalid_field", `"${now}" is no time for "now".`);
        world.clock.set(time);
        return { now: world.clock.now() };
      },
    },
    {
      method: "GET",
      path: "deeds",
      handle: (call) =>
        [...accountOf(world, call).home.records.values()]
          .map((record) => ({ id: record.id, name: record.name, deeds: Object.keys(deedsOf(record)) }))
          .filter(({ deeds }) => deeds.length > 0),
    },
    { method: "POST", path: "deeds", handle: (call) => doDeed(world, call) },
  ];
}
