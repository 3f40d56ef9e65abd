import { randomUUID } from "node:crypto";
import type { Service } from "./http/answerCall";

/** Gives each phone a token by which messages find it. Messages to a token that was given up reach nobody. */
export class PushService {
  /** By the phones' own ids. */
  private readonly tokens = new Map<string, string>();

  readonly service: Service = {
    prefix: "/_push/",
    routes: [
      { method: "GET", path: ":phone", handle: ({ params }) => ({ token: this.tokenOf(`${params.phone}`) }) },
      {
        method: "DELETE",
        path: ":phone",
        handle: ({ params }) => ({ wasKnown: this.tokens.delete(`${params.phone}`) }),
      },
    ],
  };

  isAlive(token: string): boolean {
    return [...this.tokens.values()].includes(token);
  }

  private tokenOf(phone: string): string {
    const token = this.tokens.get(phone) ?? randomUUID();
    this.tokens.set(phone, token);
    return token;
  }
}
