import { findStatusImage } from "@/config/iconSets";
import { firstMember, putAwaySeen } from "@/records/normaliseObjects";
import { idOfUri, toRecordId } from "@/records/recordId";
import { emptyMap, overlay } from "@/records/serverMap";
import type {
  AnyId,
  GatewayMap,
  NormalisedObjects,
  RecordFlags,
  RecordId,
  StatusDictionary,
  StoredObject,
} from "@/records/types";
import type { ActionPayloads, AppAction } from "../actions";
import { RecordTable } from "../RecordTable";
import { getObjectByEventName } from "../selectors";
import type { ObjectsState } from "../state";
import { appendIds, reindex, relist, withoutId, withoutIdInLists } from "./indexes";
import { changeSetting, keepSettings, setIn } from "./settings";
import { endWishes, hearReports, keepWishes, releaseWishes, showWish } from "./wishes";

const initialState: ObjectsState = {
  loaded: [],
  reload: false,
  entities: { objects: RecordTable.empty },
  objectsByEventsName: emptyMap(),
  objectsByTypes: emptyMap(),
  objectsByNames: emptyMap(),
  objectsByRealName: emptyMap(),
  objectsByTypeNames: emptyMap(),
  objectsByClassNames: emptyMap(),
  objectsVisible: [],
  kavelaObjectsByDeviceId: emptyMap(),
  runtimeDatas: emptyMap(),
  programmation: {},
  pairing: [],
  maintenance: [],
  gatewaysById: {},
  isKnown: false,
};

const isSame = (a: AnyId, b: AnyId) => Number(a) === Number(b);

function withRecords(state: ObjectsState, objects: RecordTable): ObjectsState {
  return objects === state.entities.objects ? state : { ...state, entities: { ...state.entities, objects } };
}

/** Changes one stored record; an unknown id changes nothing. */
function changeRecord(
  state: ObjectsState,
  id: AnyId | undefined,
  change: (record: StoredObject) => StoredObject,
): ObjectsState {
  const record = state.entities.objects.get(id);
  const changed = record && change(record);
  if (!changed || changed === record) return state;
  // Only a change of a setting changes `openSettings`. Any other keeps the settings that are still on their way.
  const isOther = changed.openSettings === record.openSettings;
  return withRecords(state, state.entities.objects.with(isOther ? keepSettings(changed, record) : changed));
}

/** Adds the ids that a list lacks. Returns the same list if it has them all. */
function joinIds(ids: RecordId[], added: RecordId[] = []): RecordId[] {
  const joined = new Set([...ids, ...added]);
  return joined.size === ids.length ? ids : [...joined];
}

/** Appends to a list, adds fields to an object, and replaces anything else. */
function merge(current: unknown, value: unknown): unknown {
  if (Array.isArray(current)) return current.concat(value);
  return current && typeof current === "object" ? { ...current, ...(value as object) } : value;
}

/** A load contains the whole home: records that it lacks are gone. */
function fill(state: ObjectsState, load: NormalisedObjects & { gatewaysById: GatewayMap }): ObjectsState {
  const { entities, ...lists } = load;
  const { objects = {}, ...tables } = entities;
  const before = state.entities.objects;
  const records = Object.values(objects).map((record) => keepAllWishes(record, before.get(record.id)));
  return {
    ...state,
    ...lists,
    entities: { ...tables, objects: RecordTable.of(records) },
    maintenance: state.maintenance.filter((id) => objects[id]),
    isKnown: true,
  };
}

function add(state: ObjectsState, addition: NormalisedObjects): ObjectsState {
  const [firstId, ...others] = addition.loaded;
  if (firstId === undefined || (!others.length && state.loaded.includes(firstId))) return state;
  const records = Object.values(addition.entities.objects ?? {});
  return {
    ...withRecords(
      state,
      records.reduce((table, record) => table.with(record), state.entities.objects),
    ),
    loaded: [...state.loaded, ...addition.loaded],
    objectsByEventsName: overlay(state.objectsByEventsName, addition.objectsByEventsName),
    objectsByRealName: overlay(state.objectsByRealName, addition.objectsByRealName),
    objectsByTypes: appendIds(state.objectsByTypes, addition.objectsByTypes),
    objectsByTypeNames: appendIds(state.objectsByTypeNames, addition.objectsByTypeNames),
    objectsByNames: overlay(state.objectsByNames, addition.objectsByNames),
    kavelaObjectsByDeviceId: overlay(state.kavelaObjectsByDeviceId, addition.kavelaObjectsByDeviceId),
    objectsVisible: [...state.objectsVisible, ...(addition.objectsVisible ?? [])],
  };
}

