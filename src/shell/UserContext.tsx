import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from "react";
import { Api } from "@/cloud/Api";
import * as credentials from "@/cloud/credentials";
import * as preferences from "@/cloud/preferences";
import { type RestResult, type ServiceResult, succeeded } from "@/cloud/results";
import * as account from "@/cloud/session/account";
import { watchSignOut } from "@/cloud/session/signOuts";
import { store } from "@/cloud/store";
import {
  plainAction,
  userSetGoogleHomePin,
  userSetIsTester,
  userSetName,
  userSetTesterOptions,
} from "@/store/actions";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectsByTypeName, getUser } from "@/store/selectors";
import type { RootState, UserState } from "@/store/state";
import { restoreAssistance, sendAssistanceConsent } from "./assistanceConsent";

export interface PasswordChange {
  oldPassword?: string | number;
  newPassword: string;
  newPasswordConfirm?: string;
  code?: string | number;
  [field: string]: unknown;
}

export interface LoginChange {
  newLogin: string;
  oldPassword?: string;
  userCode?: string;
}

/** What the assisted gate-motor installation has found so far. */
export type AssistedProblem = "cylinder" | "not cylinder" | false | null;

export interface UserContextValue {
  isLoggedIn: boolean;
  id?: number;
  email: string;
  login: string;
  userName: string;
  socialLoginEmail?: string;
  weatherName: string;
  isTester: boolean;
  testerOptions: Record<string, boolean>;
  assInProgress: boolean;
  assCurrentProblem: AssistedProblem;
  setAssCurrentProblem: (problem: AssistedProblem) => void;
  googleHomePin: UserState["googleHomePin"];
  setGoogleHomePin: (pin: UserState["googleHomePin"]) => void;
  changePassword: (change: PasswordChange) => Promise<RestResult>;
  changeLogin: (change: LoginChange) => Promise<ServiceResult>;
  getCredentials: () => ReturnType<typeof credentials.getUserCredentials>;
  askDeleteCode: () => Promise<ServiceResult>;
  /** Nothing when the user has thought better of it in time. */
  deleteUserAccount: (
    code: { userCode: string },
    isWanted: () => boolean,
  ) => Promise<ServiceResult | undefined>;
  updateUserName: (name: string) => Promise<void>;
  askCode: () => Promise<RestResult>;
  addTesterOption: (option: string) => Promise<"ok">;
  removeTesterOption: (option: string) => Promise<void>;
  /** Answers false when the cloud didn't take the consent; the flag is then what it was before. */
  assAccess: (consent: boolean) => Promise<boolean>;
  updateGoogleHomePin: (pin: string) => Promise<boolean>;
}

const UserContext = createContext<UserContextValue | null>(null);

function firstWeatherName(state: RootState): string {
  const [id] = getObjectsByTypeName(state, "WeatherSupport");
  return (id !== undefined && getObjectById(state, id)?.name) || "";
}

async function changePassword(login: string, change: PasswordChange): Promise<RestResult> {
  const { code, oldPassword, newPasswordConfirm: _, ...request } = change;
  try {
    return await Api.updatePassword({
      ...request,
      ...(oldPassword && { password: String(oldPassword) }),
      ...(code && { userCode: String(code) }),
      login,
    });
  } catch (failure) {
    const result = { ...(failure as RestResult) };
    if (code && result.errMsg === "invalid_password") result.errMsg = "invalid_code";
    throw result;
  }
}

/** The next automatic sign-in needs the new address, too. */
async function adoptLogin(newLogin: string) {
  const stored = await credentials.getUserCredentials(store);
  if ("password" in stored) {
    await credentials.setUserCredentials(newLogin, stored.password).catch(() => undefined);
  }
  store.dispatch(plainAction("USER::LOGGED_IN", { loggedIn: true, email: newLogin }));
}

