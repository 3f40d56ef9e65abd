/*
 * Turns an HTTP request into a Call, has a service's route answer it and writes the reply.
 * readCall comes first, then answerCall applies a fault, checks the session and runs the matched
 * handler, and send or sendHalf writes the result. Errors in answerCall's session check, matching
 * or handler become replies through refusalReply. Those of readCall reach its caller instead,
 * which can pass them to the same function.
 */
import type { IncomingMessage, ServerResponse } from "node:http";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";
import type { Call, Route } from "./call";
import type { Fault } from "./faults";
import { matchRoute } from "./matchRoute";
import { WebAnswer } from "./webAnswer";

const LONGEST_BODY = 20 * 1024 * 1024;

export interface Service {
  prefix: string;
  /** Every call needs a valid session, whatever it asks for. */
  needsSession?: boolean;
  routes: Route[];
}

interface Reply {
  status: number;
  body: unknown;
}

async function readBody(request: IncomingMessage): Promise<unknown> {
  const parts: Buffer[] = [];
  let length = 0;
  for await (const part of request) {
    length += part.length;
    // Checked on each part as it arrives, so a body that is too long is refused before all of it
    // is held in memory.
    if (length > LONGEST_BODY) throw new Refusal(413, "body_too_long", "The body is too long.");
    parts.push(part);
  }
  const text = Buffer.concat(parts).toString();
  // JSON.parse throws on empty text, so a request without a body must leave before it.
  if (text === "") return undefined;
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, "invalid_body", `The body is no JSON: ${text.slice(0, 100)}`);
  }
}

export async function readCall(request: IncomingMessage, world: World): Promise<Call> {
  const origin = `http://${request.headers.host}`;
  const { pathname, searchParams } = new URL(request.url ?? "/", origin);
  const bearer = /^Bearer (.+)$/.exec(request.headers.authorization ?? "")?.[1];
  return {
    method: request.method ?? "GET",
    path: pathname,
    query: searchParams,
    body: await readBody(request),
    params: {},
    origin,
    session: world.findSession(bearer),
    headers: {},
  };
}

/**
 * Only a Refusal brings its own status and key; whatever else was thrown is logged and answered as
 * a 500.
 */
export function refusalReply(error: unknown): Reply {
  if (error instanceof Refusal) {
    return { status: error.status, body: { error: { msgKey: error.msgKey, text: error.message } } };
  }
  console.error(error);
  return { status: 500, body: { error: { msgKey: "internal_error", text: String(error) } } };
}

export async function answerCall(call: Call, service: Service, fault?: Fault): Promise<Reply> {
  // A fault with a msgKey but no status counts as 400. From 400 up, the fault answers at once and
  // the handler never runs. A lower status, such as 202, lets the handler run and only replaces
  // the status of its successful answer.
  const { msgKey, status = msgKey ? 400 : undefined } = fault ?? {};
  if (status && status >= 400) return { status, body: msgKey ? { error: { msgKey } } : {} };
  try {
    if (service.needsSession && !call.session) {
      throw new Refusal(401, "web_error_unauthorized", `${call.path} needs a valid session token.`);
    }
    const { route, params } = matchRoute(service.routes, service.prefix, call);
    const body = await route.handle({ ...call, params });
    return { status: status ?? (body instanceof WebAnswer ? body.status : 200), body };
  } catch (error) {
    return refusalReply(error);
  }
}

function contentOf({ body }: Reply): { ownHeaders: Record<string, string>; text: string } {
  if (body instanceof WebAnswer) return { ownHeaders: body.headers, text: body.text };
  // JSON.stringify gives undefined for an undefined body, so a handler that returns nothing sends
  // an empty text.
  return { ownHeaders: { "Content-Type": "application/json" }, text: JSON.stringify(body) ?? "" };
}

export function send(response: ServerResponse, reply: Reply, headers: Record<string, string> = {}): void {
  const { ownHeaders, text } = contentOf(reply);
  response.writeHead(reply.status, { ...ownHeaders, ...headers }).end(text);
}

/** Ends the connection in the middle of the answer. */
export function sendHalf(response: ServerResponse, reply: Reply, headers: Record<string, string>): void {
  const { ownHeaders, text } = contentOf(reply);
  const content = Buffer.from(text);
  // The header promises the full length but only half follows, so the client can tell that the
  // body was cut. Of 101 bytes, 50 are sent. The connection is destroyed in the callback of the
  // write, because doing so earlier could lose that half too.
  response.writeHead(reply.status, { ...ownHeaders, ...headers, "Content-Length": content.length });
  response.write(content.subarray(0, content.length / 2), () => response.destroy());
}
