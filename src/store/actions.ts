/*
 * Ties each action name of the store to the shape of its payload, and builds the actions.
 * `ActionPayloads` is the one table behind it all: the union that the reducers switch on, the type
 * of a single action and the check on `action`'s arguments are derived from it, so a new entry
 * there is enough for `plainAction` to accept it. The creators only wrap their arguments in a
 * payload. They hold no state and dispatch nothing, so an action has no effect until its caller
 * dispatches it.
 */
import type {
  AnyId,
  GatewayMap,
  NormalisedObjects,
  NormalisedRooms,
  NotificationSection,
  ObjectIndexes,
  RecordFlags,
  RecordId,
  ServerNotification,
  ServerObject,
  SettingPath,
  StatusDictionary,
  StoredObject,
} from "@/records/types";
import type { MotorErrorRecord, NetworkState, PushPayload, UserState } from "./state";

/**
 * Leaves out `wifiPasswordTemp` and `serverIsDown`, which have actions of their own. The network
 * reducer spreads this payload over its state, so a report from the phone leaves those two as they
 * are.
 */
type Connectivity = Pick<
  NetworkState,
  "isConnected" | "isInternetReachable" | "isWifiEnabled" | "type" | "details"
>;

/** The device whose setting it is, or the user's own account. */
type SettingOwner = RecordId | "account";

/**
 * Every action of the store and what it carries. Several names are irregular, such as "OBJECTS:GET" with one colon.
 * Producers and handlers compare them as they stand, so they are never tidied.
 */
export interface ActionPayloads {
  "USER::LOGGED_IN": Partial<UserState> & { loggedIn: true; email?: string };
  "USER::LOGGED_OUT": { loggedIn: false; email: string };
  directToken: { s2_token: string };
  "USER::SET::IS::TESTER": { isTester: boolean };
  "USER::SET::TESTER::OPTIONS": { testerOptions: Record<string, boolean> };
  "USER::SET::NAME": { userName: string };
  "USER::SET::ASS::IN::PROGRESS": { assInProgress: boolean };
  "USER::SET::GOOGLE::HOME::PIN": { googleHomePin: UserState["googleHomePin"] };
  "USER::FILL::INFOS": { userId: number; userName: string; socialLoginEmail?: string };

  UPDATE_CONNECTIVITY: Connectivity;
  "APP::SERVER::IS::DOWN": boolean;
  "NETWORD::REMIND::WIFI::PASSWORD::TEMP": { wifiPasswordTemp: string };

  "ROOMS::FILL": { rooms: NormalisedRooms };

  "APP::REFRESH": undefined;
  /**
   * Going from `true` to `false` also raises the `refreshes` counter, which makes open pages read
   * again: with `refreshes` at 3, it becomes 4. A `false` that follows a `false` leaves it at 3.
   */
  APP_REFRESH_NEEDED: boolean;
  "APP::FOCUS::ADDED::PRODUCT": boolean;
  APP_CLEAN_VISIBLE: undefined;

  "OBJECTS:GET": { objects: ServerObject[]; gateways: GatewayMap };
  "OBJECTS::FILL": NormalisedObjects & { gatewaysById: GatewayMap };
  "OBJECTS::RELOAD": { status: boolean };
  "OBJECT::ADD": { datas: ServerObject[]; gateways: GatewayMap } | NormalisedObjects;
  "OBJECTS::REPLACE": { removed: RecordId[] } & ({ datas: ServerObject[] } | { added: NormalisedObjects });
  "OBJECT::UPDATE": { id: AnyId; value: StoredObject; objectsVisible?: RecordId[] } & Partial<ObjectIndexes>;
  "OBJECT::DELETE": { objectId: AnyId };
  "OBJECT::UPDATE::FROM::WEBSOCKET": { objectEventId: string; statusName: string; value: string };
  DEBOUNCED_UPDATE: { objectId: AnyId | undefined; value: StatusDictionary };
  /** Counts as the device's own report, unlike a wish. */
  "OBJECT::UPDATE::STATUSES": { objectId: AnyId | undefined; value: StatusDictionary };
  "OBJECT::WISH": { objectId: AnyId; value: StatusDictionary };
  "OBJECT::WISH::SENT": { objectId: AnyId; names: string[] };
  "OBJECT::WISH::END": { objectId: AnyId; names: string[] };
  "SETTING::WISH": { owner: SettingOwner; path: SettingPath; value: unknown };
  "SETTING::TAKEN": { owner: SettingOwner; path: SettingPath; value: unknown };
  "SETTING::END": { owner: SettingOwner; path: SettingPath };
  "OBJECT::UPDATE::PROPERTY": { objectId: AnyId; property: string; value: unknown; append?: boolean };
  "OBJECT::UPDATE::PROPERTY::FROM::WEBSOCKET": {
    /**
     * Events name a device by its event path, not by its id. If no record has that path, the state
     * stays the same object.
     */
    objectEventId: string;
    propertyName: "connected";
    value: boolean;
  };
  "OBJECT::UPDATE::PARAMETER": { objectId: AnyId; parameterName: string; value: unknown };
  "OBJECT::UPDATE::FLAGS": { objectId: AnyId; value: RecordFlags };
  /**
   * Sets one flag on several devices at once. Their other flags stay, and the ids may mix numbers
   * and strings, as in `["1", 2]`.
   */
  FLAGS_DIRECTS: { ids: AnyId[]; flag: string; value: boolean };
  "OBJECT::UPDATE::RDEPENDENCY": {
    /**
     * `added` and `removed` are the records that join or leave, and `dependencyId` is the group or
     * application that they join or leave. With `added` [1] and `dependencyId` 123, record 1 lists
     * "/123" among its groups.
     */
    added: AnyId[];
    removed: AnyId[];
    dependencyId: AnyId;
    dependencyType: "groups" | "applications";
  };
  "OBJECT::RUNTIME::DATAS": { itemId: AnyId; key: string; value: unknown };
  DEV_DISGUISE_ACTION: { id: AnyId; disguiseType: string };
  "OBJECT::PAIRING::BT": StoredObject;
  "OBJECT::PAIRING::REMOVE::BT": { itemId?: AnyId };
  "OBJECT::MAINTENANCE_ADD": { objectId: AnyId };
  "OBJECT::MAINTENANCE_REMOVE": { objectId: AnyId };

