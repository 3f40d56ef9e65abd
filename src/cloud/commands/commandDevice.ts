import { isMoving } from "@/records/isMoving";
import type { ObjectAction, RecordId, StatusDictionary } from "@/records/types";
import { plainAction } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById, getWidgetReference } from "@/store/selectors";
import { orAfter, pause } from "@/timing";
import { executeAction } from "../builders/updating";
import { hasHeardSince, isListening } from "../events/connection";
import { doubtChannel } from "../events/watchChannel";
import { COMMAND_TIMEOUT } from "../http";
import { readRecord } from "../loading/readRecord";
import { isAnswerLost, type ServiceResult, succeeded } from "../results";
import { watchSignOut } from "../session/signOuts";
import { type Answer, giveUp, insist, type Request, sendInTurn } from "./sendInTurn";
import { ANSWER_TIMEOUT, type IsSign, lookFor, type Proof, sendOnce, watchReports } from "./sendOnce";
import { type Trouble, tellCommandFailure } from "./tellCommandFailure";
import { watchObedience } from "./watchObedience";
import { withMembers } from "./withMembers";

type ActionFields = Omit<ObjectAction, "name">;

interface DeviceCommand {
  /** The device, or the group, that is told. */
  id: RecordId;
  action: string;
  fields?: ActionFields;
  /** What the device will report once it has obeyed. It shows at once. */
  expected?: StatusDictionary;
  /** What it will report in the end, where it shows on its way how far it is. */
  destination?: StatusDictionary;
  /** The status that the command decides, when none is expected. */
  about?: string;
  /** Goes out before what waits. */
  isUrgent?: boolean;
}

/** Commands travel by radio: a report that comes in the first moment may still be that of the command before. */
const TRAVEL = 1000;
/** Whoever obeys says so by now, if only that it has begun. */
const SIGN_OF_LIFE = 3000;
/** By now the device has reported, if it was reached. */
const REACTION = 7000;
/** Shutters and gates take their time. */
const JOURNEY = 15_000;

const REFUSED: ServiceResult = { errCode: 400 };

/** The record that shows the device: for a group the first member that is connected. */
export const shownBy = (id: RecordId): RecordId => getWidgetReference(appState(), id)?.id ?? id;

const seemsToMove = (id: RecordId) => isMoving(getObjectById(appState(), id)?.statusDictionary.status);

/** While nobody reports, the device has to be asked what became of a command. */
export async function readWhileDeaf(id: RecordId, isWanted = () => true) {
  const sentAt = Date.now();
  await pause(TRAVEL);
  if (!isListening() && isWanted()) await readRecord(id);
  for (const time of [SIGN_OF_LIFE, REACTION, JOURNEY]) {
    await pause(time);
    if (!isWanted()) return;
    if (hasHeardSince(sentAt)) continue;
    // The channel looks open and has nothing to say.
    doubtChannel();
    await readRecord(id);
  }
  await pause(JOURNEY);
  if (!seemsToMove(id) || !isWanted()) return;
  // The channel told of its start, and may have died before its end.
  await readRecord(id);
  if (!seemsToMove(id)) doubtChannel();
}

/** Whose state tells whether a device, or a group, obeys: each connected member that knows such a state. */
function followersOf(id: RecordId, names: readonly string[]): RecordId[] {
  const shown = shownBy(id);
  return withMembers(id).filter((member) => {
    const { connected, statusDictionary = {} } = getObjectById(appState(), member) ?? {};
    const isAble = member !== id && connected !== false && names.some((name) => name in statusDictionary);
    return isAble || member === shown;
  });
}

/** One sending of a command, whose effect shows before its devices have obeyed. */
interface Attempt {
  command: DeviceCommand;
  /** The statuses that it decides, and what they will be as far as that is known. */
  names: string[];
  goal: StatusDictionary;
  followers: RecordId[];
  hasSignedOut: () => boolean;
  request: Request;
  /** How the devices show that it has reached them. */
  proof: Proof;
}

/** Those whom this request was the last to tell something. */
const openOf = ({ followers, request }: Pick<Attempt, "followers" | "request">) =>
  followers.filter((device) => request.order.obeying.get(device) === request);

/** Those of them who haven't shown yet that it has reached them. */
const missingOf = (attempt: Attempt) => {
  const missing = attempt.proof.missing();
  return openOf(attempt).filter((device) => missing.includes(device));
};

/** Shows again what the devices themselves reported. */
function end({ names }: Attempt, devices: readonly RecordId[]) {
  for (const objectId of devices) appStore().dispatch(plainAction("OBJECT::WISH::END", { objectId, names }));
}

