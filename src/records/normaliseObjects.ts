import { AppConfig } from "@/config/AppConfig";
import { idOfUri, toRecordId } from "./recordId";
import { emptyMap } from "./serverMap";
import type {
  EntityTables,
  GatewayMap,
  NormalisedObjects,
  RecordId,
  Reference,
  ServerObject,
  ServerStatus,
  StatusDictionary,
  StoredObject,
} from "./types";

interface ObjectsToNormalise {
  datas: ServerObject[];
  gateways: GatewayMap;
  /** Finds a record that the store has already: a group may come without its members. */
  findObject: (id: string) => StoredObject | undefined;
}

type Table = Record<string, Reference>;

const GROUP_TYPE = "Composite";
const DEVICE_PATH = "event/io/kavela/";
/** A gate's fault, and the mark that the user has put it away. The mark ends when the board reports a new fault. */
const RAN_TOO_LONG = "notoConnect";
export const RAN_TOO_LONG_SEEN = "__user_notoConnect_seen";
const hiddenTypes = new Set(AppConfig.HIDDEN_OBJECTS);

/** A fault that was put away on one phone is put away on all. */
export const putAwaySeen = (reports: StatusDictionary): StatusDictionary =>
  RAN_TOO_LONG_SEEN in reports ? { [RAN_TOO_LONG]: "", ...reports } : reports;

/** Enters a reference in its table and returns the id that stands for it. */
function enter(table: Table, reference: Reference): string {
  const id = idOfUri(reference.uri);
  table[id] = reference;
  return id;
}

function readStatuses(record: StoredObject, statuses: ServerStatus[]) {
  const { statusDictionary } = record;
  let ranTooLongAt: number | undefined;
  let seenAt: number | undefined;
  for (const { name, value, time } of statuses) {
    statusDictionary[name] = value;
    if (name === "__pushAlert") statusDictionary._lastSeen = time;
    if (name === RAN_TOO_LONG) ranTooLongAt = time;
    if (name === RAN_TOO_LONG_SEEN) seenAt = time;
  }
  if (Number(ranTooLongAt) <= Number(seenAt)) statusDictionary[RAN_TOO_LONG] = "";
  if (statuses.length) record.statusesActiveImages = [];
}

function toStored(source: ServerObject, id: RecordId, tables: Required<EntityTables>): StoredObject {
  const { room, gw, categories, components, statuses, statusImages } = source;
  const own: Partial<StoredObject> = {
    id,
    name: String(source.name ?? ""),
    eventId: source.eventId && String(source.eventId),
    statusDictionary: emptyMap(),
  };
  if (room?.uri) {
    own.room = idOfUri(room.uri);
    tables.room[own.room] = { ...room, dataId: own.room };
  }
  if (gw?.uri) own.gw = enter(tables.gw, gw);
  if (categories) own.categories = categories.map((category) => enter(tables.categories, category));
  // An emptied list may come as `null`.
  if (components !== undefined)
    own.components = (components ?? []).map((component) => enter(tables.components, component));
  // An entry that can't be read only costs its own picture.
  if (statusImages) own.statusImages = Array.isArray(statusImages) ? statusImages.filter(Boolean) : [];
  if (statuses) own.statuses = statuses.map(({ name }) => `${id}@${name}`);

  // With 1,000 records, the spread syntax would make the whole load take 50 % longer.
  const record = Object.assign({}, source, own) as StoredObject;
  if (statuses) readStatuses(record, statuses);
  return record;
}

/** One record that can't be read must not keep the others from being shown. */
function readStored(...record: Parameters<typeof toStored>): StoredObject | undefined {
  try {
    return toStored(...record);
  } catch {
    return undefined;
  }
}

/** The key of a device in live events: its gateway and the path of its events. */
function eventKeyOf({ eventId, gw }: StoredObject, gateways: GatewayMap): string | undefined {
  const gateway = gw !== undefined && Object.hasOwn(gateways, gw) && gateways[gw];
  return eventId && gateway
    ? `${gateway}_${eventId.startsWith("/") ? eventId.slice(1) : eventId}`
    : undefined;
}

