import { appState } from "@/store/appStore";
import { bearerOf } from "../bearer";
import { callService } from "../callService";
import { COMMAND_TIMEOUT, type HttpRequest } from "../http";
import { type Renewal, renewSession } from "./renewal";
import { shareWork } from "./signOuts";

/** Asks for the rooms, a call that is never faulty, whether the session in use has expired. */
const hasExpired = shareWork(async () => {
  const headers = { Authorization: bearerOf(appState()) ?? "" };
  const request = { method: "GET", headers, timeoutMs: COMMAND_TIMEOUT } as const;
  const { answer } = await callService("velta", "room", request, "my/rooms?all");
  return answer?.status === 400 || answer?.status === 401;
});

/**
 * Renews the session after the cloud has refused a call, unless a newer session is open already. "renewed" means that
 * the call can be repeated; `undefined` that it was refused for another reason.
 */
export async function recoverSession({ headers }: HttpRequest, status: number): Promise<Renewal | undefined> {
  const sent = headers?.Authorization;
  const isInUse = () => sent === bearerOf(appState());
  // Without a session the call was refused for another reason, or the user has signed out since.
  if (!sent || !bearerOf(appState())) return undefined;
  // Some calls of an expired session are answered with 400, as if they were faulty.
  if (status === 400 && isInUse() && !(await hasExpired())) return undefined;
  return isInUse() ? renewSession() : "renewed";
}
