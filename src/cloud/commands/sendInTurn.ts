import type { RecordId } from "@/records/types";
import { orAfter } from "@/timing";
import { COMMAND_TIMEOUT } from "../http";
import { withMembers } from "./withMembers";

/** What is told to whom: of two wishes about the same the later one counts. */
export interface Matter {
  /** The device, or the group, that is told. */
  id: RecordId;
  /** What it decides. */
  about: string;
  /** A setting is saved, where a device carries out a command. */
  isSetting?: boolean;
}

/** Sends it to all whom it is for, or once more to one device of them. */
type Send = (again?: RecordId) => Promise<boolean>;

/** Nothing when the command was given up before it was sent. */
type Outcome = boolean | undefined;

interface Entry extends Matter {
  /** All whom it commands: a group with its members. */
  reached: RecordId[];
  send: Send;
  tell: ((isTaken: Outcome) => void)[];
  isUnderWay?: boolean;
  /** What it says once more, which may have been overtaken by what was under way. */
  repeated?: Entry;
}

/** In the order in which they were asked for, until they are answered. */
let line: Entry[] = [];

function giveUp(isUnwanted: (entry: Entry) => boolean) {
  const givenUp = line.filter((entry) => !entry.isUnderWay && isUnwanted(entry));
  line = line.filter((entry) => !givenUp.includes(entry));
  for (const { tell } of givenUp) for (const answer of tell) answer(undefined);
}

/** While one is on its way, a newer one about the same takes the place of one that waits, and answers for both. */
function queue(entry: Entry) {
  const { id, about, repeated } = entry;
  const isOutdated = (other: Entry) => other.id === id && other.about === about && !other.isUnderWay;
  // What a group was told since is no answer to what its member was told.
  if (repeated) giveUp(isOutdated);
  const replaced = line.find(isOutdated);
  line = line.filter((other) => other !== replaced);
  line.push({ ...entry, tell: [...(replaced?.tell ?? []), ...entry.tell] });
}

async function carryOut(entry: Entry) {
  const { about, reached, send } = entry;
  const place = line.indexOf(entry);
  const earlier = line.slice(0, place).filter(({ isUnderWay }) => isUnderWay);
  const later = line.slice(place + 1).filter((other) => other.about === about);
  const reaches = (id: RecordId) => (other: Entry) => other.reached.includes(id);
  entry.isUnderWay = true;
  for (const id of reached)
    if (earlier.some(reaches(id)) && !later.some(reaches(id)))
      queue({ id, about, reached: [id], send: () => send(id), tell: [], repeated: entry });
  // One that throws would hold up all later ones.
  const isTaken = await orAfter(COMMAND_TIMEOUT, (async () => send())(), false).catch(() => false);
  line = line.filter((other) => other !== entry);
  for (const answer of entry.tell) answer(isTaken);
  // Whoever hears that it failed doesn't expect it any more.
  if (!isTaken) giveUp(({ repeated }) => repeated === entry);
  goOn();
}

const isHeldUp = ({ id, repeated }: Entry) =>
  line.some((other) => other.isUnderWay && (other.id === id || (repeated && other.reached.includes(id))));

function goOn() {
  const next = line.find((entry) => !entry.isUnderWay && !isHeldUp(entry));
  if (!next) return;
  carryOut(next);
  goOn();
}

/**
 * Sends what a device is to be, one command after the other: on a slow network they might else overtake each other.
 * What a group is told doesn't wait for a slow member, nor the other way round: it goes out at once, and once more to
 * the device that both reach when the earlier one is answered.
 */
export function sendInTurn(matter: Matter, send: Send): Promise<Outcome> {
  const { id, about, isSetting } = matter;
  return new Promise((resolve) => {
    queue({ id, about, reached: isSetting ? [] : withMembers(id), send, tell: [resolve] });
    goOn();
  });
}

/** Whoever stops a device doesn't want what it was still to be told. */
export function forgetWaiting(id: RecordId) {
  const stopped = withMembers(id);
  giveUp((entry) => stopped.includes(entry.id));
  goOn();
}