function fail(attempt: Attempt, devices: readonly RecordId[], missing?: Trouble) {
  const { order, to } = attempt.request;
  if (!devices.length) return;
  end(attempt, devices);
  giveUp(order, [to, ...devices]);
  if (attempt.hasSignedOut()) return;
  // Without an answer nobody knows whether they were reached.
  for (const device of devices) readRecord(device);
  tellCommandFailure(to, missing);
}

/** Whether a device has done as it was told, or needn't any more. One that says nothing is read. */
async function isSettled(attempt: Attempt, device: RecordId): Promise<boolean> {
  const { command, names, goal, hasSignedOut } = attempt;
  const isSilent = () => {
    const { wishes } = getObjectById(appState(), device) ?? {};
    return Object.keys(goal).some((name) => name === "level" || wishes?.[name]);
  };
  const isDue = () => missingOf(attempt).includes(device) && isSilent() && !hasSignedOut();
  while (isDue() && !(await readRecord(device))) await pause(JOURNEY);
  // It may have left its group since, or lost its power.
  if (isDue() && device !== command.id) await readRecord(command.id);
  return !isDue() || !followersOf(command.id, names).includes(device);
}

/** The cloud took the command, and the devices have the next word. */
async function follow(attempt: Attempt) {
  const { names } = attempt;
  for (const device of openOf(attempt)) readWhileDeaf(device, () => openOf(attempt).includes(device));
  await pause(TRAVEL);
  for (const objectId of openOf(attempt))
    appStore().dispatch(plainAction("OBJECT::WISH::SENT", { objectId, names }));
  await pause(REACTION);
  const settle = async (device: RecordId) => ((await isSettled(attempt, device)) ? [] : [device]);
  const failed = (await Promise.all(openOf(attempt).map(settle))).flat();
  end(attempt, openOf(attempt));
  fail(attempt, failed);
}

/** Answers whether the command was taken, or carried out although its answer got lost. */
async function conclude(attempt: Attempt, result: ServiceResult): Promise<boolean> {
  const isInDoubt = isAnswerLost(result) && !attempt.hasSignedOut();
  const outcome = isInDoubt && (await lookFor({ ...attempt.proof, missing: () => missingOf(attempt) }));
  const isDone = succeeded(result) || outcome === "done";
  if (isDone) follow(attempt);
  else fail(attempt, openOf(attempt), outcome === "unknown" ? "answer" : "command");
  return isDone;
}

async function send(wish: Omit<Attempt, "proof">): Promise<Answer> {
  const { command, names, goal, hasSignedOut, request } = wish;
  const { to, order } = request;
  const open = () => openOf(wish);
  const proof = Object.keys(goal).length
    ? watchObedience(open(), goal, (device) => open().includes(device) && insist(order, device))
    : watchReports(shownBy(to), (name) => names.includes(name));
  // What was asked for longer ago would surprise.
  const isExpected = !hasSignedOut() && Date.now() < order.askedAt + COMMAND_TIMEOUT;
  const deliver = async (): Promise<ServiceResult> =>
    isExpected && executeAction(to, command.action, command.fields, ANSWER_TIMEOUT, () => open().length > 0);
  const result = await orAfter(ANSWER_TIMEOUT, deliver(), false as const).catch(() => REFUSED);
  return { isLost: isAnswerLost(result), isTaken: conclude({ ...wish, proof }, result) };
}

/**
 * Tells a device what it shall be: a state, a level, a mode. It shows at once, the last wish wins, and what fails
 * leads back to what the device itself reported. Answers whether the cloud took the command.
 */
export function commandDevice(command: DeviceCommand): Promise<boolean> {
  const { id, expected = {}, destination: goal = expected, about = "", isUrgent } = command;
  // Without an expectation the command still ends what an earlier one about the same has left open.
  const names = Object.keys(goal).length ? Object.keys(goal) : [about];
  const followers = followersOf(id, names);
  const hasSignedOut = watchSignOut();
  const isTaken = sendInTurn({
    ...{ id, about: names[0] ?? "", reached: withMembers(id), isUrgent },
    send: (request) => send({ command, names, goal, followers, hasSignedOut, request }),
  });
  for (const objectId of followers)
    appStore().dispatch(plainAction("OBJECT::WISH", { objectId, value: expected }));
  return isTaken;
}

/**
 * For what must not wait and must not come twice: impulses to gates and doors, the signalling of calls. Sent at once and
 * once only; the device's reports tell the rest: any, unless `isSign` knows better.
 */
export async function executeAtOnce(id: RecordId, action: string, fields?: ActionFields, isSign?: IsSign) {
  const objectId = shownBy(id);
  const result = await sendOnce([id, action, fields], watchReports(objectId, isSign));
  if (succeeded(result)) readWhileDeaf(objectId);
  return result;
}
