import type {
  EntityTables,
  GatewayMap,
  NotificationSection,
  ObjectIndexes,
  OpenSetting,
  RecordId,
  Room,
  ServerNotification,
} from "@/records/types";
import type { RecordTable } from "./RecordTable";

export interface UserState {
  loggedIn: boolean;
  /** The account's login: an e-mail address, or "google" or "apple". */
  email: string;
  login: string;
  isTester: boolean;
  testerOptions: Record<string, boolean>;
  /** The account service's session token. */
  s2_token: string;
  assInProgress: boolean;
  googleHomePin: string | false | undefined;
  userId: number;
  id?: number;
  access_token?: string;
  userName?: string;
  socialLoginEmail?: string;
  /** Missing while no setting is on its way to the cloud. */
  openSettings?: readonly OpenSetting[];
}

export interface NetworkState {
  isConnected: boolean | null;
  isWifiEnabled?: boolean;
  type: string;
  isInternetReachable: boolean | null;
  wifiPasswordTemp: string;
  details: unknown;
  serverIsDown: boolean;
}

export interface RoomsState {
  entities?: Record<string, Room>;
  arr?: RecordId[];
}

export interface RuntimeDatas {
  snap?: unknown;
  programActivated?: boolean;
  disguiseType?: string;
  [key: string]: unknown;
}

export interface ObjectsState extends ObjectIndexes {
  loaded: RecordId[];
  reload: boolean;
  entities: Omit<EntityTables, "objects"> & { objects: RecordTable };
  objectsVisible: RecordId[];
  runtimeDatas: Record<string, RuntimeDatas>;
  programmation: Record<string, unknown>;
  pairing: { name: string; id: RecordId }[];
  maintenance: RecordId[];
  gatewaysById: GatewayMap;
  /** The cloud has told what the home holds. Before that, a home that looks empty may still have devices. */
  isKnown: boolean;
}

/** What a sign-in tells about its account: the id, the login (`email`), or both. */
export interface AccountIdentity {
  id?: number;
  email?: string;
}

export interface AppState {
  previousRoute: boolean;
  refreshNeeded: boolean;
  /** Counts how often the app reads everything anew: when the app itself, the network or the cloud has come back. */
  refreshes: number;
  focusAddedProduct: boolean;
  simultaneaousPanResponder: unknown[];
  /** Whose data the store holds; stays after a sign-out, until another account signs in. */
  dataOwner?: AccountIdentity;
}

export interface NotificationsState {
  list?: ServerNotification[];
  sections?: NotificationSection[];
  /** Missing when the last load succeeded. */
  load?: "running" | "failed";
}

/** The flat record built from every push message. */
export interface PushPayload {
  channelId?: string;
  [field: string]: unknown;
}

export interface PushEntry {
  message: PushPayload;
  /** Time of arrival, milliseconds since the epoch. */
  timestamp: number;
}

export interface MotorErrorRecord {
  errorId: string;
  itemId: RecordId;
  date: number;
}

export interface NotificationPushState {
  list: PushEntry[];
  /** What the customer service last asked or told; its French name is "service après-vente". */
  sav: PushEntry | null | false;
  token: string | undefined;
  fromBackground: Record<string, unknown> | false;
  motorErrorsHistory: MotorErrorRecord[];
}

export interface RootState {
  user: UserState;
  network: NetworkState;
  rooms: RoomsState;
  objects: ObjectsState;
  app: AppState;
  notifications: NotificationsState;
  notificationPush: NotificationPushState;
}
