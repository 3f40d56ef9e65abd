import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from "react";
import { Api } from "@/cloud/Api";
import * as credentials from "@/cloud/credentials";
import * as preferences from "@/cloud/preferences";
import type { RestResult, ServiceResult } from "@/cloud/results";
import { appStore } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import { getCity, getUser } from "@/store/selectors";
import type { RootState, UserState } from "@/store/state";
import {
  changeLogin,
  changePassword,
  type LoginChange,
  type PasswordChange,
  restoreTesterMode,
  setGoogleHomePin,
  setTesterOption,
  updateGoogleHomePin,
  updateUserName,
} from "./accountOperations";
import { sendAssistanceConsent } from "./assistanceConsent";

/** What the assisted gate-motor installation has found so far. */
type AssistedProblem = "cylinder" | "not cylinder" | false | null;

interface UserContextValue {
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
  changeLogin: (change: LoginChange) => Promise<RestResult | false>;
  getCredentials: () => ReturnType<typeof credentials.getUserCredentials>;
  askDeleteCode: () => Promise<ServiceResult>;
  /** Resolves to `undefined` if the user has changed their mind in time, or has signed out. */
  deleteUserAccount: (
    code: { userCode: string },
    isWanted: () => boolean,
  ) => Promise<ServiceResult | undefined>;
  updateUserName: (name: string) => Promise<void>;
  askCode: () => Promise<RestResult>;
  addTesterOption: (option: string) => Promise<"ok">;
  removeTesterOption: (option: string) => Promise<void>;
  /** Resolves to false if the cloud didn't take the consent; `assInProgress` is then what it was before. */
  assAccess: (consent: boolean) => Promise<boolean>;
  updateGoogleHomePin: (pin: string) => Promise<boolean>;
}

const UserContext = createContext<UserContextValue | null>(null);

const getCityName = (state: RootState) => getCity(state)?.name ?? "";

export function UserContextProvider({ children }: { children: ReactNode }) {
  const user = useAppSelector(getUser);
  const weatherName = useAppSelector(getCityName);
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

  const operations = useMemo(
    () => ({
      changePassword: (change: PasswordChange) => changePassword(email, change),
      changeLogin: (change: LoginChange) => changeLogin(email, change),
      getCredentials: () => credentials.getUserCredentials(appStore()),
      askDeleteCode: Api.askDeleteAccountCode,
      deleteUserAccount: Api.deleteAccount,
      updateUserName: (name: string) => updateUserName(email, name),
      askCode: () => Api.askCode(email),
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
      updateGoogleHomePin,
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
