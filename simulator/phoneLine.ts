import type { WebSocket } from "ws";
import type { FromSimulator, PushMessage } from "./protocol/phone";
import type { PushService } from "./pushService";
import type { World } from "./world/world";

/** Changes within this many milliseconds are told as one: a moving gate makes many. */
const BURST = 100;

/** The line to the phone pages: push messages, and word that the home changed. */
export class PhoneLine {
  private readonly phones = new Set<WebSocket>();
  private telling: NodeJS.Timeout | undefined;
  private messages = 0;

  constructor(
    private readonly world: World,
    pushService: PushService,
  ) {
    world.subscribe(({ home, pushTokens }, event) => {
      if (event.type !== "push") return this.homeChanged();
      // The cloud forgets the tokens that the push service calls dead.
      for (const token of pushTokens) if (!pushService.isAlive(token)) pushTokens.delete(token);
      if (pushTokens.size === 0) return;
      const sentTime = world.clock.now();
      home.after(home.pace.message, () => this.push({ data: event.data, sentTime }));
    });
  }

  handle(socket: WebSocket): void {
    this.phones.add(socket);
    socket.on("error", () => socket.terminate());
    socket.on("close", () => this.phones.delete(socket));
  }

  push(content: Partial<PushMessage>): void {
    this.messages += 1;
    const message = {
      messageId: `push-${this.messages}`,
      ...content,
      sentTime: content.sentTime ?? this.world.clock.now(),
    };
    this.world.journal.write({ kind: "push", body: message });
    this.tell({ type: "push", message });
  }

  homeChanged(): void {
    this.telling ??= setTimeout(() => {
      this.telling = undefined;
      this.tell({ type: "home" });
    }, BURST);
  }

  close(): void {
    clearTimeout(this.telling);
    for (const phone of this.phones) phone.close();
  }

  private tell(message: FromSimulator): void {
    for (const phone of this.phones) phone.send(JSON.stringify(message));
  }
}