function replace(state: ObjectsState, payload: ActionPayloads["OBJECT::UPDATE"]): ObjectsState {
  const { value, objectsVisible } = payload;
  const isGroup = value.typeName === "composite";
  const member = isGroup ? firstMember(value, (id) => state.entities.objects.get(id)) : undefined;
  const read = member ? { ...value, uniType: member.typeName, img: member.img } : value;
  const record = keepAllWishes(read, state.entities.objects.get(value.id));
  const { id } = record;
  return {
    ...withRecords(state, state.entities.objects.with(record)),
    objectsVisible: joinIds(state.objectsVisible, objectsVisible),
    // A gate changes its type and the path of its events when it gets its Wi-Fi.
    objectsByEventsName: reindex(state.objectsByEventsName, id, payload.objectsByEventsName),
    kavelaObjectsByDeviceId: reindex(state.kavelaObjectsByDeviceId, id, payload.kavelaObjectsByDeviceId),
    objectsByNames: reindex(state.objectsByNames, id, payload.objectsByNames),
    objectsByRealName: reindex(state.objectsByRealName, id, payload.objectsByRealName),
    objectsByTypes: relist(state.objectsByTypes, id, payload.objectsByTypes),
    objectsByTypeNames: relist(state.objectsByTypeNames, id, payload.objectsByTypeNames),
    objectsByClassNames: relist(state.objectsByClassNames, id, payload.objectsByClassNames),
  };
}

function activeImages(record: StoredObject, statuses: StatusDictionary): string[] {
  const { statusImages, typeName } = record;
  if (!Array.isArray(statusImages)) return [];
  return Object.entries(statuses).flatMap(([status, value]) =>
    statusImages
      .filter((image) => image.status === status)
      .flatMap((image) => findStatusImage(typeName, image, value) ?? []),
  );
}

function changeStatuses(
  state: ObjectsState,
  id: AnyId | undefined,
  change: (record: StoredObject) => StoredObject,
): ObjectsState {
  return changeRecord(state, id, (record) => {
    const changed = change(record);
    if (changed === record) return record;
    return { ...changed, statusesActiveImages: activeImages(changed, changed.statusDictionary) };
  });
}

function changeFlags(record: StoredObject, changes: RecordFlags): StoredObject {
  return { ...record, flags: { ...record.flags, ...changes } };
}

/** A record that was read again keeps the wishes and settings that are still on their way. */
const keepAllWishes = (read: StoredObject, before: StoredObject | undefined) =>
  keepSettings(keepWishes(read, before), before);

function changeDependencies(
  state: ObjectsState,
  { added, removed, dependencyId, dependencyType }: ActionPayloads["OBJECT::UPDATE::RDEPENDENCY"],
): ObjectsState {
  const withUsers = (record: StoredObject, extra: { uri: string }[]) => {
    const users = record.rDependencies?.[dependencyType] ?? [];
    const others = users.filter(({ uri }) => !isSame(idOfUri(uri), dependencyId));
    return { ...record, rDependencies: { ...record.rDependencies, [dependencyType]: [...others, ...extra] } };
  };

  let next = state;
  for (const id of added)
    next = changeRecord(next, id, (record) => withUsers(record, [{ uri: `/${dependencyId}` }]));
  for (const id of removed) {
    next = changeRecord(next, id, (record) => withUsers(record, []));
    next = changeRecord(next, dependencyId, (user) =>
      user.components
        ? { ...user, components: user.components.filter((component) => !isSame(component, id)) }
        : user,
    );
  }
  return next;
}

function setRuntimeData(state: ObjectsState, id: AnyId, key: string, value: unknown): ObjectsState {
  const datas = { ...state.runtimeDatas[id], [key]: value };
  return { ...state, runtimeDatas: overlay(state.runtimeDatas, { [id]: datas }) };
}

function remove(state: ObjectsState, objectId: AnyId): ObjectsState {
  const id = toRecordId(objectId);
  if (id === undefined) return state;
  const place = state.loaded.indexOf(id);
  const loaded = place < 0 ? state.loaded : state.loaded.filter((_, at) => at !== place);
  if (!state.entities.objects.get(id)) return loaded === state.loaded ? state : { ...state, loaded };
  return {
    ...withRecords(state, state.entities.objects.without(id)),
    loaded,
    // By id, not by name: another record may have taken the name over.
    objectsByEventsName: withoutId(state.objectsByEventsName, id),
    kavelaObjectsByDeviceId: withoutId(state.kavelaObjectsByDeviceId, id),
    objectsByNames: withoutId(state.objectsByNames, id),
    objectsByRealName: withoutId(state.objectsByRealName, id),
    objectsByTypes: withoutIdInLists(state.objectsByTypes, id),
    objectsByClassNames: withoutIdInLists(state.objectsByClassNames, id),
    objectsByTypeNames: withoutIdInLists(state.objectsByTypeNames, id),
    objectsVisible: state.objectsVisible.filter((visible) => visible !== id),
  };
}

