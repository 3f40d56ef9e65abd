import { WebSocket } from "ws";
import { createSignal } from "@/timing";

const channels = new Set<NodeSocket>();

/** Unit tests open the event channel through Node. */
export class NodeSocket extends WebSocket {
  private readonly sign = createSignal();

  constructor(address: string, protocol?: string) {
    super(address, protocol);
    channels.add(this);
    for (const event of ["open", "pong", "close"]) this.on(event, this.sign.emit);
    this.on("close", () => channels.delete(this));
  }

  /** Resolves once all that the cloud has sent so far has arrived: its answer to a ping comes after that. */
  hear(): Promise<void> {
    if (this.readyState === this.OPEN) this.ping();
    return this.sign.next();
  }
}

export const hearAll = () => Promise.all([...channels].map((channel) => channel.hear()));
