import { Api } from "@/cloud/Api";
import { readWhileDeaf, shownBy } from "@/cloud/commands/commandDevice";
import { tellCommandFailure } from "@/cloud/commands/pursue";
import { ANSWER_TIMEOUT } from "@/cloud/commands/sendOnce";
import { hasHeardSince } from "@/cloud/events/connection";
import { isAnswerLost, type ServiceResult, succeeded } from "@/cloud/results";
import { watchSignOut } from "@/cloud/session/signOuts";
import { isMoving } from "@/records/isMoving";
import type { RecordId } from "@/records/types";
import { tellNoAnswer } from "@/shell/tellFailure";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { orAfter, pause } from "@/timing";
import { type GateOrder, isObeying, leadsTo } from "./gateStates";

/*
 * Requests overtake each other, and one that got no answer may still arrive. Only its own answer proves that an order is
 * there: what the gate does may be the work of an earlier one, of another phone or of a remote. So what was sent before
 * the newest order is in doubt. When it is answered, or the gate does what it says, it may have come last, and the
 * newest order goes out again: a stop at any time, one that moves the gate in the first seconds after its press. Later
 * the phone looks where the gate goes, and says so if that isn't where it was told to.
 */

/** Later than this after its press, a moving gate would surprise. */
const PATIENCE = 4000;
/** So long an order waits for the answers to earlier ones: of many in quick succession the gate then follows the last. */
const COURTESY = 1500;
/** From the cloud to the gate. */
const RADIO = 1000;
const LOOK = 3000;
/** A gate that hasn't stirred so long after the press won't. */
const REACTION = 10_000;
/** By now an order without an answer has reached its gate, or never will. */
const LONGEST_WAY = 60_000;

interface Press {
  order: GateOrder | "STOP";
  at: number;
  /** How the gate stood. */
  before: string;
  isSent?: boolean;
  /** The user knows that it came to nothing. */
  isTold?: boolean;
}

interface Sent {
  press: Press;
  answer: Promise<ServiceResult>;
  isAnswered?: boolean;
  forget(): void;
}

/** What this phone has told a gate. */
interface Line {
  id: RecordId;
  /** The record that shows it. */
  gate: RecordId;
  hasSignedOut: () => boolean;
  newest: Press;
  /** What may arrive after the newest order, or may have done so. */
  doubted: Set<Sent>;
}

const lines = new Map<RecordId, Line>();

function lineTo(id: RecordId, newest: Press): Line {
  const known = lines.get(id);
  if (known?.hasSignedOut() === false) return Object.assign(known, { newest });
  const line = { id, gate: shownBy(id), hasSignedOut: watchSignOut(), newest, doubted: new Set<Sent>() };
  lines.set(id, line);
  return line;
}

const statusesOf = (gate: RecordId) => getObjectById(appState(), gate)?.statusDictionary ?? {};

/** Hears how the gate stands, and each change. */
function watchGate(gate: RecordId, hear: (status: string) => void) {
  let last: string | undefined;
  const look = () => {
    const status = String(statusesOf(gate).status);
    if (status === last) return;
    last = status;
    hear(status);
  };
  look();
  return appStore().subscribe(look);
}

/** Whether it still counts. A phone that slept meanwhile would stop what somebody else has begun. */
const counts = ({ newest, hasSignedOut }: Line, press: Press) =>
  newest === press && !hasSignedOut() && Date.now() < press.at + LONGEST_WAY;

const maySend = (line: Line, press: Press) =>
  counts(line, press) && (press.order === "STOP" || (!press.isTold && Date.now() < press.at + PATIENCE));

const allAnswered = ({ doubted }: Line) => Promise.all([...doubted].map(({ answer }) => answer));

async function send(line: Line, press: Press): Promise<ServiceResult> {
  const { id, gate, doubted } = line;
  const { order } = press;
  press.isSent = true;
  // What has arrived can't come after this one.
  for (const sent of doubted) if (sent.isAnswered) sent.forget();

  const answer = Api.executeAction(id, order, undefined, ANSWER_TIMEOUT, () => maySend(line, press));
  const stopWatching = watchGate(gate, (status) => {
    if (isObeying(order, status) && !isObeying(line.newest.order, status)) insist(line);
  });
  const sent: Sent = {
    press,
    answer,
    forget() {
      stopWatching();
      doubted.delete(sent);
    },
  };
  doubted.add(sent);
  pause(LONGEST_WAY).then(sent.forget);

  const result = await answer;
  sent.isAnswered = !isAnswerLost(result);
  if (line.newest.order !== order) insist(line);
  return result;
}

/** An earlier order may have come last. */
async function insist(line: Line) {
  const { newest } = line;
  if (!newest.isSent || !counts(line, newest)) return;
  const isTaken = maySend(line, newest) && succeeded(await send(line, newest));
  // A stop may be too late.
  if (isTaken && newest.order !== "STOP") return;
  await pause(RADIO);
  look(line, newest);
}

/** Whether the gate goes where it was told to, once all is answered. If not, the user is told. */
async function look(line: Line, press: Press): Promise<boolean> {
  const { id, gate, doubted } = line;
  await orAfter(press.at + ANSWER_TIMEOUT - Date.now(), allAnswered(line));
  const isKnown = counts(line, press) && ((await Api.readRecord(gate, LOOK)) || hasHeardSince(press.at));
  if (!counts(line, press) || press.isTold) return false;
  const statuses = statusesOf(gate);
  const hasStayed = press.order === "STOP" && statuses.status === press.before && !isMoving(press.before);
  if (isKnown && (leadsTo(press.order, statuses) || hasStayed)) return true;
  press.isTold = true;
  const mayArrive = [...doubted].some((sent) => sent.press === press && !sent.isAnswered);
  if (mayArrive || !isKnown) tellNoAnswer(id);
  else tellCommandFailure(id);
  return false;
}

async function awaitObedience({ gate }: Line, { order, at }: Press): Promise<boolean> {
  let stopWatching = () => {};
  const obeys = new Promise<boolean>((resolve) => {
    stopWatching = watchGate(gate, (status) => isObeying(order, status) && resolve(true));
  });
  return orAfter(at + REACTION - Date.now(), obeys, false).finally(stopWatching);
}

/** Tells a gate motor where to go, or to stop. Answers whether it obeys; if not, the user has been told. */
export async function driveGate(id: RecordId, order: GateOrder | "STOP"): Promise<boolean> {
  const press: Press = { order, at: Date.now(), before: String(statusesOf(shownBy(id)).status) };
  const line = lineTo(id, press);
  if (order !== "STOP") await orAfter(COURTESY, allAnswered(line));
  if (!maySend(line, press)) return false;
  const result = await send(line, press);
  const isTaken = succeeded(result);
  if (isTaken || isAnswerLost(result)) readWhileDeaf(line.gate, () => line.newest === press);
  const isObeyed = isTaken && (await awaitObedience(line, press));
  // One that stood still, as far as the phone knew, may have been on its way when it was stopped.
  const isProved = isObeyed && (order !== "STOP" || isMoving(press.before));
  return isProved || look(line, press);
}
