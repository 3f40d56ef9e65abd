import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { join } from "node:path";
import type { Call } from "./cloud/call";
import { cloudServices, type Service } from "./cloud/cloudRoutes";
import { EventChannel } from "./cloud/eventChannel";
import { type Fault, Faults } from "./cloud/faults";
import { matchRoute } from "./cloud/matchRoute";
import { controlRoutes } from "./control/controlRoutes";
import { furnish } from "./homes/furnish";
import { serveFile } from "./staticFiles";
import { Refusal } from "./world/refusal";
import { World } from "./world/world";

const CONTROL = "/_sim/";
const LONGEST_BODY = 20 * 1024 * 1024;
const appFolder = join(__dirname, "../dist/web");
const phoneFolder = join(__dirname, "phone");

export interface Simulator {
  port: number;
  world: World;
  close(): Promise<void>;
}

async function readBody(request: IncomingMessage): Promise<unknown> {
  const parts: Buffer[] = [];
  let length = 0;
  for await (const part of request) {
    length += part.length;
    if (length > LONGEST_BODY) throw new Refusal(413, "body_too_long", "The body is too long.");
    parts.push(part);
  }
  const text = Buffer.concat(parts).toString();
  if (text === "") return undefined;
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, "invalid_body", `The body is no JSON: ${text.slice(0, 100)}`);
  }
}

/** Pages that another port of this machine serves, as a bundler in development does, may call too. */
function allowLocalPages(request: IncomingMessage, response: ServerResponse): void {
  const { origin } = request.headers;
  if (!origin || !/^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin)) return;
  response.setHeader("Access-Control-Allow-Origin", origin);
  response.setHeader("Access-Control-Allow-Headers", "authorization, content-type, accept, accept-encoding");
  response.setHeader("Access-Control-Allow-Methods", "GET, POST, PUT, DELETE");
  response.setHeader("Access-Control-Expose-Headers", "x-qelt-sessionid");
  response.setHeader("Vary", "Origin");
}

function sendJson(response: ServerResponse, status: number, body: unknown, headers = {}): void {
  response.writeHead(status, { "Content-Type": "application/json", ...headers });
  response.end(JSON.stringify(body));
}

function bearerOf(request: IncomingMessage): string | undefined {
  return /^Bearer (.+)$/.exec(request.headers.authorization ?? "")?.[1];
}

function toCall(request: IncomingMessage, body: unknown, world: World): Call {
  const origin = `http://${request.headers.host}`;
  const { pathname, searchParams } = new URL(request.url ?? "/", origin);
  return {
    method: request.method ?? "GET",
    path: pathname,
    query: searchParams,
    body,
    params: {},
    origin,
    session: world.findSession(bearerOf(request)),
    headers: {},
  };
}

async function answer(call: Call, service: Service): Promise<{ status: number; body: unknown }> {
  try {
    if (service.needsSession && !call.session) {
      throw new Refusal(401, "web_error_unauthorized", "This call needs a valid session token.");
    }
    const { route, params } = matchRoute(service.routes, call.method, call.path.slice(service.prefix.length));
    return { status: 200, body: await route.handle({ ...call, params }) };
  } catch (error) {
    if (error instanceof Refusal) {
      return { status: error.status, body: { error: { msgKey: error.msgKey, text: error.message } } };
    }
    console.error(error);
    return { status: 500, body: { error: { msgKey: "internal_error", text: String(error) } } };
  }
}

async function answerFaulty(call: Call, service: Service, fault: Fault | undefined) {
  if (fault?.delayMs) await new Promise((resolve) => setTimeout(resolve, fault.delayMs));
  const { status, msgKey } = fault ?? {};
  if (status && status >= 400) return { status, body: msgKey ? { error: { msgKey } } : {} };
  const reply = await answer(call, service);
  return { ...reply, status: status ?? reply.status };
}

export async function startSimulator(port: number): Promise<Simulator> {
  const world = new World();
  const channel = new EventChannel(world);
  const faults = new Faults();
  const services = cloudServices(world);
  const control: Service = { prefix: CONTROL, routes: controlRoutes({ world, channel, faults }) };
  furnish(world);

  async function serveCloud(request: IncomingMessage, response: ServerResponse, service: Service) {
    const call = toCall(request, await readBody(request), world);
    const { method, path } = call;
    const fault = faults.take(method, path);
    const reply = await answerFaulty(call, service, fault);
    world.journal.write({
      kind: "request",
      method,
      path,
      query: call.query.toString(),
      authorization: request.headers.authorization,
      body: call.body,
      status: fault?.drop ? undefined : reply.status,
    });
    if (fault?.drop) request.socket.destroy();
    else sendJson(response, reply.status, reply.body, call.headers);
  }

  async function serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
    allowLocalPages(request, response);
    const { pathname } = new URL(request.url ?? "/", "http://simulator");
    if (request.method === "OPTIONS") {
      response.writeHead(204).end();
      return;
    }
    if (pathname.startsWith(CONTROL)) {
      const reply = await answer(toCall(request, await readBody(request), world), control);
      sendJson(response, reply.status, reply.body);
      return;
    }
    const service = services.find(({ prefix }) => pathname.startsWith(prefix));
    if (service) {
      await serveCloud(request, response, service);
      return;
    }
    if (pathname === "/app") {
      response.writeHead(302, { Location: "/app/" }).end();
      return;
    }
    const served = pathname.startsWith("/app/")
      ? await serveFile(request, response, appFolder, decodeURIComponent(pathname.slice(5)), "index.html")
      : await serveFile(request, response, phoneFolder, decodeURIComponent(pathname.slice(1)));
    if (!served) throw new Refusal(404, "not_found", `There is nothing at ${request.method} ${pathname}.`);
  }

  const server = createServer((request, response) => {
    serve(request, response).catch((error) => {
      const { status, msgKey } = error instanceof Refusal ? error : { status: 400, msgKey: "bad_request" };
      if (!response.headersSent)
        sendJson(response, status, { error: { msgKey, text: String(error.message) } });
    });
  });
  server.on("upgrade", (request, socket, head) => {
    socket.on("error", () => socket.destroy());
    if (request.url === "/ws") channel.accept(request, socket, head);
    else socket.end(`HTTP/1.1 404 There is no WebSocket at ${request.url}\r\nConnection: close\r\n\r\n`);
  });

  return {
    port: await listen(server, port),
    world,
    close: () => {
      world.clock.stop();
      channel.close();
      return new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      });
    },
  };
}

/** On a busy port, any free one. */
async function listen(server: Server, port: number): Promise<number> {
  const attempt = (wanted: number) =>
    new Promise<number>((resolve, reject) => {
      server.once("error", reject);
      server.listen(wanted, "127.0.0.1", () => {
        server.off("error", reject);
        resolve((server.address() as AddressInfo).port);
      });
    });
  try {
    return await attempt(port);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== "EADDRINUSE") throw error;
    return attempt(0);
  }
}
