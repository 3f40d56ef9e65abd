import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { orAfter } from "@/timing";
import { COMMAND_TIMEOUT } from "../http";

type Send = () => Promise<boolean>;

/** Nothing when the command was given up before it was sent. */
type Outcome = boolean | undefined;

interface Entry {
  id: RecordId;
  about: string;
  /** All that it reaches: a group with its members. */
  reached: RecordId[];
  send: Send;
  tell: ((isTaken: Outcome) => void)[];
  isUnderWay?: boolean;
}

/** In the order in which they were asked for, until they are answered. */
let line: Entry[] = [];

const withMembers = (id: RecordId) => [id, ...(getObjectById(appState(), id)?.components ?? []).map(Number)];

async function carryOut(entry: Entry) {
  entry.isUnderWay = true;
  // One that throws would hold up all later ones.
  const isTaken = await orAfter(COMMAND_TIMEOUT, (async () => entry.send())(), false).catch(() => false);
  line = line.filter((other) => other !== entry);
  for (const answer of entry.tell) answer(isTaken);
  goOn();
}

function goOn() {
  const reached = new Set<RecordId>();
  for (const entry of line) {
    const isHeldUp = entry.reached.some((id) => reached.has(id));
    for (const id of entry.reached) reached.add(id);
    if (!entry.isUnderWay && !isHeldUp) carryOut(entry);
  }
}

/**
 * Sends what a device is to be, one command after the other: on a slow network they might else overtake each other, and
 * a lamp that was switched on again after its group went off would stay dark. While one is on its way, a newer one about
 * the same takes the place of one that waits, and answers for both.
 */
export function sendInTurn(id: RecordId, about: string, send: Send): Promise<Outcome> {
  const replaced = line.find((entry) => entry.id === id && entry.about === about && !entry.isUnderWay);
  line = line.filter((entry) => entry !== replaced);
  return new Promise((resolve) => {
    line.push({ id, about, reached: withMembers(id), send, tell: [...(replaced?.tell ?? []), resolve] });
    goOn();
  });
}

/** Whoever stops a device doesn't want what it was still to be told. */
export function forgetWaiting(id: RecordId) {
  const forgotten = line.filter((entry) => entry.id === id && !entry.isUnderWay);
  line = line.filter((entry) => !forgotten.includes(entry));
  for (const { tell } of forgotten) for (const answer of tell) answer(undefined);
  goOn();
}
