import type { EventChannel } from "../cloud/eventChannel";
import type { Call, Route } from "../http/call";
import type { Fault, Faults } from "../http/faults";
import { paces } from "../world/pace";
import { Refusal } from "../world/refusal";
import { tidinesses } from "../world/tidiness";
import type { World } from "../world/world";
import { accountOf, choiceOf, knownFieldsOf, textOf } from "./lookUp";

function readLog(world: World, call: Call) {
  const since = Number(call.query.get("since") ?? 0);
  if (Number.isNaN(since)) {
    throw new Refusal(
      400,
      "invalid_field",
      `"since" is the number of an entry, not "${call.query.get("since")}".`,
    );
  }
  return world.journal.since(since);
}

function addFault(world: World, faults: Faults, call: Call) {
  textOf(call, "path");
  const fault = knownFieldsOf(call, {
    method: "text",
    path: "text",
    times: "number",
    status: "number",
    msgKey: "text",
    delayMs: "number",
    agoMs: "number",
    hold: "text",
    drop: "boolean",
    breakOff: "boolean",
    isDone: "boolean",
  });
  if (fault.hold) world.holds.begin(String(fault.hold));
  faults.add(fault as unknown as Fault);
  return {};
}

function clearFaults(faults: Faults) {
  faults.clear();
  return {};
}

function letGo(world: World, { params: { name = "" } }: Call) {
  world.holds.letGo(name);
  return {};
}

function sendFrame(world: World, channel: EventChannel, call: Call) {
  channel.sendRaw(accountOf(world, call), textOf(call, "text"));
  return {};
}

function setSocket(channel: EventChannel, call: Call) {
  const order = choiceOf(call, "do", ["close", "mute", "refuse", "accept"]);
  if (order === "close") channel.close();
  else if (order === "mute") channel.mute();
  else channel.refuse(order === "refuse");
  return {};
}

function revokeSessions(world: World, call: Call) {
  choiceOf(call, "do", ["revoke"]);
  const account = accountOf(world, call);
  world.sessions = world.sessions.filter((session) => session.account !== account);
  return {};
}

function setPace(world: World, call: Call) {
  accountOf(world, call).home.pace = paces[choiceOf(call, "pace", ["quick", "real"])];
  return {};
}

function setTidiness(world: World, call: Call) {
  const { home } = accountOf(world, call);
  home.tidiness = tidinesses[choiceOf(call, "tidiness", ["tidy", "real"])];
  // What a test has just set up is known to all servers.
  home.settle();
  return {};
}

function setClock(world: World, call: Call) {
  const { clock } = world;
  const { now, ahead, stands } = knownFieldsOf(call, {
    now: ["number", "text"],
    ahead: "number",
    stands: "boolean",
  });
  const time = typeof now === "string" ? Date.parse(now) : now;
  if (Number.isNaN(time)) throw new Refusal(400, "invalid_field", `"${now}" is no time for "now".`);
  if (stands !== undefined) clock.stand(Boolean(stands));
  if (time !== undefined) clock.set(Number(time));
  if (ahead) clock.set(clock.now() + Number(ahead));
  return { now: clock.now() };
}

export function cloudControls(world: World, channel: EventChannel, faults: Faults): Route[] {
  return [
    { method: "GET", path: "log", handle: (call) => readLog(world, call) },
    { method: "POST", path: "next", handle: (call) => addFault(world, faults, call) },
    { method: "DELETE", path: "next", handle: () => clearFaults(faults) },
    { method: "GET", path: "holds", handle: () => world.holds.list() },
    { method: "POST", path: "holds/:name", handle: (call) => letGo(world, call) },
    { method: "POST", path: "frame", handle: (call) => sendFrame(world, channel, call) },
    { method: "POST", path: "socket", handle: (call) => setSocket(channel, call) },
    { method: "GET", path: "mail", handle: () => world.mail },
    { method: "POST", path: "session", handle: (call) => revokeSessions(world, call) },
    { method: "POST", path: "pace", handle: (call) => setPace(world, call) },
    { method: "POST", path: "tidiness", handle: (call) => setTidiness(world, call) },
    { method: "POST", path: "clock", handle: (call) => setClock(world, call) },
  ];
}
