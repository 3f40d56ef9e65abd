/*
 * Runs one local server that plays the cloud, the identity pages, the phone page and the app for a
 * simulated world, with control routes beside them. `startSimulator` builds the world and its
 * helpers, and `serve` then chooses by path: cloud services come before the helpers, and pages
 * come last. Code along the way throws a `Refusal`, which the server's callback turns into an
 * answer. Time comes from the world's clock, which the control routes can set, apart from the
 * pauses in `linger`, which are real.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { join } from "node:path";
import type { Duplex } from "node:stream";
import { setTimeout as pause } from "node:timers/promises";
import { WebSocketServer } from "ws";
import { createBoards } from "./boards/central";
import { tellCloud } from "./boards/inHome";
import { cloudServices } from "./cloud/cloudServices";
import { EventChannel } from "./cloud/eventChannel";
import { hasExpired } from "./cloud/signedAddresses";
import { controlRoutes } from "./control/controlRoutes";
import { servePicture } from "./doorPeer/captures";
import { furnish } from "./homes/furnish";
import { answerCall, readCall, refusalReply, type Service, send, sendHalf } from "./http/answerCall";
import { DevServer } from "./http/devServer";
import { type Fault, Faults } from "./http/faults";
import { allowLocalPages, refuseStrangers } from "./http/localCallers";
import { serveFile } from "./http/serveFile";
import { identityService } from "./identity/identityService";
import { PhoneLine } from "./phoneLine";
import { PushService } from "./pushService";
import { ANNOUNCEMENT_PORT, passOnAnnouncements } from "./udp/localNetwork";
import type { Home } from "./world/home";
import { Refusal } from "./world/refusal";
import { tidinesses } from "./world/tidiness";
import { World } from "./world/world";

const appFolder = join(__dirname, "../dist/web");
const phoneFolder = join(__dirname, "phone");
const identityFolder = join(__dirname, "identity");

/** `LAG=600` has each call to the cloud take up to 600 ms more, which exposes code that counts on quick answers. */
const longestLag = Number(process.env.LAG ?? 0);

/** How many ms the server lags behind that answers the next reading. */
function lagOf(home?: Home): number {
  // `late` is the share of readings that lag, `lag` the range in ms. With 0.1 and [500, 2000], one
  // reading in ten would be 500 to 2000 ms old. Without a home the values of a tidy one apply.
  const { late, lag } = home?.tidiness ?? tidinesses.tidy;
  const [least, most] = lag;
  return Math.random() < late ? least + Math.random() * (most - least) : 0;
}

export interface Simulator {
  port: number;
  close(): Promise<void>;
}

function pathOf({ url = "/" }: IncomingMessage): string {
  try {
    // The base only completes a relative address. A broken escape such as "%E0%" makes decoding
    // throw, which becomes a 400 instead of an unexpected error.
    return decodeURIComponent(new URL(url, "http://simulator").pathname);
  } catch {
    throw new Refusal(400, "bad_address", `"${url}" is no address.`);
  }
}

function refuseSocket(socket: Duplex, reason: string): void {
  // An upgrade request comes with a bare socket and no response object, so the status line is
  // written by hand.
  socket.end(`HTTP/1.1 ${reason}\r\nConnection: close\r\n\r\n`);
}

