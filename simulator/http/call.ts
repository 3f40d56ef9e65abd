import type { Session } from "../world/accounts";
import type { Home } from "../world/home";
import { Refusal } from "../world/refusal";

export interface Call {
  method: string;
  path: string;
  query: URLSearchParams;
  /** Parsed JSON, or `undefined` for an empty body. */
  body: unknown;
  /** Values of the named parts of the route's path. */
  params: Record<string, string>;
  /** Scheme, host and port under which the caller reached the simulator. */
  origin: string;
  session?: Session;
  /** A reading reaches a server that lags this many ms behind. */
  agoMs?: number;
  /** Headers to add to the answer. */
  headers: Record<string, string>;
}

export interface Route {
  method: string;
  /** Segments that begin with ":" match anything and are named. */
  path: string;
  /** Returns the answer's body. */
  handle: (call: Call) => unknown;
}

export function sessionOf(call: Call): Session {
  if (!call.session)
    throw new Refusal(401, "web_error_unauthorized", "This call needs a valid session token.");
  return call.session;
}

export function homeOf(call: Call): Home {
  const { home } = sessionOf(call).account;
  return call.agoMs ? home.before(call.agoMs) : home;
}

export function fieldsOf(call: Call): Record<string, unknown> {
  if (typeof call.body === "object" && call.body && !Array.isArray(call.body)) {
    return call.body as Record<string, unknown>;
  }
  throw new Refusal(400, "invalid_body", `${call.method} ${call.path} needs a JSON object as its body.`);
}

export function listOf<T>(call: Call): T[] {
  if (Array.isArray(call.body)) return call.body as T[];
  throw new Refusal(400, "invalid_body", `${call.method} ${call.path} needs a JSON list as its body.`);
}
