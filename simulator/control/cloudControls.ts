import type { EventChannel } from "../cloud/eventChannel";
import { type Call, fieldsOf, type Route } from "../http/call";
import type { Fault, Faults } from "../http/faults";
import { Refusal } from "../world/refusal";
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

function addFault(faults: Faults, call: Call) {
  textOf(call, "path");
  const fault = knownFieldsOf(call, {
    method: "text",
    path: "text",
    times: "number",
    status: "number",
    msgKey: "text",
    delayMs: "number",
    drop: "boolean",
    breakOff: "boolean",
  });
  faults.add(fault as unknown as Fault);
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

function setClock(world: World, call: Call) {
  const { now } = fieldsOf(call);
  const time = typeof now === "number" ? now : Date.parse(String(now));
  if (Number.isNaN(time)) throw new Refusal(400, "invalid_field", `"${now}" is no time for "now".`);
  world.clock.set(time);
  return { now: world.clock.now() };
}

export function cloudControls(world: World, channel: EventChannel, faults: Faults): Route[] {
  return [
    { method: "GET", path: "log", handle: (call) => readLog(world, call) },
    { method: "POST", path: "next", handle: (call) => addFault(faults, call) },
    { method: "POST", path: "frame", handle: (call) => sendFrame(world, channel, call) },
    { method: "POST", path: "socket", handle: (call) => setSocket(channel, call) },
    { method: "GET", path: "mail", handle: () => world.mail },
    { method: "POST", path: "session", handle: (call) => revokeSessions(world, call) },
    { method: "POST", path: "clock", handle: (call) => setClock(world, call) },
  ];
}