async function changeLogin(login: string, change: LoginChange): Promise<ServiceResult> {
  const hasSignedOut = watchSignOut();
  const result = await account.updateLogin({ ...change, login });
  if (change.userCode && succeeded(result) && !hasSignedOut()) await adoptLogin(change.newLogin);
  return result;
}

async function deleteUserAccount(...deletion: Parameters<typeof account.deleteAccount>) {
  const result = await account.deleteAccount(...deletion);
  // The deletion has removed the credentials; those of another account on the default server must stay.
  if (succeeded(result)) await Api.logout(true);
  return result;
}

async function updateUserName(login: string, newName: string) {
  if (newName === "") return;
  await account.updateName({ newName, login });
  store.dispatch(userSetName(newName));
}

async function setTesterOption(option: string, isOn: boolean) {
  await credentials.setStoredTesterOption(option, isOn);
  store.dispatch(userSetTesterOptions(await credentials.getStoredTesterOptions()));
}

const setGoogleHomePin = (pin: UserState["googleHomePin"]) => {
  store.dispatch(userSetGoogleHomePin(pin));
};

async function restoreTesterMode() {
  if (await credentials.getIsTester()) store.dispatch(userSetIsTester(true));
  store.dispatch(userSetTesterOptions(await credentials.getStoredTesterOptions()));
}

export function UserContextProvider({ children }: { children: ReactNode }) {
  const user = useAppSelector(getUser);
  const weatherName = useAppSelector(firstWeatherName);
  const [assCurrentProblem, setAssCurrentProblem] = useState<AssistedProblem>(null);
  const { loggedIn: isLoggedIn, email } = user;

  useEffect(() => {
    restoreTesterMode().catch(() => undefined);
  }, []);

  useEffect(() => {
    if (!isLoggedIn) return;
    let isCurrent = true;
    preferences.getGoogleHomePin().then((pin) => {
      if (isCurrent) setGoogleHomePin(pin);
    });
    return () => {
      isCurrent = false;
    };
  }, [isLoggedIn]);

  const accountId = user.id ?? user.userId;
  useEffect(() => {
    if (isLoggedIn && accountId >= 0) restoreAssistance(accountId).catch(() => undefined);
  }, [isLoggedIn, accountId]);

  const operations = useMemo(
    () => ({
      changePassword: (change: PasswordChange) => changePassword(email, change),
      changeLogin: (change: LoginChange) => changeLogin(email, change),
      getCredentials: () => credentials.getUserCredentials(store),
      askDeleteCode: account.askDeleteAccountCode,
      deleteUserAccount,
      updateUserName: (name: string) => updateUserName(email, name),
      askCode: () => account.askCode(email),
      addTesterOption: async (option: string) => {
        await setTesterOption(option, true);
        return "ok" as const;
      },
      removeTesterOption: (option: string) => setTesterOption(option, false),
      assAccess: async (consent: boolean) => {
        setAssCurrentProblem(null);
        return sendAssistanceConsent(consent);
      },
      setGoogleHomePin,
      updateGoogleHomePin: preferences.updateGoogleHomePin,
    }),
    [email],
  );

  const value = useMemo<UserContextValue>(
    () => ({
      isLoggedIn,
      id: user.id,
      email,
      login: user.login,
      userName: user.userName ?? "",
      socialLoginEmail: user.socialLoginEmail,
      weatherName,
      isTester: user.isTester,
      testerOptions: user.testerOptions,
      assInProgress: user.assInProgress,
      assCurrentProblem,
      setAssCurrentProblem,
      googleHomePin: user.googleHomePin,
      ...operations,
    }),
    [user, isLoggedIn, email, weatherName, assCurrentProblem, operations],
  );
  return <UserContext.Provider value={value}>{children}</UserContext.Provider>;
}

export function useUser(): UserContextValue {
  const value = useContext(UserContext);
  if (!value) throw new Error("useUser needs a UserContextProvider above it");
  return value;
}
