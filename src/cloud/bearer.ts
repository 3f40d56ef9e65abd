import { appState } from "@/store/appStore";
import type { RootState } from "@/store/state";
import type { HttpRequest } from "./http";
import { isOfServer } from "./secureAddress";

/** These actions need a session, although their bodies name the account, as a sign-in does. */
const SESSION_ACTIONS = [
  "destroy",
  "update_username",
  "forgot_password_get_code",
  "validate_password",
  "update_email_get_code",
  "validate_email",
  "send_back_code",
];

/** Whoever signs in, registers or recovers a password names the account and has no session yet. */
function needsSession(body: unknown): boolean {
  if (typeof body !== "object" || body === null) return true;
  const { login, tokenIssuer, newPassword, action } = body as Record<string, unknown>;
  if (login === undefined && tokenIssuer === undefined) return true;
  return Boolean(newPassword) || SESSION_ACTIONS.includes(String(action));
}

/** The `Authorization` header of the session in use; `undefined` without a session. */
export const bearerOf = ({ user }: RootState) => (user.s2_token ? `Bearer ${user.s2_token}` : undefined);

/** Adds the session token to requests to the chosen server only. A request may bring a session of its own. */
export async function addBearer(request: HttpRequest): Promise<HttpRequest> {
  if (request.headers?.Authorization) return request;
  const bearer = bearerOf(appState());
  if (!bearer || !needsSession(request.body)) return request;
  if (!(await isOfServer(request.url))) return request;
  return { ...request, headers: { ...request.headers, Authorization: bearer } };
}