  "NOTIFICATIONS::GET": Record<string, never>;
  "NOTIFICATIONS::FILL": { list: ServerNotification[]; sections: NotificationSection[] };
  "NOTIFICATIONS::LOAD": "running" | "failed";

  "NOTIFICATIONS::PUSH::ADD": { message: PushPayload };
  "NOTIFICATIONS::PUSH::DELETE": { timestamp?: number; sav?: true; delBackground?: true };
  "NOTIFICATION::PUSH::SET::TOKEN": { token: string | undefined };
  "NOTIFICATION::PUSH::IN::BACKGROUND": Record<string, unknown>;
  "NOTIFICATION::PUSH::MOTOR::HISTORY": MotorErrorRecord;
}

type ActionType = keyof ActionPayloads;

/**
 * Indexing the mapped type with all names gives a union in which each `type` is paired with its
 * own payload. That lets a `case` narrow `action.payload`. A single object type with both fields
 * as unions would allow wrong pairs and narrow nothing.
 */
export type AppAction = { [T in ActionType]: { type: T; payload: ActionPayloads[T] } }[ActionType];

export type ActionOf<T extends ActionType> = Extract<AppAction, { type: T }>;

/**
 * The parameters make sure that the payload fits the type. The cast is needed because TypeScript
 * can't match the object to a member of the union while `T` is still open. `payload` isn't
 * optional, so a type without data gets an explicit `undefined`.
 */
function action<T extends ActionType>(type: T, payload: ActionPayloads[T]) {
  return { type, payload } as ActionOf<T>;
}

/** For the types that have no creator of their own. */
export const plainAction = action;

export const userSetIsTester = (isTester: boolean) => action("USER::SET::IS::TESTER", { isTester });
export const userSetTesterOptions = (testerOptions: Record<string, boolean>) =>
  action("USER::SET::TESTER::OPTIONS", { testerOptions });
export const userSetName = (userName: string) => action("USER::SET::NAME", { userName });
export const userSetAssInProgress = (assInProgress: boolean) =>
  action("USER::SET::ASS::IN::PROGRESS", { assInProgress });
export const userSetGoogleHomePin = (googleHomePin: UserState["googleHomePin"]) =>
  action("USER::SET::GOOGLE::HOME::PIN", { googleHomePin });
export const userFillInfos = (payload: ActionPayloads["USER::FILL::INFOS"]) =>
  action("USER::FILL::INFOS", payload);

/**
 * The payload is the bare boolean, which the reducer stores as it comes.
 */
export const appServerIsDown = (isDown: boolean) => action("APP::SERVER::IS::DOWN", isDown);
export const remindWifiPasswordTemp = (wifiPasswordTemp: string) =>
  action("NETWORD::REMIND::WIFI::PASSWORD::TEMP", { wifiPasswordTemp });
/**
 * Each dispatch raises `refreshes` by one instead of setting a flag, so two in a row are two
 * changes, and nobody has to reset anything.
 */
export const appRefresh = () => action("APP::REFRESH", undefined);
export const focusAddedProduct = (focus: boolean) => action("APP::FOCUS::ADDED::PRODUCT", focus);

/**
 * The id may be a number or its text: "1" deletes record 1. An unknown id changes nothing.
 */
