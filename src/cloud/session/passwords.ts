import { settings } from "@/config/settings";
import { type Account, post, setup } from "../accountService";
import { codeOf, isUnclear, type RestResult, type ServiceResult, succeeded } from "../results";
import { changeCredentials, explainFailure } from "./changeCredentials";
import { openSession, type Session } from "./openSession";
import { choose, enter, OVERTAKEN, type SignInResult, signIn } from "./signIn";

interface PasswordUpdate {
  login: string;
  newPassword: string;
  /** The old password. */
  password?: string;
  /** A mailed code. */
  userCode?: string;
  [field: string]: unknown;
}

/** A failure of an operation of several steps. */
interface StepFailure extends SignInResult {
  /** Only where the first step, the sign-in, went well. */
  errHelp?: string;
}

const GENERIC_HELP = "erreur générique";
const CODE_REFUSED = 403;
const SESSION_EXPIRED = 401;

/** Whether a sign-in with a mailed code was refused: some clouds do so as for a wrong password. */
const isCodeRefused = ({ errCode }: SignInResult) => [400, 401, CODE_REFUSED].includes(errCode);

export const register = (email: string, password: string, userName: string) =>
  post<Account>("register", { login: email, password, userName: userName || settings.defaultUserName });

/**
 * Signs a new account in with the mailed code, and then with its password. Only the second sign-in names the phone, so
 * that the account lists it and sends it alerts.
 */
export const confirmRegister = (email: string, userCode: string, password: string): Promise<SignInResult> =>
  choose(async (hasSignedOut) => {
    const result = await signIn(hasSignedOut, { login: email, password, userCode: userCode.trim() });
    if (result.errCode !== 200 && !isCodeRefused(result)) return result;
    // The code may be refused because an earlier attempt, whose answer was lost, has used it up.
    const entry = await signIn(hasSignedOut, { login: email, password });
    return result.errCode === 200 || entry.errCode === 200 ? { errCode: 200 } : result;
  });

/** Has the cloud mail a code. */
export const recoverPassword = (email: string) =>
  post("recover", { login: email, userCheck: true, userName: "" });

/** A mailed code opens only one session, which is kept for further attempts. */
let opened: { email: string; userCode: string; session: Session } | undefined;

async function openWithCode(email: string, userCode: string) {
  if (opened?.email === email && opened.userCode === userCode) return opened.session;
  const session = await openSession({ login: email, userCode, stayConnected: "on" });
  opened = session.token ? { email, userCode, session } : undefined;
  return session;
}

/**
 * Sets a new password with a mailed code. The user is signed in once the cloud has accepted the password, and may
 * otherwise try again.
 */
export const reinitPassword = (email: string, code: string, newPassword: string): Promise<StepFailure> =>
  choose(async (hasSignedOut) => {
    const session = await openWithCode(email, code.trim());
    if (hasSignedOut()) return OVERTAKEN;
    if (!session.token) return isCodeRefused(session) ? { ...session, errCode: CODE_REFUSED } : session;

    const update = await setup("update_password", { login: email, newPassword }, session.token);
    if (hasSignedOut()) return OVERTAKEN;
    if (succeeded(update)) await enter(hasSignedOut, session, email, { password: newPassword });
    // This sign-in also names the phone. If it succeeds, the new password holds, even when the cloud's answer to the
    // change was lost.
    const entry = await signIn(hasSignedOut, { login: email, password: newPassword });
    if (entry.isOvertaken) return entry;
    const isTaken = succeeded(update) || entry.errCode === 200;
    if (isTaken || codeOf(update) === SESSION_EXPIRED) opened = undefined;
    if (isTaken) return { errCode: 200 };
    const failure = explainFailure("password", codeOf(update), !isUnclear(entry));
    return { ...failure, errHelp: GENERIC_HELP };
  });

async function sendUpdate(update: PasswordUpdate): Promise<ServiceResult> {
  const validation = update.userCode ? await setup("validate_password", update) : undefined;
  if (validation !== undefined && !update.password) return validation;
  return setup("update_password", update);
}

/** Rejects with the failed result when the cloud refuses. */
export async function updatePassword(update: PasswordUpdate): Promise<RestResult> {
  const entry = { what: "password", login: update.login, password: update.newPassword } as const;
  const result = await changeCredentials(entry, () => sendUpdate(update));
  return result.errCode === 200 ? { errCode: 200 } : Promise.reject(result);
}
