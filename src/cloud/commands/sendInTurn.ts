import type { RecordId } from "@/records/types";
import { orAfter } from "@/timing";
import { COMMAND_TIMEOUT } from "../http";

type Send = () => Promise<boolean>;

/** Nothing when the command was given up before it was sent. */
type Outcome = boolean | undefined;

interface Waiting {
  send: Send;
  tell: ((isTaken: Outcome) => void)[];
}

interface Line {
  isBusy: boolean;
  /** By what they decide, in the order in which they were asked for. */
  waiting: Map<string, Waiting>;
}

const lines = new Map<RecordId, Line>();

async function work(line: Line) {
  if (line.isBusy) return;
  line.isBusy = true;
  for (const [about, { send, tell }] of line.waiting) {
    line.waiting.delete(about);
    // One that throws would hold up all later ones.
    const isTaken = await orAfter(COMMAND_TIMEOUT, (async () => send())(), false).catch(() => false);
    for (const answer of tell) answer(isTaken);
  }
  line.isBusy = false;
}

/**
 * Sends what a device is to be, one command after the other: on a slow network they might else overtake each other.
 * While one is on its way, a newer one about the same takes the place of one that waits, and answers for both.
 */
export function sendInTurn(id: RecordId, about: string, send: Send): Promise<Outcome> {
  const line = lines.get(id) ?? { isBusy: false, waiting: new Map() };
  lines.set(id, line);
  const replaced = line.waiting.get(about);
  line.waiting.delete(about);
  return new Promise((resolve) => {
    line.waiting.set(about, { send, tell: [...(replaced?.tell ?? []), resolve] });
    work(line);
  });
}

/** Whoever stops a device doesn't want what it was still to be told. */
export function forgetWaiting(id: RecordId) {
  const line = lines.get(id);
  if (!line) return;
  for (const { tell } of line.waiting.values()) for (const answer of tell) answer(undefined);
  line.waiting.clear();
}
