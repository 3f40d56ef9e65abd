import { appState } from "@/store/appStore";
import { bearerOf } from "../bearer";
import type { HttpRequest } from "../http";
import { type Renewal, renewSession } from "./renewal";

/**
 * Renews the session after the cloud has refused a call, unless a newer session is open already. "renewed" means that
 * the call can be repeated.
 */
export async function recoverSession({ headers }: HttpRequest): Promise<Renewal> {
  const sent = headers?.Authorization;
  const present = bearerOf(appState());
  // Without a session the call was refused for another reason, or the user has signed out since.
  if (!sent || !present) return "refused";
  return sent === present ? renewSession() : "renewed";
}
