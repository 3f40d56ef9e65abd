import { callService } from "./callService";
import { messageKeyOf, REQUEST_TIMEOUT, toResult } from "./http";
import type { ServiceResult } from "./results";

type AccountOperation = "login" | "register" | "recover" | "setup";

type SetupAction =
  | "validate_password"
  | "update_password"
  | "destroy"
  | "update_username"
  | "forgot_password_get_code"
  | "update_email_get_code"
  | "validate_email"
  | "send_back_code";

/** The cloud's answer to a sign-in. Reading the account returns the same fields without `token`. */
export interface Account {
  userId: number;
  userName?: string;
  /** The account's email address; for a Google or Apple account the one that the provider gave. */
  login?: string;
  token?: string;
}

const UNDEFINED_ERROR = "undefined error";

export async function post<T>(
  operation: AccountOperation,
  body: object,
  sessionToken?: string,
): Promise<ServiceResult<T>> {
  const outcome = await callService<T>("qelt", operation, {
    method: "POST",
    headers: {
      Accept: "application/json",
      "Accept-Encoding": "identity",
      ...(sessionToken && { Authorization: `Bearer ${sessionToken}` }),
    },
    body,
    timeoutMs: REQUEST_TIMEOUT,
  });
  if (!outcome.answer) return { errCode: outcome.timedOut ? 504 : -1, errMsg: UNDEFINED_ERROR };
  const result = toResult(outcome);
  if (!result || result.errCode === 200) return result;
  return { ...result, errMsg: messageKeyOf(outcome) };
}

/** Without `sessionToken`, the request belongs to the session in use. */
export const setup = <T = unknown>(action: SetupAction, fields: object = {}, sessionToken?: string) =>
  post<T>("setup", { ...fields, action }, sessionToken);

export async function get<T>(path: string): Promise<ServiceResult<T>> {
  const result = toResult(await callService<T>("qelt", path, { method: "GET", timeoutMs: REQUEST_TIMEOUT }));
  if (!result || result.errCode === 200) return result;
  return { errCode: -1, errMsg: UNDEFINED_ERROR };
}