/** `devServer`: address of a bundler that serves the app in place of the built one. */
export async function startSimulator(port: number, devServer?: string): Promise<Simulator> {
  const world = new World();
  const channel = new EventChannel(world);
  const pushService = new PushService();
  const phoneLine = new PhoneLine(world, pushService);
  const faults = new Faults();
  const boards = createBoards({
    after: (delay, run) => world.clock.after(delay, run),
    held: (name) => world.holds.wait(name),
    log: (entry) => world.journal.write(entry),
    onChange: () => phoneLine.homeChanged(),
    onOnline: (board, isOnline) => tellCloud(world, board, isOnline),
  });
  const services = cloudServices(world);
  const control: Service = {
    prefix: "/_sim/",
    routes: controlRoutes({ world, channel, faults, boards, phoneLine }),
  };
  const bundler = devServer ? new DevServer(devServer) : undefined;
  const sockets = new WebSocketServer({ noServer: true });
  furnish(world);

  async function linger({ delayMs, hold }: Partial<Fault> = {}) {
    const delay = (delayMs ?? 0) + Math.random() * longestLag;
    // A pause mustn't keep the process running once the simulator has closed.
    if (delay) await pause(delay, undefined, { ref: false });
    // The hold comes after the delay and lasts until a control call lets it go, however long that
    // takes.
    if (hold) await world.holds.wait(hold);
  }

  async function serveCloud(request: IncomingMessage, response: ServerResponse, service: Service) {
    const call = await readCall(request, world);
    const { method, path, body, headers } = call;
    const query = request.url?.split("?")[1] ?? "";
    const fault = faults.take(method, path);
    // On a slow line a command reaches the cloud late, and the answer to a reading is old when the phone gets it.
    const isAnswerLate = (method === "GET" || fault?.isDone) && !fault?.drop;
    // A call lingers once, either here or after it has been answered. An order that is held here
    // has changed nothing yet. A dropped call also waits here, since it gets no answer that could
    // be late.
    if (!isAnswerLate) await linger(fault);
    const { authorization } = request.headers;
    const asked = { kind: "request", method, path, query, authorization, body } as const;
    // The order is never carried out, and the caller sees its connection break. The journal entry
    // has no status, which sets it apart from answered calls.
    if (fault?.drop) {
      world.journal.write(asked);
      request.socket.destroy();
      return;
    }
    // A fault's own age wins over the random lag, even if it is 0. Orders always act on the
    // present state.
    const agoMs = method === "GET" ? (fault?.agoMs ?? lagOf(call.session?.account.home)) : 0;
    const reply = await answerCall({ ...call, agoMs }, service, fault);
    if (isAnswerLate) await linger(fault);
    world.journal.write({ ...asked, status: reply.status });
    // `Date` stands last so that it replaces one in `headers`. It tells the simulated time, which
    // may be far from the machine's.
    const allHeaders = { ...headers, Date: new Date(world.clock.now()).toUTCString() };
    (fault?.breakOff ? sendHalf : send)(response, reply, allHeaders);
  }

  // Resolves to whether the request was dealt with; on false, `serve` goes on to the bundler or a
  // 404.
  async function servePages(request: IncomingMessage, response: ServerResponse, path: string) {
    // Without the final slash, relative addresses in the page would resolve beside /app/ and not
    // under it.
    if (path === "/app") {
      response.writeHead(302, { Location: "/app/" }).end();
      return true;
    }
    const { searchParams } = new URL(request.url ?? "", "http://simulator");
    if (hasExpired(searchParams, world.clock.now())) {
      throw new Refusal(403, "address_expired", `The address of ${path} has expired.`);
    }
    // A file that a home has placed at this path takes precedence over the path itself. The first
    // account that has one wins.
    const placed = world.accounts.map(({ home }) => home.placed.get(path)).find(Boolean);
    if (await servePicture(response, placed ?? path)) return true;
    if (!path.startsWith("/app/")) return serveFile(request, response, phoneFolder, path);
    // Cutting four characters removes "/app" and keeps the slash: "/app/main.js" becomes
    // "/main.js".
    if (!bundler) return serveFile(request, response, appFolder, path.slice(4), "index.html");
    bundler.serve(request, response, request.url?.slice(4) ?? "/");
    return true;
  }

  async function serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
    allowLocalPages(request, response);
    const path = pathOf(request);
    const fits = ({ prefix }: Service) => path.startsWith(prefix);
    const cloud = services.find(fits);
    const helper = [control, identityService, pushService.service].find(fits);
    if (request.method === "OPTIONS") {
      response.writeHead(204).end();
    } else if (cloud) {
      await serveCloud(request, response, cloud);
    } else if (/^\/_identity\/(google|apple)$/.test(path)) {
      await serveFile(request, response, identityFolder, "page.html");
    } else if (helper) {
      // Comes before the call is read, so a refused page can't change anything.
      refuseStrangers(request);
      // Helper calls skip `serveCloud`, so neither faults nor `LAG` touch them and they don't
      // enter the journal there. A test can therefore let go of a held call while the cloud is
      // slow.
      send(response, await answerCall(await readCall(request, world), helper));
    } else if (!(await servePages(request, response, path))) {
      // In development the app's scripts lie beside /app/, not under it.
      if (!bundler) throw new Refusal(404, "not_found", `There is nothing at ${request.method} ${path}.`);
      bundler.serve(request, response, request.url ?? "/");
    }
  }

  const server = createServer((request, response) => {
    serve(request, response).catch((error) => {
      // Once headers are out, no other status can be sent. Cutting the connection at least shows
      // the caller that the answer is incomplete.
      if (response.headersSent) response.destroy();
      else send(response, refusalReply(error));
    });
  });
  // Node would close idle connections after 5 s. On a busy machine, a caller's next request is then lost now and then.
  server.keepAliveTimeout = 0;
  server.on("upgrade", (request, socket, head) => {
    // An "error" event without a listener would end the whole process, for instance when a phone
    // drops its connection during the handshake.
    socket.on("error", () => socket.destroy());
    try {
      // Upgrades don't pass through `serve`, so the helper sockets need their own check and their
      // own way to answer a refusal.
      if (request.url?.startsWith("/_")) refuseStrangers(request);
    } catch (error) {
      refuseSocket(socket, `403 ${(error as Refusal).message}`);
      return;
    }
    if (request.url === "/ws")
      linger(faults.take("GET", "/ws")).then(() => channel.accept(request, socket, head));
    else if (request.url === "/_phone")
      sockets.handleUpgrade(request, socket, head, (phone) => phoneLine.handle(phone));
    else if (request.url === "/_ble/central") sockets.handleUpgrade(request, socket, head, boards.handleBle);
    else if (request.url === `/_udp/${ANNOUNCEMENT_PORT}`)
      sockets.handleUpgrade(request, socket, head, (phone) => passOnAnnouncements(world, phone));
    else if (bundler) bundler.connect(request, socket, head);
    else refuseSocket(socket, `404 There is no WebSocket at ${request.url}`);
  });

  const takenPort = await listen(server, port);
  // Known only now, because the port taken may differ from the one asked for.
  world.origin = `http://127.0.0.1:${takenPort}`;
  return {
    port: takenPort,
    close: () => {
      world.clock.stop();
      phoneLine.close();
      return new Promise((resolve) => {
        // The callback waits until every connection has ended. `closeAllConnections` leaves out
        // those that were upgraded to WebSockets, so they are ended separately; otherwise the
        // promise might never resolve.
        server.close(() => resolve());
        server.closeAllConnections();
        for (const socket of sockets.clients) socket.terminate();
        channel.close();
      });
    },
  };
}

/** Resolves to the port taken: any free one if `port` is busy. */
async function listen(server: Server, port: number): Promise<number> {
  const attempt = (wanted: number) =>
    new Promise<number>((resolve, reject) => {
      server.once("error", reject);
      server.listen(wanted, "127.0.0.1", () => {
        // Otherwise a later error of the running server would go to a promise that is already
        // settled and be lost.
        server.off("error", reject);
        resolve((server.address() as AddressInfo).port);
      });
    });
  try {
    return await attempt(port);
  } catch (error) {
    // Only a busy port leads to a second attempt. Other errors, such as a lack of rights to the
    // port, reach the caller.
    if ((error as NodeJS.ErrnoException).code !== "EADDRINUSE") throw error;
    return attempt(0);
  }
}