export const objectDelete = (objectId: AnyId) => action("OBJECT::DELETE", { objectId });
export const objectUpdateFromWebsocket = (objectEventId: string, statusName: string, value: string) =>
  action("OBJECT::UPDATE::FROM::WEBSOCKET", { objectEventId, statusName, value });
export const objectUpdatePropertyFromWebsocket = (
  objectEventId: string,
  propertyName: "connected",
  value: boolean,
) => action("OBJECT::UPDATE::PROPERTY::FROM::WEBSOCKET", { objectEventId, propertyName, value });
/**
 * Short form of `updateStatuses` for one status: `updateStatus(7, "level", "20")` carries `{
 * level: "20" }`.
 */
export const updateStatus = (objectId: AnyId, statusName: string, value: StatusDictionary[string]) =>
  action("OBJECT::UPDATE::STATUSES", { objectId, value: { [statusName]: value } });
/**
 * `value` needs only the statuses that change. Those it doesn't name keep their values.
 */
export const updateStatuses = (objectId: AnyId, value: StatusDictionary) =>
  action("OBJECT::UPDATE::STATUSES", { objectId, value });
export const objectUpdateProperty = (objectId: AnyId, property: string, value: unknown) =>
  action("OBJECT::UPDATE::PROPERTY", { objectId, property, value });
/**
 * In a list of parameters, a known name keeps its place and a new one goes to the end. If the
 * record holds a map instead, the key is set there.
 */
export const updateParameter = (objectId: AnyId, parameterName: string, value: unknown) =>
  action("OBJECT::UPDATE::PARAMETER", { objectId, parameterName, value });
export const updateFlags = (objectId: AnyId, value: RecordFlags) =>
  action("OBJECT::UPDATE::FLAGS", { objectId, value });
export const updateRDependencies = (
  added: AnyId[],
  removed: AnyId[],
  dependencyId: AnyId,
  dependencyType: "groups" | "applications",
) => action("OBJECT::UPDATE::RDEPENDENCY", { added, removed, dependencyId, dependencyType });
/**
 * The value is kept apart from the device record, under the item's id and then `key`. The creators
 * below fix the key, so whoever reads the value must use the same one.
 */
export const updateRuntimeDatas = (itemId: AnyId, key: string, value: unknown) =>
  action("OBJECT::RUNTIME::DATAS", { itemId, key, value });
/** The user's wish for a programme's switch. With `undefined`, the switch shows what the programme's tasks say. */
export const heaterSetIsActivated = (itemId: AnyId, value: boolean | undefined) =>
  updateRuntimeDatas(itemId, "programActivated", value);
export const updateDefaultImage = (itemId: AnyId, value: unknown) =>
  updateRuntimeDatas(itemId, "snap", value);
export const pairingRemove = (itemId?: AnyId) => action("OBJECT::PAIRING::REMOVE::BT", { itemId });
/**
 * Adding a device twice lists it once, even if the id comes first as 1 and then as "1".
 */
export const maintenanceAdd = (objectId: AnyId) => action("OBJECT::MAINTENANCE_ADD", { objectId });
export const maintenanceRemove = (objectId: AnyId) => action("OBJECT::MAINTENANCE_REMOVE", { objectId });

/**
 * `notificationMiddleware` takes this action out of the chain and reads the list from the cloud.
 * The reducers see only the `NOTIFICATIONS::FILL` that follows if there is data.
 */
export const getNotifications = () => action("NOTIFICATIONS::GET", {});

/**
 * The message needs no timestamp: the reducer gives each entry its own, which is what
 * `deleteNotificationPush` takes.
 */
export const addNotificationPush = (message: PushPayload) => action("NOTIFICATIONS::PUSH::ADD", { message });
/**
 * Expects the timestamp of an entry in the stored list. One that isn't there leaves the state as
 * it is.
 */
export const deleteNotificationPush = (timestamp: number) =>
  action("NOTIFICATIONS::PUSH::DELETE", { timestamp });
/**
 * Clears both `sav` and `fromBackground`, but no entry of the list.
 */
export const deleteSavNotification = () => action("NOTIFICATIONS::PUSH::DELETE", { sav: true });
/**
 * Clears `fromBackground` alone.
 */
export const deleteBackgroundNotification = () =>
  action("NOTIFICATIONS::PUSH::DELETE", { delBackground: true });
export const setNotificationPushToken = (token: string | undefined) =>
  action("NOTIFICATION::PUSH::SET::TOKEN", { token });
/**
 * Copies the record, so that later changes to the caller's top-level fields don't reach the store.
 */
export const setNotificationFromBackground = (record: Record<string, unknown>) =>
  action("NOTIFICATION::PUSH::IN::BACKGROUND", { ...record });
/**
 * The reducer puts the record in front, so the history runs from newest to oldest.
 */
export const setMotorNotificationsHistory = (payload: MotorErrorRecord) =>
  action("NOTIFICATION::PUSH::MOTOR::HISTORY", payload);
