import type { IncomingMessage, ServerResponse } from "node:http";
import { Refusal } from "../world/refusal";

const LOCAL_HOST = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

const isLocalPage = (origin: string) => LOCAL_HOST.test(origin.replace(/^https?:\/\//, ""));

/** Pages that another port of this machine serves, as a bundler in development does, may call too. */
export function allowLocalPages({ headers }: IncomingMessage, response: ServerResponse): void {
  const { origin } = headers;
  if (!origin || !isLocalPage(origin)) return;
  response.setHeader("Access-Control-Allow-Origin", origin);
  response.setHeader("Access-Control-Allow-Headers", "authorization, content-type, accept, accept-encoding");
  response.setHeader("Access-Control-Allow-Methods", "GET, POST, PUT, DELETE");
  response.setHeader("Access-Control-Expose-Headers", "x-qelt-sessionid");
  response.setHeader("Vary", "Origin");
}

/**
 * The calls that steer the simulated world need no password. A website that is open in the same browser must not reach
 * them: neither from its own address, nor under a host name of its own that leads to this machine.
 */
export function refuseStrangers({ headers: { host = "", origin } }: IncomingMessage): void {
  if (!LOCAL_HOST.test(host)) {
    throw new Refusal(403, "foreign_host", `"${host}" is no name of this machine; call it localhost.`);
  }
  if (origin && !isLocalPage(origin)) {
    throw new Refusal(403, "foreign_origin", `Pages from ${origin} may not steer the simulated home.`);
  }
}
