import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";
import { type WebSocket, WebSocketServer } from "ws";
import type { Account, Session } from "../world/accounts";
import type { HomeEvent } from "../world/home";
import type { HomeRecord } from "../world/records";
import type { World } from "../world/world";
import { encoded, plainOrEncoded, readLogin } from "./frames";

const PROTOCOL = "lws-mirror-protocol";

/** The line on which the cloud tells each signed-in phone what happens in its own account. */
export class EventChannel {
  private readonly server = new WebSocketServer({
    noServer: true,
    handleProtocols: (offered) => (offered.has(PROTOCOL) ? PROTOCOL : false),
  });
  private readonly signedIn = new Map<WebSocket, { session: Session; name: string }>();
  private refusing = false;
  private sequence = 0;

  constructor(private readonly world: World) {
    world.subscribe((account, event) => this.announce(account, event));
  }

  accept(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    const offered = (request.headers["sec-websocket-protocol"] ?? "").split(/, */);
    if (this.refusing || !offered.includes(PROTOCOL)) {
      const reason = this.refusing ? "503 Service Unavailable" : `400 Needs the sub-protocol ${PROTOCOL}`;
      socket.end(`HTTP/1.1 ${reason}\r\nConnection: close\r\n\r\n`);
      return;
    }
    this.server.handleUpgrade(request, socket, head, (client) => {
      client.on("message", (data) => this.hear(client, data.toString()));
      client.on("error", () => client.terminate());
      client.on("close", () => this.signedIn.delete(client));
    });
  }

  refuse(refusing: boolean): void {
    this.refusing = refusing;
  }

  close(account?: Account): void {
    for (const [client, { session }] of this.signedIn) {
      if (!account || session.account === account) client.close();
    }
  }

  /** Keeps the connections open, but sends nothing more over them, as after a change of the phone's network. */
  mute(): void {
    this.signedIn.clear();
  }

  sendRaw(account: Account, text: string): void {
    for (const [client, { session }] of this.signedIn)
      if (session.account === account) this.say(client, text);
  }

  private hear(client: WebSocket, text: string): void {
    this.world.journal.write({ kind: "frame-in", text });
    const token = readLogin(text);
    if (token === undefined) {
      this.refuseFrame(client, 400, `No frame that this channel knows: ${text}`);
      return;
    }
    const session = this.world.findSession(token);
    if (!session) {
      this.refuseFrame(client, 401, "The session token is not valid.");
      client.close();
      return;
    }
    const name = `phone-${++this.sequence}`;
    this.signedIn.set(client, { session, name });
    this.say(client, `p1 ${this.sequence} cloud ${name} name ${name}`);
  }

  /** "code=" stays unencoded, because phones look for it to learn that the line is in trouble. */
  private refuseFrame(client: WebSocket, code: number, text: string): void {
    this.say(client, `p1 ${++this.sequence} cloud * error code=${code} ${encoded(text)}`);
  }

  private announce(account: Account, event: HomeEvent): void {
    if (!("record" in event)) return;
    if (event.type === "status" && event.record.untold?.includes(event.name)) return;
    const source = account.home.gateways.get(event.record.gateway)?.realName ?? "cloud";
    const by = event.type === "changed" ? event.by : undefined;
    for (const [client, { session, name }] of this.signedIn) {
      if (session.account !== account || session.id === by) continue;
      const [command, ...args] = this.words(event.record, event);
      this.say(client, ["p1", ++this.sequence, source, name, command, ...args].join(" "));
    }
  }

  private words(record: HomeRecord, event: Extract<HomeEvent, { record: HomeRecord }>): string[] {
    const reload = "command/gui/reloadObject";
    switch (event.type) {
      case "added":
        return [reload, encoded(`+${record.id}`)];
      case "removed":
        return [reload, encoded(`-${record.id}`)];
      case "changed":
        return [reload, String(record.id)];
      case "status": {
        const time = String(Math.round(this.world.clock.now() / 1000));
        return [
          "status",
          time,
          plainOrEncoded(`${record.eventId}${event.name}`),
          plainOrEncoded(event.value),
        ];
      }
    }
  }

  private say(client: WebSocket, text: string): void {
    if (client.readyState !== client.OPEN) return;
    client.send(text);
    this.world.journal.write({ kind: "frame-out", text });
  }
}
