import { appState } from "@/store/appStore";
import { bearerOf } from "../bearer";
import { callService } from "../callService";
import { COMMAND_TIMEOUT, type HttpRequest } from "../http";
import { type Renewal, renewSession } from "./renewal";
import { shareWork } from "./signOuts";

/** Asks for the gateways, which every home has, and resolves to the status of the answer. */
const askForGateways = shareWork(async () => {
  const headers = { Authorization: bearerOf(appState()) ?? "" };
  const request = { method: "GET", headers, timeoutMs: COMMAND_TIMEOUT } as const;
  const { answer } = await callService("velta", "gateway", request, "my/gateways");
  return answer?.status;
});

/**
 * Finds out whether the cloud has refused a call because its session has expired, or hasn't answered it at all. Renews an
 * expired session, unless a newer one is open already. "renewed" means that the call can be repeated; `undefined` that it
 * was refused for another reason.
 */
export async function recoverSession({ headers }: HttpRequest, status: number): Promise<Renewal | undefined> {
  const sent = headers?.Authorization;
  const isInUse = () => sent === bearerOf(appState());
  // Without a session the call was refused for another reason, or the user has signed out since.
  if (!sent || !bearerOf(appState())) return undefined;
  if (status !== 401 && isInUse()) {
    const gateways = await askForGateways();
    // Some calls of an expired session are answered with 400, as if they were faulty.
    const hasExpired = gateways === 400 || gateways === 401;
    // A proxy, or a server under repair, may have answered 404 to everything, until a moment ago.
    if (!hasExpired && status === 404) return gateways === 200 ? "renewed" : "unreachable";
    if (!hasExpired) return undefined;
  }
  return isInUse() ? renewSession() : "renewed";
}
