import type { AnyId, RecordId, Resource, ServerObject, StoredObject } from "@/records/types";
import type { RootState } from "@/store/state";
import { getUses as searchUses } from "./builders/reading";
import { appStore } from "./injectedStore";
import { succeeded } from "./results";

const GATEWAY_MARK = "Kavela";

const objectsState = () => appStore().getState().objects;

// With a state in hand.

export const dataGetAllObjects = (state: RootState) => state.objects.entities.objects.toMap();
export const dataGetObjectsIds = (state: RootState) => state.objects.loaded;
export const dataGetObject = (id: AnyId | undefined, state: RootState) =>
  state.objects.entities.objects.get(id);
export const dataGetObjectsByTypeName = (state: RootState, typeName: string): RecordId[] | undefined =>
  state.objects.objectsByTypeNames[typeName];
export const dataGetObjectIdByEventName = (state: RootState, eventKey: string): RecordId | undefined =>
  state.objects.objectsByEventsName[eventKey];
export const dataGetObjectsVisible = (state: RootState) => state.objects.objectsVisible;

/** The name of the gateway that carries this edition's radio devices; empty when there is none. */
export function dataGetKavelaGateway(state: RootState): string {
  for (const id of dataGetObjectsByTypeName(state, "Gateway") ?? []) {
    const { name, realName } = dataGetObject(id, state) ?? {};
    const marked = [name, realName].find((text) => text?.includes(GATEWAY_MARK));
    if (marked) return marked;
  }
  return "";
}

// On the app's store, for code outside screens.

export const getObjectById = (id: AnyId | undefined) => objectsState().entities.objects.get(id);

/** Keys end in "/", but some records are indexed without it. */
export function getObjectByEventName(eventKey: string): RecordId | undefined {
  const index = objectsState().objectsByEventsName;
  return index[eventKey] ?? (eventKey.endsWith("/") ? index[eventKey.slice(0, -1)] : undefined);
}

export const getObjectByName = (name: string): RecordId | undefined => objectsState().objectsByNames[name];
export const getObjectsByType = (type: string): RecordId[] | undefined => objectsState().objectsByTypes[type];
export const getObjectsByTypeName = (typeName: string): RecordId[] | undefined =>
  objectsState().objectsByTypeNames[typeName];

export const getWeatherObjects = (): Pick<StoredObject, "id" | "name">[] =>
  (getObjectsByType("Weather") ?? []).flatMap((weatherId) => {
    const record = getObjectById(weatherId);
    return record ? [{ id: record.id, name: record.name }] : [];
  });

export function getObjectDatas(id: AnyId): StoredObject | undefined;
export function getObjectDatas<F extends keyof StoredObject>(
  id: AnyId,
  fields: F[],
): Pick<StoredObject, F> | undefined;
export function getObjectDatas(id: AnyId, fields?: (keyof StoredObject)[]) {
  const record = getObjectById(id);
  return record && fields ? Object.fromEntries(fields.map((field) => [field, record[field]])) : record;
}

export const getObjectStatus = (record: StoredObject | undefined, statusName: string) =>
  record?.statusDictionary[statusName];

/** The scenarios and scheduler tasks that use a record; nothing when the search fails. */
export async function getUses(id: AnyId): Promise<Resource<ServerObject>[] | undefined> {
  const result = await searchUses(id);
  return succeeded(result) ? (result.res?.data?.resource?.objects ?? []) : undefined;
}
