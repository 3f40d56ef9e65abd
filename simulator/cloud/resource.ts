import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";

export const OBJECT_SERVICE = "/services/velta/";

export function uriOf(origin: string, collection: string, id: number): string {
  return `${origin}${OBJECT_SERVICE}my/${collection}/${id}`;
}

/** Returns the groups and applications of a home. Each record lists those that use it. */
function dependants(home: Home): HomeRecord[] {
  return [...home.records.values()].filter(
    ({ typeName }) => typeName === "composite" || typeName === "application",
  );
}

export function uses(user: HomeRecord, id: number): boolean {
  if (user.components.includes(id)) return true;
  const { objectId, scenarioId } = user.description ?? {};
  if (Number(objectId) === id || Number(scenarioId) === id) return true;
  const script = user.details.scriptActions;
  if (Array.isArray(script) && script.some((step) => Number(step.objectId) === id)) return true;
  if (user.typeName !== "application") return false;
  const parameters = ["probe", "heaters", "probe_id", "heater_ids"].map((name) => user.parameters.get(name));
  return parameters.some((value) =>
    String(value ?? "")
      .match(/\d+/g)
      ?.includes(String(id)),
  );
}

export const toStatuses = (statuses: HomeRecord["statuses"]) =>
  [...statuses].map(([name, { value, time }]) => ({ name, value, time }));

/** A record as the object service sends it. */
export function toResource(home: Home, record: HomeRecord, origin: string, users = dependants(home)) {
  const using = (typeName: string) =>
    users
      .filter((user) => user.typeName === typeName && uses(user, record.id))
      .map((user) => ({ uri: uriOf(origin, "objects", user.id) }));
  const { gateway, room, components, statuses, details, ...others } = record;
  const { parameters, parametersAsMap, hasNoParameters, untold, ...fields } = others;
  return {
    ...details,
    ...fields,
    gw: { uri: uriOf(origin, "gateways", gateway) },
    ...(room !== undefined && { room: { uri: uriOf(origin, "rooms", room) } }),
    categories: [],
    components: components.map((id) => ({ uri: uriOf(origin, "objects", id) })),
    statuses: toStatuses(statuses).filter(({ name }) => !untold?.includes(name)),
    ...(!hasNoParameters && {
      parameters: parametersAsMap
        ? Object.fromEntries(parameters)
        : [...parameters].map(([name, value]) => ({ name, value })),
    }),
    rDependencies: { groups: using("composite"), applications: using("application") },
  };
}

export function toEntries(home: Home, records: Iterable<HomeRecord>, origin: string) {
  const users = dependants(home);
  return [...records].map((record) => ({
    uri: uriOf(origin, "objects", record.id),
    resource: toResource(home, record, origin, users),
  }));
}
