/*
 * Answers the sign-in page, the account list and token requests directly on Node's request and
 * response. The result tells the caller whether the request was handled. On false nothing has been
 * written and the body is unread, so another handler can still take it.
 */
import { readFile } from "node:fs/promises";
import type { IncomingMessage, ServerResponse } from "node:http";
import { join } from "node:path";
import { createToken, providerAccounts } from "./tokens";

const page = join(__dirname, "page.html");

async function readJson(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return JSON.parse(Buffer.concat(chunks).toString("utf8"));
}

function sendJson(response: ServerResponse, status: number, body: unknown) {
  response.writeHead(status, { "content-type": "application/json" }).end(JSON.stringify(body));
}

/** The sign-in pages of the identity providers, under `/_identity/`. Answers false for an address of others. */
export async function serveIdentity(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
  // The base merely lets URL parse an address without a host. Only the pathname is matched, so a
  // query makes no difference.
  const { pathname } = new URL(request.url ?? "/", "http://localhost");
  switch (`${request.method} ${pathname}`) {
    case "GET /_identity/google":
    case "GET /_identity/apple":
      response.writeHead(200, { "content-type": "text/html; charset=utf-8" }).end(await readFile(page));
      return true;
    case "GET /_identity/accounts":
      sendJson(response, 200, providerAccounts);
      return true;
    case "POST /_identity/token":
      // Covers reading as well as creating: broken JSON and an unknown account both end as a 400
      // with the error's message.
      try {
        sendJson(response, 200, { idToken: createToken(await readJson(request)) });
      } catch (error) {
        sendJson(response, 400, { error: (error as Error).message });
      }
      return true;
    default:
      return false;
  }
}
