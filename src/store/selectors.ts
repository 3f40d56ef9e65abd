import type { ImageSourcePropType } from "react-native";
import type { AnyId, RecordId, StoredObject } from "@/records/types";
import type { RootState } from "./state";

interface NamedRecord {
  name: string | undefined;
  id: RecordId | undefined;
}

const NO_IDS: RecordId[] = [];
const NO_RECORD = Object.freeze({}) as StoredObject;
const NO_IMAGE: ImageSourcePropType = { uri: "data:," };

/** Returns the last list for a question again while the new one is equal: another array would redraw the screens. */
function keepEqual<T>(isEqual: (a: T, b: T) => boolean) {
  const answers = new Map<string, T[]>();
  return (question: string, answer: T[]): T[] => {
    const last = answers.get(question);
    if (last?.length === answer.length && answer.every((item, at) => isEqual(item, last[at] as T)))
      return last;
    answers.set(question, answer);
    return answer;
  };
}

const keepIds = keepEqual<RecordId>((a, b) => a === b);
const keepNamed = keepEqual<NamedRecord>((a, b) => a.id === b.id && a.name === b.name);

export const getAllObjects = (state: RootState) => state.objects.entities.objects.toMap();
export const getObjectById = (state: RootState, id: AnyId | undefined) =>
  state.objects.entities.objects.get(id);
export const getObjectByName = (state: RootState, name: string) =>
  getObjectById(state, state.objects.objectsByNames[name]);
export const getObjectByRealName = (state: RootState, realName: string) =>
  getObjectById(state, state.objects.objectsByRealName[realName]);

/**
 * Returns the record whose state a widget shows: for a group its first member, unless only a later one is connected. The
 * cloud may go on naming members that were deleted.
 */
export function getWidgetReference(state: RootState, id: AnyId | undefined): StoredObject | undefined {
  const record = getObjectById(state, id);
  if (record?.typeName !== "composite") return record;
  let first: StoredObject | undefined;
  for (const id of record.components ?? []) {
    const member = getObjectById(state, id);
    if (member && member.connected !== false) return member;
    first ??= member;
  }
  return first ?? NO_RECORD;
}

function idsOfTypeNames(state: RootState, typeNames: string): RecordId[] {
  const index = state.objects.objectsByTypeNames;
  const isGateway = typeNames === "Orbelles";
  const names = isGateway
    ? Object.keys(index).filter((name) => name.includes("Orbelle"))
    : typeNames.split(",");
  const [onlyName = "", ...others] = names;
  if (!others.length) return index[onlyName] ?? NO_IDS;
  return keepIds(
    typeNames,
    names.flatMap((name) => index[name] ?? NO_IDS),
  );
}

/**
 * The ids of the records of one or several types, named in one text with commas between.
 * "Orbelles" stands for all types of home gateways.
 */
export function getObjectsByTypeName(state: RootState, typeNames?: string, more?: false): RecordId[];
export function getObjectsByTypeName(
  state: RootState,
  typeNames: string | undefined,
  more: true,
): NamedRecord[];
export function getObjectsByTypeName(state: RootState, typeNames?: string, more = false) {
  const ids = typeNames === undefined ? NO_IDS : idsOfTypeNames(state, typeNames);
  if (!more || typeNames === undefined) return ids;
  return keepNamed(
    typeNames,
    ids.map((id) => {
      const record = getObjectById(state, id);
      return { name: record?.name, id: record?.id };
    }),
  );
}

/** The device that an event tells of. The events' paths end in a slash, which some records leave out. */
export function getObjectByEventName(
  { objects }: Pick<RootState, "objects">,
  eventKey: string,
): RecordId | undefined {
  const ids = objects.objectsByEventsName;
  return ids[eventKey] ?? (eventKey.endsWith("/") ? ids[eventKey.slice(0, -1)] : undefined);
}

/**
 * Returns the places that the store still holds, without groups: these are listed under the type of their first member,
 * but have no sun of their own.
 */
const presentPlaces = (state: RootState, ids: readonly RecordId[]) =>
  ids.flatMap((id) => getObjectById(state, id) ?? []).filter(({ typeName }) => typeName !== "composite");

/** The places whose sun and weather the home knows. */
export const getWeatherObjects = (state: RootState): StoredObject[] =>
  presentPlaces(state, getObjectsByTypes(state).Weather ?? NO_IDS);

/** The home's cities, the oldest first. */
export const getCities = (state: RootState): StoredObject[] =>
  presentPlaces(state, getObjectsByTypeName(state, "WeatherSupport")).sort(
    (a, b) => (a.created ?? 0) - (b.created ?? 0) || a.id - b.id,
  );

/** The city of the home. If there are several, all phones use the newest. */
export const getCity = (state: RootState): StoredObject | undefined => getCities(state).at(-1);
export const getFormerCities = (state: RootState): RecordId[] =>
  getCities(state)
    .slice(0, -1)
    .map(({ id }) => id);

export const getObjectsByTypes = (state: RootState) => state.objects.objectsByTypes;
export const getObjectsByEventsName = (state: RootState) => state.objects.objectsByEventsName;
export const getObjectsByNames = (state: RootState) => state.objects.objectsByNames;
export const getObjectsByRealName = (state: RootState) => state.objects.objectsByRealName;
export const getObjectsVisible = (state: RootState) => state.objects.objectsVisible;
export const getMaintenance = (state: RootState) => state.objects.maintenance;

export const getObjectRuntimeDatas = (state: RootState, id: AnyId | undefined) =>
  id === undefined ? undefined : state.objects.runtimeDatas[id];

/** The last picture of a door phone, or a source that shows nothing. */
export const getDefaultImage = (state: RootState, id: AnyId) =>
  (getObjectRuntimeDatas(state, id)?.snap as ImageSourcePropType | undefined) ?? NO_IMAGE;

export const getUser = (state: RootState) => state.user;
/** Returns the account's id, or a negative number while it isn't known, as after a sign-out. */
export const getAccountId = ({ user }: RootState): number => user.id ?? user.userId;
export const getRooms = (state: RootState) => state.rooms;
