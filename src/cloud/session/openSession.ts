import { plainAction } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { type Account, post } from "../accountService";
import { type RestResult, succeeded } from "../results";

/** A session that the cloud has opened, and that the app may still decline. */
export interface Session {
  errCode: 200;
  token: string;
  sessionid?: string;
  account: Account;
}

export interface Refusal extends Pick<RestResult, "errCode" | "errMsg"> {
  token?: undefined;
}

const REFUSALS = [400, 401, 403];
const UNEXPLAINED = "no errMsg Available";

/** Whether the cloud itself has refused the credentials. The cloud gives a reason, unlike a firewall on the way. */
export const isRefused = ({ errCode, errMsg }: Pick<RestResult, "errCode" | "errMsg">) =>
  REFUSALS.includes(errCode) && errMsg !== UNEXPLAINED;

function explainRefusal(result: RestResult | false): Refusal {
  const { errCode, errMsg } = result || { errCode: -1 };
  const fallback = errCode === 401 ? "LOGIN_ERROR_LOGIN_PASSWORD" : UNEXPLAINED;
  return { errCode, errMsg: errMsg || fallback };
}

/** Has the cloud open a session. This signs nobody in yet: `enter` in `signIn.ts` does. */
export async function openSession(body: object): Promise<Session | Refusal> {
  const { dispatch } = appStore();
  dispatch(plainAction("OBJECTS::RELOAD", { status: true }));
  const result = await post<Account>("login", body);
  dispatch(plainAction("OBJECTS::RELOAD", { status: false }));
  if (!succeeded(result) || !result.res) return explainRefusal(result);

  const { headers, data: account } = result.res;
  const sessionid = headers["x-qelt-sessionid"];
  const token = account?.token || sessionid;
  // Without a token nobody can be signed in, even if the answer reports success.
  return token ? { errCode: 200, token, sessionid, account } : explainRefusal(false);
}
