import { thermostatKeys } from "../boards/defaultBoards";
import { type Call, fieldsOf, homeOf, type Route } from "../http/call";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";
import { uriOf } from "./resource";
import { signed } from "./signedAddresses";

/** Few, so that a home with some products has more than one page. */
const GATEWAYS_A_PAGE = 2;

function rooms(call: Call) {
  const home = homeOf(call);
  return {
    content: [...home.rooms.values()].map((room) => {
      const inside = [...home.records.values()].filter((record) => record.room === room.id);
      const objects = inside.map(({ id }) => ({ uri: uriOf(call.origin, "objects", id) }));
      return { uri: uriOf(call.origin, "rooms", room.id), resource: { ...room, objects } };
    }),
  };
}

function gateways(call: Call) {
  const all = [...homeOf(call).gateways.values()];
  const page = call.query.get("page");
  const start = (Number(page) - 1) * GATEWAYS_A_PAGE;
  const shown = page === null ? all : all.slice(start, start + GATEWAYS_A_PAGE);
  return {
    pages: Math.ceil(all.length / GATEWAYS_A_PAGE),
    content: shown.map((gateway) => ({ uri: uriOf(call.origin, "gateways", gateway.id), resource: gateway })),
  };
}

function gatewayOf(call: Call) {
  const gateway = homeOf(call).gateways.get(Number(call.params.id));
  if (!gateway) throw new Refusal(404, "gateway_not_found", `There is no gateway ${call.params.id}.`);
  return gateway;
}

/** Registers a product that is a gateway of its own, by the key that its board carries. */
function addGateway(world: World, call: Call) {
  const { name, generatedKey } = fieldsOf(call);
  if (!name || !generatedKey) {
    throw new Refusal(422, "missing_field", 'A gateway needs a "name" and a "generatedKey".');
  }
  const key = String(generatedKey);
  if (!Object.values<string>(thermostatKeys).includes(key)) {
    throw new Refusal(400, "unknown_key", `No product has the key "${key}".`);
  }
  if (world.accounts.some(({ home }) => home.gatewayWithKey(key))) {
    throw new Refusal(400, "name_exists", `The key "${key}" is registered already.`);
  }
  return { resource: homeOf(call).addGateway(String(name), key) };
}

function removeGateway(call: Call) {
  const home = homeOf(call);
  const { id } = gatewayOf(call);
  if (id === home.gatewayNamed(undefined).id) {
    throw new Refusal(403, "web_error_forbidden", "The cloud's own gateway cannot be removed.");
  }
  home.gateways.delete(id);
  for (const record of [...home.records.values()]) if (record.gateway === id) home.remove(record.id);
  return {};
}

/** Files that the simulator itself serves are stored as a path, because callers reach it by different addresses. */
function ownedFiles(call: Call, id: number) {
  const home = homeOf(call);
  const files = home.files.get(id) ?? [];
  const addressOf = (url: string) => new URL(signed(home, url), call.origin).href;
  return { id, files: files.map((file) => ({ ...file, url: addressOf(file.url) })) };
}

function allFiles(call: Call) {
  return {
    content: [...homeOf(call).files.keys()].map((id) => ({
      uri: uriOf(call.origin, "files", id),
      resource: ownedFiles(call, id),
    })),
  };
}

function filesOf(call: Call) {
  return { resource: ownedFiles(call, Number(call.params.id)) };
}

function notifications(call: Call) {
  return {
    content: homeOf(call).notifications.map((resource, index) => ({
      uri: uriOf(call.origin, "notifications", index),
      resource,
    })),
  };
}

export const homeDataRoutes = (world: World): Route[] => [
  { method: "GET", path: "my/rooms", handle: rooms },
  { method: "GET", path: "my/gateways", handle: gateways },
  { method: "GET", path: "my/gateways/:id", handle: (call) => ({ resource: gatewayOf(call) }) },
  { method: "POST", path: "my/gateways", handle: (call) => addGateway(world, call) },
  { method: "DELETE", path: "my/gateways/:id", handle: removeGateway },
  { method: "GET", path: "my/files", handle: allFiles },
  { method: "GET", path: "my/files/:id", handle: filesOf },
  { method: "GET", path: "my/notifications", handle: notifications },
];
