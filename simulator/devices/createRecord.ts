/*
 * Makes a full home record out of a sparse seed and the device kind it belongs to. What the seed
 * says wins, the kind fills the gaps, and fields that nobody knows end up in the record's details.
 * `createRecord` only returns the record: it neither adds it to the home nor looks for a twin, so
 * a caller does both, with `refuseTwin` for the latter. The home can change all the same, as
 * missing rooms and gateways are made on the way.
 */
import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";
import { Refusal } from "../world/refusal";
import type { DeviceKind } from "./types";

type Reference = number | { uri: string };
type Pairs<V> = Record<string, V> | { name: string; value: V }[];

/** A record as homes and tests write it: whatever is left out comes from its kind. */
export interface RecordSeed {
  name: string;
  id?: number;
  realName?: string;
  eventId?: string;
  className?: string;
  /** The name of a room, which is made if the home doesn't have it. */
  room?: string | Reference;
  gw?: { name: string } | Reference;
  components?: Reference[];
  statuses?: Pairs<string>;
  parameters?: Pairs<unknown>;
  flags?: Record<string, boolean>;
  connected?: boolean;
  created?: number;
  description?: Record<string, unknown>;
  statusImages?: HomeRecord["statusImages"];
  [detail: string]: unknown;
}

export function idOf(reference: Reference): number {
  // A URI counts by its last part: "/rooms/42" gives 42.
  return typeof reference === "number" ? reference : Number(reference.uri.split("/").pop());
}

export function entriesOf<V>(pairs: Pairs<V> | undefined): [string, V][] {
  if (!pairs) return [];
  return Array.isArray(pairs) ? pairs.map(({ name, value }) => [name, value]) : Object.entries(pairs);
}

function roomFor(home: Home, room: RecordSeed["room"]): number | undefined {
  if (room === undefined) return undefined;
  if (typeof room !== "string") return idOf(room);
  // A second seed with the same room name finds the room that the first one made.
  return ([...home.rooms.values()].find(({ name }) => name === room) ?? home.addRoom(room)).id;
}

function gatewayFor(home: Home, { name, gw }: RecordSeed, kind: DeviceKind): number {
  // A gateway's record that names no gateway gets one of its own, under the record's name.
  if (gw === undefined && kind.isGateway) return home.addGateway(name, `gateway-${home.newId()}`).id;
  if (gw === undefined) return home.gatewayNamed(kind.virtual ? undefined : home.radioGateway).id;
  if (typeof gw === "object" && "name" in gw) return home.gatewayNamed(gw.name).id;
  const id = idOf(gw);
  // An id that the home doesn't know isn't refused: the record goes to the gateway that is found
  // without a name.
  return home.gateways.has(id) ? id : home.gatewayNamed(undefined).id;
}

/** The cloud tells records apart by their real names. */
export function refuseTwin(home: Home, realName: string): void {
  if ([...home.records.values()].some((record) => record.realName === realName)) {
    throw new Refusal(400, "object_exists", `The home already has "${realName}".`);
  }
}

export function createRecord(home: Home, kind: DeviceKind, seed: RecordSeed): HomeRecord {
  // `gw` is taken out only to keep it from the details; `gatewayFor` reads it from the seed
  // itself.
  const { name, room, gw: _, components, statuses, parameters, connected, created, ...rest } = seed;
  // What is left after this line is kept as details. The kind's own details are cloned below,
  // since all records of a kind share them and devices change theirs in place, as a door bell does
  // with its history.
  const { id = home.newId(), realName, eventId, className, flags, description, ...details } = rest;
  const root = kind.virtual ? "" : "io/kavela/";
  // The last part of a given real name is used again for the event id, so the two match. Without
  // one, the id is added to a fixed number: 26 is 1a in hex, which gives "00a4c138001a".
  const hardwareId = realName?.includes("/")
    ? realName.split("/").pop()
    : (0xa4c1380000 + id).toString(16).padStart(12, "0");
  const now = home.clock.now();
  // Statuses from the seed come last and replace those of the kind one by one; the others keep the
  // kind's value.
  const first = { ...kind.statuses, ...Object.fromEntries(entriesOf(statuses)) };
  return {
    id,
    name,
    realName: realName ?? `${root}${kind.path}/${hardwareId}`,
    typeName: kind.typeName,
    className: className ?? kind.className,
    eventId: eventId ?? `event/${root}${kind.path}/${hardwareId}/`,
    gateway: gatewayFor(home, seed, kind),
    room: roomFor(home, room),
    components: (components ?? []).map(idOf),
    statuses: new Map(
      Object.entries(first).map(([key, value]) => [key, { value: String(value), time: now }]),
    ),
    parameters: new Map([...Object.entries(kind.parameters ?? {}), ...entriesOf(parameters)]),
    parametersAsMap: kind.parametersAsMap,
    hasNoParameters: kind.hasNoParameters,
    untold: kind.untold,
    actions: Object.entries(kind.actions ?? {}).map(([action, { needs }]) => ({
      name: action,
      mArgs: needs.map((argument) => ({ name: argument, type: "TEXT" })),
    })),
    flags: { ...flags },
    connected: connected ?? true,
    created: created ?? now,
    traits: kind.traits ?? [],
    img: kind.img,
    statusImages: seed.statusImages ?? kind.statusImages,
    description,
    details: { ...structuredClone(kind.details ?? {}), ...details },
  };
}
