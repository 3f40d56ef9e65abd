import { AppConfig } from "@/config/AppConfig";
import { phoneOS } from "@/platform/phoneOS";
import { secureStorage } from "@/platform/secureStorage";
import type { SecureEntry } from "@/platform/secureStorage/types";
import { storage } from "@/platform/storage";
import { changeAccount } from "@/platform/tabs";
import type { AnyId, RecordId } from "@/records/types";
import { plainAction } from "@/store/actions";
import type { AppStore } from "@/store/types";
import { inTurn } from "@/timing";
import { watchSignOut } from "./signOuts";

export interface PasswordCredentials {
  login: string;
  password: string;
  token?: string;
}

export interface SocialCredentials {
  login: "google" | "apple";
  tokenValue: string;
  tokenIssuer: "google" | "apple" | "apple-signin";
}

/** The phone's secure storage can't be read, usually only for a moment: the credentials may still be there. */
export const KEYCHAIN_FAILURE = "Keychain couldn't be accessed! in Kyvo";

interface MissingCredentials {
  error: "No credentials stored" | "newly installed" | typeof KEYCHAIN_FAILURE;
}

export type UserCredentials = PasswordCredentials | SocialCredentials | MissingCredentials;

export type SocialProvider = "google" | "apple";

interface AppleAnswerText {
  idToken?: string;
  idUser?: string;
  token_id?: string;
}

const SESSION_ENTRY = "sessionid";
const CHANGE_ENTRY = "change";
const FIRST_RUN_KEY = "onlyOnce";

/**
 * Credentials span several entries, which are read, written and removed in order: a slow sign-in would otherwise
 * outlive a sign-out.
 */
const inAccountTurn = <T>(work: () => Promise<T>) => inTurn("account", work);

// The chosen server

export async function getServer(): Promise<string> {
  return (await storage.get("server")) ?? AppConfig.SERVER_URL;
}

export const setServer = (address: string) => storage.set("server", address);
export const removeServer = () => storage.remove("server");

/** A tester may have stored an empty address. */
export async function serverAddress(): Promise<string> {
  return (await getServer()) || AppConfig.SERVER_URL;
}

// Secure entries by name

/** Resolves to the entry, to `false` when there is none, or to the error. */
export async function getSecureStorage(service: string): Promise<SecureEntry | false | { error: unknown }> {
  try {
    return (await secureStorage.get(service)) ?? false;
  } catch (error) {
    return { error };
  }
}

export const setSecureSorage = (username: string, password: string, service: string) =>
  secureStorage.set(service, { username, password });

/** Also resolves to `undefined` when the storage can't be read: its error must never pass for a token. */
export async function getSecureKey(service: string): Promise<string | undefined> {
  const entry = await getSecureStorage(service);
  return entry && "password" in entry ? entry.password : undefined;
}

export const setSecureKey = (service: string, value: string) => setSecureSorage(service, value, service);
export const deleteSecureKey = (service: string) => secureStorage.remove(service);

// Session and credentials

export async function deleteSessionId() {
  await storage.remove(SESSION_ENTRY);
  await deleteSecureKey(SESSION_ENTRY);
}

export async function deleteSocialCredentials(): Promise<true> {
  await Promise.all([deleteSecureKey("google"), deleteSecureKey("apple")]);
  return true;
}

export const setUserCredentials = (login: string, password?: string, token?: string) =>
  inAccountTurn(async () => {
    if (token) await setSecureSorage(SESSION_ENTRY, token, SESSION_ENTRY);
    if (!password) return;
    const server = await getServer();
    const before = await getSecureStorage(server);
    if (before && "username" in before && before.username === login && before.password === password) return;
    await secureStorage.set(server, { username: login, password });
    await deleteSecureKey(CHANGE_ENTRY);
  });

/** Replaces the stored login, if it is still the one in `before`. Resolves to whether it was replaced. */
export const replaceLogin = (before: string, login: string) =>
  inAccountTurn(async (): Promise<boolean> => {
    const server = await getServer();
    const entry = await secureStorage.get(server);
    if (before === login || entry?.username !== before) return false;
    await secureStorage.set(server, { ...entry, username: login });
    return true;
  }).catch(() => false);

/**
 * A new login or password that the cloud was asked to take, and may have taken. Until that is known, the old
 * credentials are kept, too.
 */
export interface OpenChange {
  what: "password" | "login";
  login: string;
  password: string;
  /** When it was sent. */
  at: number;
}

export const getOpenChange = () =>
  inAccountTurn(async (): Promise<OpenChange | undefined> => {
    const text = await getSecureKey(CHANGE_ENTRY);
    return text ? JSON.parse(text) : undefined;
  });

