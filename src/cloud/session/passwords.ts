import { settings } from "@/config/settings";
import { type Account, post, setup } from "../accountService";
import { setUserCredentials } from "../credentials";
import { codeOf, type RestResult, type ServiceResult, succeeded } from "../results";
import { login, type SignInResult } from "./signIn";
import { watchSignOut } from "./signOuts";

export interface PasswordUpdate {
  login: string;
  newPassword: string;
  /** The old password. */
  password?: string;
  /** A mailed code. */
  userCode?: string;
  [field: string]: unknown;
}

/** A failure of an operation of several steps. */
export interface StepFailure extends RestResult {
  errHelp?: string;
}

const GENERIC_HELP = "erreur générique";

export const register = (email: string, password: string, userName: string) =>
  post<Account>("register", { login: email, password, userName: userName || settings.defaultUserName });

/**
 * A sign-in with a code doesn't name the phone, which the account would then neither list nor send alerts to.
 * The user is signed in already: this one may fail.
 */
const introducePhone = (email: string, password: string) => login(email, password);

/** Signs a new account in with the code that it was mailed. */
export async function confirmRegister(
  email: string,
  userCode: string,
  password: string,
): Promise<SignInResult> {
  const result = await login(email, password, userCode);
  if (result.errCode !== 200) return result;
  await introducePhone(email, password);
  return { errCode: 200 };
}

/** Has the service mail a code. */
export const recoverPassword = (email: string) =>
  post("recover", { login: email, userCheck: true, userName: "" });

/** Signs in with a mailed code and sets a new password, which is kept only once the cloud has taken it. */
export async function reinitPassword(email: string, code: string, newPassword: string): Promise<StepFailure> {
  const result = await login(email, undefined, code);
  if (result.errCode !== 200) return result;
  try {
    await updatePassword({ login: email, newPassword });
  } catch (failure) {
    return { ...(failure as RestResult), errHelp: GENERIC_HELP };
  }
  await introducePhone(email, newPassword);
  return { errCode: 200 };
}

async function sendUpdate(update: PasswordUpdate): Promise<ServiceResult> {
  const validation = update.userCode ? await setup("validate_password", update) : undefined;
  if (validation !== undefined && !update.password) return validation;
  return setup("update_password", update);
}

/** Rejects with the failed result when the cloud refuses. */
export async function updatePassword(update: PasswordUpdate): Promise<RestResult> {
  const hasSignedOut = watchSignOut();
  const result = await sendUpdate(update);
  if (!succeeded(result)) return Promise.reject(result || { errCode: codeOf(result) });
  if (!hasSignedOut()) await setUserCredentials(update.login, update.newPassword).catch(() => undefined);
  return { errCode: 200 };
}
