import type { toResource } from "../cloud/resource";
import type { ActionCall } from "../devices/execute";
import type { Fault } from "../http/faults";
import type { JournalEntry } from "../world/journal";
import type { paces } from "../world/pace";
import type { tidinesses } from "../world/tidiness";
import { DEMO_LOGIN } from "../world/world";
import { eventually } from "./eventually";

export type SimulatedRecord = ReturnType<typeof toResource>;

/** The control calls of the simulator at this address. */
export function controlOf(origin: string) {
  async function call<T>(method: string, name: string, body?: unknown): Promise<T> {
    const response = await fetch(`${origin}/_sim/${name}`, { method, body: JSON.stringify(body) });
    const text = await response.text();
    if (response.status !== 200) throw new Error(`${method} /_sim/${name}: ${text}`);
    return JSON.parse(text);
  }

  const log = () => call<JournalEntry[]>("GET", "log");
  const records = () => call<SimulatedRecord[]>("GET", "records");

  async function record(idOrName: number | string): Promise<SimulatedRecord> {
    const found = (await records()).find(({ id, name }) => id === idOrName || name === idOrName);
    if (!found) throw new Error(`The home has no record ${idOrName}`);
    return found;
  }

  return {
    call,
    log,
    records,
    record,
    reset: (home?: unknown) => call("POST", "reset", { home }),
    /** Sets how the next request that matches is answered. */
    next: (fault: Fault) => call("POST", "next", fault),
    /** Ends the faults that `next` has set. */
    recover: () => call("DELETE", "next"),
    /** Waits until a request is held under this name. */
    untilHeld: (name: string) =>
      eventually(async () => {
        const held = await call<Record<string, number>>("GET", "holds");
        if (!held[name]) throw new Error(`Nothing has come that is held as "${name}"`);
      }),
    letGo: (name: string) => call("POST", `holds/${encodeURIComponent(name)}`),
    /** Has the home take as long as a real one, until it is reset. */
    pace: (pace: keyof typeof paces) => call("POST", "pace", { pace }),
    /** Has the cloud be as untidy as a real one, until the home is reset. */
    tidiness: (tidiness: keyof typeof tidinesses) => call("POST", "tidiness", { tidiness }),
    /** Stops the home's time, or lets it go on. */
    standStill: (stands = true) => call("POST", "clock", { stands }),
    /** Moves the home's time on at once. What falls due in between happens. */
    pass: (milliseconds: number) => call("POST", "clock", { ahead: milliseconds }),
    /** Has a device report a status, as after a press on its own button. */
    report: (id: number, name: string, value: string) => call("POST", "status", { id, name, value }),
    statusOf: async (idOrName: number | string, status = "status") =>
      (await record(idOrName)).statuses.find(({ name }) => name === status)?.value,
    expireSession: (account = DEMO_LOGIN) => call("POST", `session?account=${account}`, { do: "revoke" }),
    /** The code of the last mail. */
    async mailedCode(): Promise<string> {
      const last = (await call<{ code: string }[]>("GET", "mail")).at(-1);
      if (!last) throw new Error("No mail was sent");
      return last.code;
    },
    /** The commands that reached the cloud since the home was made, as "LEVEL 30". */
    async commands(): Promise<string[]> {
      const bodies = (await log()).flatMap(({ method, body }) => (method === "PUT" ? [body] : []));
      return bodies
        .flatMap((body) => (body as { actions?: ActionCall[] }).actions ?? [])
        .map(({ name, mArgs = [] }) => [name, ...mArgs.map(({ value }) => value)].join(" "));
    },
  };
}
