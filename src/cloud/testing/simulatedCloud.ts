import { WebSocket } from "ws";
import { createAppStore } from "@/store/store";
import { startSimulator } from "../../../simulator/simulator";
import { Api } from "../Api";
import { deleteUserCredentials, setServer } from "../credentials";
import { killSocket } from "../events/connection";
import type { ServerObject } from "../types";
import { nodeFetch } from "./nodeFetch";

export const DEMO = { login: "demo@kyvo.test", password: "demo1234" };

interface LogEntry {
  kind: string;
  method?: string;
  path?: string;
  authorization?: string;
  body?: unknown;
  text?: string;
}

interface Fault {
  method: string;
  path: string;
  status?: number;
  drop?: boolean;
  delayMs?: number;
}

/** The app's services and a cloud of their own, with nobody signed in. */
export async function connectToCloud() {
  Object.assign(globalThis, { WebSocket, fetch: nodeFetch });
  await deleteUserCredentials();
  const simulator = await startSimulator(0);
  const address = `http://127.0.0.1:${simulator.port}`;
  const store = createAppStore();
  Api.injectStore(store);
  await setServer(address);

  async function ask<T>(path: string, body?: object): Promise<T> {
    const method = body ? "POST" : "GET";
    const answer = await nodeFetch(`${address}/_sim/${path}`, { method, body: JSON.stringify(body) });
    return answer.json();
  }

  const log = () => ask<LogEntry[]>("log?since=0");

  return {
    store,
    address,
    log,
    /** What the app asked for, in order, such as "GET velta/my/rooms". */
    requests: async () =>
      (await log()).flatMap(({ kind, method, path }) =>
        kind === "request" ? [`${method} ${path?.replace("/services/", "")}`] : [],
      ),
    records: () => ask<ServerObject[]>("records"),
    addRecords: (...seeds: object[]) => ask<ServerObject[]>("records", seeds),
    failNext: (fault: Fault) => ask("next", fault),
    expireSession: () => ask("session", { do: "revoke" }),
    lastCode: async () => (await ask<{ code: string }[]>("mail")).at(-1)?.code ?? "",
    async close() {
      killSocket();
      // What the services still load would be tried again after the cloud has gone.
      for (let count = -1, next = 0; next !== count; ) {
        count = next;
        await new Promise((resolve) => setTimeout(resolve, 50));
        next = (await log()).length;
      }
      await simulator.close();
    },
  };
}

export async function eventually(check: () => Promise<void>) {
  for (let tries = 0; ; tries += 1) {
    try {
      return await check();
    } catch (error) {
      if (tries === 100) throw error;
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
  }
}
