/** Record ids are whole numbers; an id that comes as text designates the same record. */
export type RecordId = number;
export type AnyId = number | string;

export interface Reference {
  uri: string;
}

export interface Resource<T> {
  uri: string;
  resource: T;
}

export interface ListBody<T> {
  content: Resource<T>[];
}

export interface SingleBody<T> {
  resource: T;
}

export interface ServerStatus {
  name: string;
  value: string;
  /** Milliseconds since the epoch. */
  time?: number;
}

export interface Parameter {
  name: string;
  value: unknown;
}

/** Devices have a list. The regulation application has a map, name to value. */
export type Parameters = Parameter[] | Record<string, unknown>;

export interface ActionArgument {
  name: string;
  value: unknown;
  type?: string;
}

/** One action on one device record. */
export interface ObjectAction {
  name: string;
  mArgs?: ActionArgument[];
  oArgs?: ActionArgument[];
  [field: string]: unknown;
}

interface StatusImage {
  status: string;
  iconSet: string;
}

export interface RecordFlags {
  hidden?: boolean;
  disabled?: boolean;
  deactivated?: boolean;
  renamed?: boolean;
  [flag: string]: boolean | undefined;
}

interface ReverseDependencies {
  groups?: Reference[];
  applications?: Reference[];
}

declare const place: unique symbol;

/**
 * A place in the sequence of the app's requests to the cloud and the cloud's news. It isn't a time of the day. Only
 * `nextMoment` makes new moments.
 */
export interface Moment {
  readonly [place]: true;
}

interface RecordFields {
  id: RecordId;
  uri?: string;
  name: string;
  realName?: string;
  typeName?: string;
  className?: string;
  type?: string;
  eventId?: string;
  parameters?: Parameters;
  actions?: ObjectAction[];
  flags?: RecordFlags;
  connected?: boolean;
  created?: number;
  traits?: string[];
  description?: unknown;
  img?: string;
  statusImages?: StatusImage[];
  rDependencies?: ReverseDependencies;
  deviceData?: unknown;
  scriptActions?: unknown;
  /** When the app asked the cloud for this record. */
  askedAt?: Moment;
  /** On applications: the name of the cloud's definition. */
  appName?: string;
  /** On gate boards that the cloud doesn't know yet, which are reached over Bluetooth. */
  unConnectedBleDevice?: boolean;
  bluetoothMac?: string;
  /** On gate motors. */
  maintenance?: { interventionNeeded?: boolean | string | number };
  /** On gate motors: the commands that they had got when the cloud sent the record. */
  commands_history?: unknown;
}

/** A device record as the object service sends it. */
export interface ServerObject extends RecordFields {
  gw?: Reference;
  room?: Reference;
  categories?: Reference[];
  components?: Reference[] | null;
  statuses?: ServerStatus[];
}

export type StatusDictionary = Record<string, string | number | boolean | undefined>;

/** A status that shows what the user asked for, until the device reports it. */
export interface Wish {
  /** What the device itself reported last. */
  reported: StatusDictionary[string];
  /** The device has reported something new since the wish. */
  isHeard?: boolean;
  /** The cloud has taken the command. */
  isSent?: boolean;
}

/** The keys that lead to a setting within its record, such as `["deviceData", "gate"]`. */
export type SettingPath = readonly string[];

/** The settings of a device that users can change. */
export type DeviceSetting = Readonly<
  | ["name" | "actions"]
  | ["statusDictionary" | "parameters", string]
  | ["deviceData", "gate" | "tempImage"]
  | ["deviceData", "identities", string]
>;

/** The settings of the account that its user can change. */
export type AccountSetting = readonly ["userName" | "googleHomePin"];

/** A setting that shows what the user chose, until its save fails, or the cloud has held it for a moment. */
export interface OpenSetting {
  path: SettingPath;
  /** What the cloud holds. */
  held: unknown;
  isTaken?: boolean;
}

/** A device record as the store keeps it: references are ids, statuses a dictionary. */
export interface StoredObject extends RecordFields {
  gw?: string;
  room?: string;
  categories?: string[];
  components?: string[];
  statuses?: string[];
  statusDictionary: StatusDictionary;
  /** By status; missing while nothing is on its way to the device. */
  wishes?: Record<string, Wish>;
  /** Missing while no setting is on its way to the cloud. */
  openSettings?: readonly OpenSetting[];
  statusesActiveImages?: string[];
  /** On groups: the effective type, that of the first member. */
  uniType?: string;
  tasks?: unknown;
  forceRefresh?: unknown;
}

/** Gateway id to the gateway's `realName`. */
export type GatewayMap = Record<string, string>;

export interface EntityTables {
  objects?: Record<string, StoredObject>;
  room?: Record<string, Reference & { dataId: string }>;
  gw?: Record<string, Reference>;
  categories?: Record<string, Reference>;
  components?: Record<string, Reference>;
  status?: Record<string, never>;
}

export interface ObjectIndexes {
  objectsByEventsName: Record<string, RecordId>;
  kavelaObjectsByDeviceId: Record<string, RecordId>;
  objectsByTypes: Record<string, RecordId[]>;
  objectsByTypeNames: Record<string, RecordId[]>;
  objectsByClassNames: Record<string, RecordId[]>;
  objectsByNames: Record<string, RecordId>;
  objectsByRealName: Record<string, RecordId>;
}

export interface NormalisedObjects extends ObjectIndexes {
  entities: EntityTables;
  loaded: RecordId[];
  objectsVisible: RecordId[];
}

export interface Room {
  id: RecordId;
  name?: string;
  objects: string[];
}

export interface NormalisedRooms {
  entities: { rooms: Record<string, Room>; objects: Record<string, Reference> };
  result: RecordId[];
}

export interface ServerNotification {
  time: string | number;
  message: string;
  [field: string]: unknown;
}

export interface NotificationEntry extends ServerNotification {
  title?: string;
  advice?: string;
}

export interface NotificationSection {
  title: string;
  content: NotificationEntry[];
}

/** An account preference, addressed as section, dot, name. */
export interface UserPreference {
  section: string;
  name: string;
  value: string;
}