export const setOpenChange = (change: OpenChange | undefined) =>
  inAccountTurn(() =>
    change ? setSecureKey(CHANGE_ENTRY, JSON.stringify(change)) : deleteSecureKey(CHANGE_ENTRY),
  );

/**
 * Keeps a provider's identity for the next sign-in, and deletes the credentials of earlier ones, which would be
 * preferred to it.
 */
export const setSocialCredentials = (provider: SocialProvider, text: string) =>
  inAccountTurn(async () => {
    await deleteSecureKey(await getServer());
    await deleteSecureKey(CHANGE_ENTRY);
    await deleteSocialCredentials();
    await setSecureKey(provider, text);
  });

/** Deletes the session, but keeps the credentials for another attempt. */
export const forgetSession = () => inAccountTurn(deleteSessionId);

async function forgetAccount(): Promise<true> {
  const server = await getServer();
  await removeServer();
  await deleteSecureKey(server);
  await deleteSecureKey(CHANGE_ENTRY);
  await deleteSessionId();
  return deleteSocialCredentials();
}

/** Forgets the account, and with it the chosen server. */
export const deleteUserCredentials = () => changeAccount(() => inAccountTurn(forgetAccount));

function appleCredentials(text: string): SocialCredentials {
  const answer = JSON.parse(text || "{}") as AppleAnswerText;
  return {
    login: "apple",
    tokenValue: answer.idToken ?? answer.token_id ?? "",
    tokenIssuer: phoneOS() === "ios" ? "apple" : "apple-signin",
  };
}

async function readCredentials(token: string | undefined): Promise<UserCredentials> {
  const account = await secureStorage.get(await getServer());
  if (account) return { login: account.username, password: account.password, token };
  const google = await secureStorage.get("google");
  if (google) return { login: "google", tokenValue: google.password, tokenIssuer: "google" };
  const apple = await secureStorage.get("apple");
  if (apple) return appleCredentials(apple.password);
  return { error: "No credentials stored" };
}

async function readAccount(store: AppStore, hasSignedOut: () => boolean): Promise<UserCredentials> {
  // The phone's keychain outlives the app: a new installation must not find its predecessor's account.
  if (phoneOS() === "ios" && (await onlyOnceDone()) === null) {
    await forgetAccount();
    await doOnlyOnce(null);
    return { error: "newly installed" };
  }
  const token = (await secureStorage.get(SESSION_ENTRY))?.password;
  // The session in the store, if any, is at least as new.
  const isNews = !hasSignedOut() && !store.getState().user.s2_token;
  if (token && isNews) store.dispatch(plainAction("directToken", { s2_token: token }));
  return readCredentials(token);
}

/**
 * Reads who signed in last, and puts the session token into the store for the next requests. An iPhone that wasn't
 * unlocked since its start refuses to read anything, in the keychain or not.
 */
export function getUserCredentials(store: AppStore): Promise<UserCredentials> {
  const hasSignedOut = watchSignOut();
  return inAccountTurn(() =>
    readAccount(store, hasSignedOut).catch(() => ({ error: KEYCHAIN_FAILURE }) as const),
  );
}

export const onlyOnceDone = () => storage.get(FIRST_RUN_KEY);

export async function doOnlyOnce(marker: string | null) {
  if (marker === null) await storage.set(FIRST_RUN_KEY, `yeah : ${Date.now()}`);
  return "ok";
}

// Local values

export async function getKey<T>(key: string): Promise<T | null> {
  const text = await storage.get(key);
  return text === null ? null : (JSON.parse(text) as T);
}

export const setKey = (key: string, value: unknown) => storage.set(key, JSON.stringify(value));
export const deleteKey = (key: string) => storage.remove(key);

export const getIsTester = async () => (await getKey<boolean>("isTester")) ?? false;
export const setIsTester = (isTester: boolean) => setKey("isTester", isTester);

export const getStoredTesterOptions = async () =>
  (await getKey<Record<string, boolean>>("testOptions")) ?? {};

export async function setStoredTesterOption(option: string, isOn: boolean) {
  const { [option]: _, ...others } = await getStoredTesterOptions();
  await setKey("testOptions", isOn ? { ...others, [option]: true } : others);
}

export const getOrderedList = async (listName: string) => (await getKey<RecordId[]>(`OL_${listName}`)) ?? [];

export async function setOrderedList(listName: string, ids: RecordId[]): Promise<RecordId[]> {
  await setKey(`OL_${listName}`, ids);
  return ids;
}

export const getHeaterSchedule = (id: AnyId) => getKey<unknown>(`HeatSched_${id}`);
export const setHeaterSchedule = (id: AnyId, programme: unknown) => setKey(`HeatSched_${id}`, programme);
