import { appStore } from "@/store/appStore";
import { bearerOf } from "../bearer";
import {
  getOpenChange,
  getUserCredentials,
  KEYCHAIN_FAILURE,
  type PasswordCredentials,
  type SocialCredentials,
} from "../credentials";
import { googleAuth } from "../socialSignIn";
import { type SignInResult, signIn } from "./signIn";
import { shareWork } from "./signOuts";

/** Refused: the stored credentials no longer open the account. */
export type Renewal = "renewed" | "refused" | "unreachable";

const REFUSALS = [400, 401, 403];

let tellRefusal: (refusal: SignInResult) => void = () => undefined;

/** Told when an account can't be entered any more: the sign-in itself was refused. */
export function whenSignInIsRefused(tell: typeof tellRefusal) {
  tellRefusal = tell;
}

async function signInAgain(credentials: PasswordCredentials | SocialCredentials): Promise<SignInResult> {
  if ("password" in credentials) return signIn(credentials.login, credentials.password);
  const { login: provider, tokenValue, tokenIssuer } = credentials;
  const result = await signIn(provider, undefined, undefined, { tokenValue, tokenIssuer });
  if (result.errCode === 200 || provider !== "google") return result;
  // Google's tokens live for an hour: the phone may have a fresh one.
  return (await googleAuth().catch(() => undefined)) ? { errCode: 200 } : result;
}

const isRefused = ({ errCode }: SignInResult) => REFUSALS.includes(errCode);

async function renew(hasSignedOut: () => boolean): Promise<Renewal> {
  const credentials = await getUserCredentials(appStore());
  if ("error" in credentials && credentials.error === KEYCHAIN_FAILURE) return "unreachable";
  let result: SignInResult = "error" in credentials ? { errCode: 401 } : await signInAgain(credentials);
  const change = isRefused(result) && !hasSignedOut() ? await getOpenChange() : undefined;
  if (change) result = await signInAgain(change);
  if (hasSignedOut()) return "unreachable";
  if (result.errCode === 200) return "renewed";
  if (!isRefused(result)) return "unreachable";
  tellRefusal(result);
  return "refused";
}

/** Some calls of an expired session are answered with 400, as if they were faulty. */
export async function askAgain(ask: () => Promise<{ errCode: number }>): Promise<{ errCode: number }> {
  // A phone may have kept the account and lost its session.
  const hasSession = bearerOf(appStore().getState()) !== undefined;
  const answer = hasSession ? await ask() : { errCode: 400 };
  if (answer.errCode !== 400) return answer;
  const renewal = await renewSession();
  return renewal === "renewed" ? ask() : { errCode: renewal === "refused" ? 401 : -1 };
}

/** Opens a new session with the stored credentials. All who need one share it: the next would end the one before. */
export const renewSession = shareWork(renew);