function changeMaintenance(state: ObjectsState, objectId: AnyId, isMaintained: boolean): ObjectsState {
  const id = toRecordId(objectId);
  if (id === undefined || state.maintenance.includes(id) === isMaintained) return state;
  const maintenance = isMaintained
    ? [...state.maintenance, id]
    : state.maintenance.filter((maintained) => maintained !== id);
  return { ...state, maintenance };
}

export function objectsReducer(state: ObjectsState = initialState, action: AppAction): ObjectsState {
  switch (action.type) {
    case "OBJECTS::FILL":
      return fill(state, action.payload);
    case "OBJECTS::RELOAD":
      return { ...state, reload: action.payload.status };
    case "USER::LOGGED_OUT":
      return { ...state, reload: false, isKnown: false };
    case "OBJECT::ADD":
      return "loaded" in action.payload ? add(state, action.payload) : state;
    case "OBJECTS::REPLACE": {
      const remaining = action.payload.removed.reduce(remove, state);
      return "added" in action.payload ? add(remaining, action.payload.added) : remaining;
    }
    case "OBJECT::UPDATE":
      return replace(state, action.payload);
    case "OBJECT::DELETE":
      return remove(state, action.payload.objectId);
    case "DEBOUNCED_UPDATE":
    case "OBJECT::UPDATE::STATUSES": {
      const { objectId, value } = action.payload;
      return changeStatuses(state, objectId, (record) => hearReports(record, putAwaySeen(value)));
    }
    case "OBJECT::WISH": {
      const { objectId, value } = action.payload;
      return changeStatuses(state, objectId, (record) => showWish(record, value));
    }
    case "OBJECT::WISH::SENT": {
      const { objectId, names } = action.payload;
      return changeStatuses(state, objectId, (record) => releaseWishes(record, names));
    }
    case "OBJECT::WISH::END": {
      const { objectId, names } = action.payload;
      return changeStatuses(state, objectId, (record) => endWishes(record, names));
    }
    case "SETTING::WISH":
    case "SETTING::TAKEN":
    case "SETTING::END":
      return action.payload.owner === "account"
        ? state
        : changeRecord(state, action.payload.owner, (record) => changeSetting(record, action));
    case "OBJECT::UPDATE::PROPERTY": {
      const { objectId, property, value, append } = action.payload;
      return changeRecord(state, objectId, (record) => ({
        ...record,
        [property]: append ? merge(record[property as keyof StoredObject], value) : value,
      }));
    }
    case "OBJECT::UPDATE::PROPERTY::FROM::WEBSOCKET": {
      const { objectEventId, propertyName, value } = action.payload;
      return changeRecord(state, getObjectByEventName({ objects: state }, objectEventId), (record) =>
        record[propertyName] === value ? record : { ...record, [propertyName]: value },
      );
    }
    case "OBJECT::UPDATE::PARAMETER": {
      const { objectId, parameterName, value } = action.payload;
      return changeRecord(state, objectId, (record) =>
        setIn({ ...record, parameters: record.parameters ?? [] }, ["parameters", parameterName], value),
      );
    }
    case "OBJECT::UPDATE::FLAGS": {
      const { objectId, value } = action.payload;
      return changeRecord(state, objectId, (record) => changeFlags(record, value));
    }
    case "FLAGS_DIRECTS": {
      const { ids, flag, value } = action.payload;
      return ids.reduce<ObjectsState>(
        (next, id) => changeRecord(next, id, (record) => changeFlags(record, { [flag]: value })),
        state,
      );
    }
    case "OBJECT::UPDATE::RDEPENDENCY":
      return changeDependencies(state, action.payload);
    case "OBJECT::RUNTIME::DATAS":
      return setRuntimeData(state, action.payload.itemId, action.payload.key, action.payload.value);
    case "DEV_DISGUISE_ACTION": {
      const { id, disguiseType } = action.payload;
      return changeRecord(setRuntimeData(state, id, "disguiseType", disguiseType), id, (record) => ({
        ...record,
        forceRefresh: disguiseType,
      }));
    }
    case "OBJECT::PAIRING::BT": {
      const { name, id } = action.payload;
      return { ...state, pairing: [...state.pairing, { name, id }] };
    }
    case "OBJECT::PAIRING::REMOVE::BT":
      return { ...state, pairing: [] };
    case "OBJECT::MAINTENANCE_ADD":
      return changeMaintenance(state, action.payload.objectId, true);
    case "OBJECT::MAINTENANCE_REMOVE":
      return changeMaintenance(state, action.payload.objectId, false);
    case "APP_CLEAN_VISIBLE":
      return { ...state, objectsVisible: [] };
    default:
      return state;
  }
}
