import { type Account, get as getAccount, setup } from "./accountService";
import { deleteUserCredentials, getSessionId } from "./credentials";
import { killSocket, startSocket } from "./events/connection";
import * as objectService from "./objectService";
import { emptyMap, overlay } from "./records/serverMap";
import { codeOf, succeeded } from "./results";
import type { ListBody, RestResult, ServiceResult, SingleBody, UserPreference } from "./types";

/** Section, then name, then value. */
export type PreferenceMap = Record<string, Record<string, string>>;

export interface RatingSchedule {
  /** Milliseconds since the epoch. */
  installDate?: number;
  [field: string]: unknown;
}

export interface PaymentEndPoints {
  portalSession?: string;
  checkoutSession?: string;
}

const SOCKET_CLOSING_TIME = 1000;

// Preferences

/** Nothing when the read failed, which is not the same as an account without preferences. */
async function readPreferences(): Promise<PreferenceMap | undefined> {
  const result = await objectService.get<ListBody<UserPreference>>("preferences");
  if (!succeeded(result)) return undefined;
  const preferences: PreferenceMap = emptyMap();
  for (const { resource } of result.res?.data?.content ?? []) {
    const { section, name, value } = resource;
    preferences[section] = overlay(preferences[section], { [name]: value });
  }
  return preferences;
}

export const getPreferences = async (): Promise<PreferenceMap> => (await readPreferences()) ?? {};

export async function getPreference(section: string, name: string): Promise<string | undefined> {
  return (await getPreferences())[section]?.[name];
}

export const updatePreference = (list: UserPreference[]) =>
  objectService.update("preferences", undefined, list);

/** Creates a preference or changes it; `change` makes the new value from the present one. */
async function writeUserPreference(
  name: string,
  change: (present: string | undefined) => string,
): Promise<boolean> {
  const preferences = await readPreferences();
  // Whether it exists isn't known then: creating it could make a second one.
  if (!preferences) return false;
  const present = preferences.User?.[name];
  const list = [{ section: "User", name, value: change(present) }];
  return succeeded(
    present === undefined ? await objectService.add("preferences", list) : await updatePreference(list),
  );
}

export const updateLanguage = (code: string) =>
  updatePreference([{ section: "Locale", name: "language", value: code }]);

export const updateCountry = (code: string) =>
  updatePreference([{ section: "Locale", name: "country", value: code }]);

export const setUserDefinedPreferences = (name: string, value: string) =>
  writeUserPreference(name, () => value);

export const deleteUserDefinedPreferences = ({ section, name }: Omit<UserPreference, "value">) =>
  objectService.removeMultiple([{ section, name }], "preferences");

export const getGoogleHomePin = () => getPreference("User", "google_pin");
export const updateGoogleHomePin = (pin: string) => setUserDefinedPreferences("google_pin", pin);

function parseSchedule(text: string | undefined): RatingSchedule {
  try {
    return JSON.parse(text || "{}") as RatingSchedule;
  } catch {
    return {};
  }
}

export const getRatingSchedule = async () => parseSchedule(await getPreference("User", "schedule_rating"));

/** The first installation date never changes. */
export function setRatingSchedule(schedule: RatingSchedule): Promise<boolean> {
  return writeUserPreference("schedule_rating", (present) => {
    const stored = parseSchedule(present);
    return JSON.stringify({ ...stored, ...schedule, installDate: stored.installDate ?? Date.now() });
  });
}

// The account

export const getUserInfos = () => getAccount<Account>("login");

async function orReject(call: Promise<ServiceResult>): Promise<RestResult> {
  const errCode = codeOf(await call);
  if (errCode !== 200) return Promise.reject({ errCode });
  return { errCode };
}

export const updateName = ({ newName, login }: { newName: string; login: string }) =>
  orReject(setup("update_username", { login, userName: newName }));

export const askCode = (login: string) => orReject(setup("forgot_password_get_code", { login }));

/** Without a code the service mails one to the new address; with it the address changes. */
export const updateLogin = (change: {
  login: string;
  newLogin: string;
  oldPassword?: string;
  userCode?: string;
}) => setup(change.userCode ? "validate_email" : "update_email_get_code", change);

export const askDeleteAccountCode = () => setup("destroy");

export async function deleteAccount(code: { userCode: string }): Promise<ServiceResult> {
  killSocket();
  await new Promise((resolve) => setTimeout(resolve, SOCKET_CLOSING_TIME));
  const result = await setup("destroy", code);
  if (succeeded(result)) await deleteUserCredentials();
  // Refused: the user stays signed in, and the devices must stay live.
  else await startSocket(await getSessionId());
  return result;
}

/** Answers whether the cloud took the consent. */
export const updateAssAccess = async (consent: boolean): Promise<boolean> =>
  succeeded(await objectService.update("ass/authorization", undefined, { consent }));

export async function getPayments(): Promise<PaymentEndPoints> {
  const result = await objectService.get<SingleBody<PaymentEndPoints>>("payments");
  return (succeeded(result) && result.res?.data?.resource) || {};
}
