import { codeOf, type RestResult } from "@/cloud/results";
import { i18n } from "@/i18n";

export type Failure = Pick<RestResult, "errCode" | "errMsg">;

/** Translation key that tells why the account service did no work; nothing for an answer of its own. */
export function outageKey(errCode: number): string | undefined {
  if (errCode === -1) return "account:INTERNET_NOT_REACHABLE";
  if (errCode === 504) return "SERVER_TIME_OUT";
  return errCode >= 500 ? "LOGIN_ERROR_SERVER" : undefined;
}

/** Why the account service refused, for a toast. */
export function failureText(result: Failure | false): string {
  const { errMsg } = result || {};
  const messageKey = `account:${errMsg?.toUpperCase()}`;
  if (errMsg && i18n.exists(messageKey)) return i18n.t(messageKey);
  return i18n.t(outageKey(codeOf(result)) ?? "UNEXPECTED_ERROR_OCCURED");
}
