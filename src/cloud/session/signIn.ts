import { device } from "@/platform/device";
import { phoneOS } from "@/platform/phoneOS";
import { plainAction, userSetIsTester } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { type Account, post } from "../accountService";
import {
  deleteUserCredentials,
  getIsTester,
  getSessionId,
  setIsTester,
  setUserCredentials,
} from "../credentials";
import { killSocket, startSocket } from "../events/connection";
import { getFCMToken } from "../pushToken";
import { type RestResult, succeeded } from "../results";
import { logWithGoogle, onStartAppleLogin, type SocialToken, signOutGoogle } from "./identityTokens";
import { noteSignOut, watchSignOut } from "./signOuts";

export interface SignInResult extends Pick<RestResult, "errCode" | "errMsg"> {
  sessionid?: string;
}

async function getDeviceInfos() {
  const deviceToken = await getFCMToken();
  return {
    deviceID: await device.uniqueId(),
    deviceOS: phoneOS() === "ios" ? "IOS" : device.systemName(),
    deviceType: device.deviceId(),
    ...(deviceToken && { deviceToken }),
  };
}

async function askProvider(login?: string): Promise<SocialToken | undefined> {
  if (login === "google") return logWithGoogle();
  if (login !== "apple") return undefined;
  const answer = await onStartAppleLogin();
  return { tokenValue: answer ? answer.idToken : undefined, tokenIssuer: "apple" };
}

async function buildBody(login?: string, password?: string, userCode?: string, social?: SocialToken) {
  const stayConnected = "on";
  if (userCode !== undefined) return { login, userCode, stayConnected };
  const infos = await getDeviceInfos();
  if (social) return { stayConnected, ...infos, ...social };
  return { login, password, stayConnected, ...infos };
}

function explainRefusal(result: RestResult | false): SignInResult {
  const { errCode, errMsg } = result || { errCode: -1 };
  const fallback = errCode === 401 ? "LOGIN_ERROR_LOGIN_PASSWORD" : "no errMsg Available";
  return { errCode, errMsg: errMsg || fallback };
}

/** Signs in with a password, with a mailed code or with a provider's token. Never rejects. */
export async function login(
  login?: string,
  password?: string,
  userCode?: string,
  givenToken?: SocialToken,
): Promise<SignInResult> {
  const hasSignedOut = watchSignOut();
  const { dispatch } = appStore();
  const social = givenToken ?? (await askProvider(login));
  const body = await buildBody(login, password, userCode, social);

  dispatch(plainAction("OBJECTS::RELOAD", { status: true }));
  const result = await post<Account>("login", body);
  dispatch(plainAction("OBJECTS::RELOAD", { status: false }));

  if (!succeeded(result) || !result.res) return explainRefusal(result);
  if (hasSignedOut()) return { errCode: -1, errMsg: "signed out" };

  const { headers, data } = result.res;
  const access_token = headers["x-qelt-sessionid"];
  const sessionToken = data?.token || access_token;
  // Something between phone and cloud has answered, such as the page of a hotel's network.
  if (!sessionToken) return explainRefusal(false);
  // An account that was signed in through a provider goes by the provider's name.
  const email = login ?? social?.tokenIssuer.replace("-signin", "");
  // Without a secure store the session still serves until the app is closed.
  await setUserCredentials(email ?? "", password, sessionToken).catch(() => undefined);
  dispatch(userSetIsTester(await getIsTester().catch(() => false)));
  dispatch(
    plainAction("USER::LOGGED_IN", {
      loggedIn: true,
      email,
      id: data.userId,
      access_token,
      s2_token: sessionToken,
      userName: data.userName ?? "",
    }),
  );
  await startSocket(sessionToken);
  return { errCode: 200, sessionid: access_token };
}

export const socialLogin = (tokenValue: string, tokenIssuer: SocialToken["tokenIssuer"]) =>
  login(undefined, undefined, undefined, { tokenValue, tokenIssuer });

/** Opens the event channel with this session, or with the stored one. */
export async function startWs(token?: string) {
  await startSocket(token ?? (await getSessionId()));
}

export async function closeWs() {
  killSocket();
}

/** Only `true` keeps the credentials and the chosen server. */
export async function logout(keep?: boolean): Promise<true> {
  noteSignOut();
  killSocket();
  const { dispatch } = appStore();
  dispatch(plainAction("USER::LOGGED_OUT", { loggedIn: false, email: "" }));
  dispatch(userSetIsTester(false));
  await setIsTester(false).catch(() => undefined);
  if (keep !== true) await deleteUserCredentials();
  signOutGoogle();
  return true;
}