function isVisible(record: StoredObject): boolean {
  const { flags, [AppConfig.OBJECT_TYPE_VARNAME]: className = "", typeName = "" } = record;
  return flags?.hidden !== true && !hiddenTypes.has(className) && !hiddenTypes.has(typeName);
}

function list(lists: Record<string, RecordId[]>, name: string | undefined, id: RecordId) {
  if (!name) return;
  const ids = lists[name];
  if (ids) ids.push(id);
  else lists[name] = [id];
}

function index(result: NormalisedObjects, record: StoredObject, gateways: GatewayMap) {
  const { id, name, realName, type, className, typeName } = record;
  const eventKey = eventKeyOf(record, gateways);
  if (eventKey) {
    result.objectsByEventsName[eventKey] = id;
    const deviceId = eventKey.includes(DEVICE_PATH) && idOfUri(eventKey.slice(0, eventKey.lastIndexOf("/")));
    if (deviceId) result.kavelaObjectsByDeviceId[deviceId] = id;
  }
  list(result.objectsByTypeNames, typeName, id);
  list(result.objectsByTypes, type ?? className, id);
  list(result.objectsByClassNames, className, id);
  if (name) result.objectsByNames[name] = id;
  if (realName) result.objectsByRealName[realName] = id;
  if (isVisible(record)) result.objectsVisible.push(id);
}

/** The first member of a group that is left: the cloud may go on naming those that were deleted. */
export const firstMember = (
  { components = [] }: StoredObject,
  findMember: (id: string) => StoredObject | undefined,
) => components.map(findMember).find(Boolean);

/** Gives a group the type of its first member, which decides how the group is shown. */
function typeGroup(
  result: NormalisedObjects,
  group: StoredObject,
  findMember: (id: string) => StoredObject | undefined,
) {
  group.uniType = GROUP_TYPE;
  const member = firstMember(group, findMember);
  if (!member || member.className === "Scheduler") return;
  list(result.objectsByTypes, member.className, group.id);
  list(result.objectsByTypeNames, member.typeName, group.id);
  group.uniType = member.typeName || member.className || GROUP_TYPE;
}

/** Flattens the cloud's nested device records, and builds the indexes through which they are found. */
export function normaliseObjectsVelta({
  datas,
  gateways,
  findObject,
}: ObjectsToNormalise): NormalisedObjects {
  const objects = emptyMap<StoredObject>();
  const tables: Required<EntityTables> = {
    objects,
    room: emptyMap(),
    gw: emptyMap(),
    categories: emptyMap(),
    components: emptyMap(),
    status: {},
  };
  const { objects: _, ...references } = tables;
  const result: NormalisedObjects = {
    entities: references,
    loaded: [],
    objectsByEventsName: emptyMap(),
    kavelaObjectsByDeviceId: emptyMap(),
    objectsByTypes: emptyMap(),
    objectsByTypeNames: emptyMap(),
    objectsByClassNames: emptyMap(),
    objectsByNames: emptyMap(),
    objectsByRealName: emptyMap(),
    objectsVisible: [],
  };

  for (const source of datas) {
    const id = toRecordId(source?.id);
    const record = id === undefined ? undefined : readStored(source, id, tables);
    if (id === undefined || !record) continue;
    const earlier = objects[id];
    objects[id] = earlier
      ? {
          ...earlier,
          ...record,
          statusDictionary: Object.assign(earlier.statusDictionary, record.statusDictionary),
        }
      : record;
    result.loaded.push(id);
  }
  if (!result.loaded.length) return result;

  result.entities.objects = objects;
  // `Object.values` returns the records in the order of their ids.
  for (const record of Object.values(objects)) index(result, record, gateways);
  for (const id of [...(result.objectsByTypes[GROUP_TYPE] ?? [])]) {
    const group = objects[id];
    if (group) typeGroup(result, group, (memberId) => objects[memberId] ?? findObject(memberId));
  }
  return result;
}
