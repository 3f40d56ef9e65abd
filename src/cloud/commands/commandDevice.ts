import type { ObjectAction, RecordId, StatusDictionary } from "@/records/types";
import { plainAction } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { orAfter, pause } from "@/timing";
import { executeAction } from "../builders/updating";
import { COMMAND_TIMEOUT } from "../http";
import { nextMoment } from "../loading/arrivals";
import { readRecord } from "../loading/readRecord";
import { isAnswerLost, type ServiceResult, succeeded } from "../results";
import { watchSignOut } from "../session/signOuts";
import { JOURNEY, REACTION, readWhileDeaf, TRAVEL } from "./readWhileDeaf";
import { followersOf, reachedBy, shownBy } from "./recipients";
import { giveUp, insist, LONGEST_WAY, type Order, openOf, sendInTurn } from "./sendInTurn";
import { ANSWER_TIMEOUT, lookFor, type Proof, watchReports } from "./sendOnce";
import { type Trouble, tellCommandFailure } from "./tellCommandFailure";
import { watchObedience } from "./watchObedience";

interface DeviceCommand {
  /** The device, or the group, that is told. */
  id: RecordId;
  action: string;
  fields?: Omit<ObjectAction, "name">;
  /** What the device will report once it has obeyed. It shows at once. */
  expected?: StatusDictionary;
  /** What it will report in the end, where it shows on its way how far it is. */
  destination?: StatusDictionary;
  /** The status that the command decides, when none is expected. */
  about?: string;
  /** Goes out before what waits. */
  isUrgent?: boolean;
}

const REFUSED: ServiceResult = { errCode: 400 };

/** A command on its way, whose effect shows before its devices have obeyed. */
interface Wish extends DeviceCommand, Order {
  /** Who is told now: one member alone, where only that was overtaken. */
  to: RecordId;
  about: string;
  /** The statuses that it decides. */
  names: string[];
  /** What they will be, where that is known. */
  goal?: StatusDictionary;
  /** By the phone's clock. */
  wishedAt: number;
  hasSignedOut: () => boolean;
}

/** Shows again what the devices themselves reported. Of those that didn't obey the user hears. */
function end(wish: Wish, failed: readonly RecordId[], trouble?: Trouble) {
  const { id, names, hasSignedOut } = wish;
  for (const objectId of openOf(wish))
    appStore().dispatch(plainAction("OBJECT::WISH::END", { objectId, names }));
  giveUp(wish, failed);
  if (!failed.length || hasSignedOut()) return;
  // Without an answer nobody knows whether they were reached.
  for (const device of failed) readRecord(device);
  tellCommandFailure(id, trouble);
}

/** Watches from now on how the devices take it. */
function watch(wish: Wish): Proof {
  const { to, names, goal } = wish;
  const proof = goal
    ? watchObedience(openOf(wish), goal, (device) => insist(wish, device))
    : watchReports(shownBy(to), (name) => names.includes(name));
  return { ...proof, missing: () => proof.missing().filter((device) => openOf(wish).includes(device)) };
}

/** The cloud took the command, and the devices have the next word. */
async function follow(wish: Wish, proof: Proof) {
  const { id, names, goal, hasSignedOut } = wish;
  for (const device of openOf(wish)) readWhileDeaf(device, () => openOf(wish).includes(device));
  await pause(TRAVEL);
  for (const objectId of openOf(wish))
    appStore().dispatch(plainAction("OBJECT::WISH::SENT", { objectId, names }));
  await pause(REACTION);
  const missing = goal ? proof.missing : () => [];
  const look = async (device: RecordId) => {
    while (missing().includes(device) && !hasSignedOut() && !(await readRecord(device))) await pause(JOURNEY);
  };
  await Promise.all(missing().map(look));
  // One may have left its group since, or lost its power.
  if (missing().length) await readRecord(id);
  const followers = followersOf(id, names);
  const failed = missing().filter((device) => followers.includes(device));
  end(wish, failed);
}

async function carryOut(wish: Wish): Promise<boolean> {
  const { to, action, fields, goal, wishedAt, hasSignedOut } = wish;
  let proof: Proof | undefined;
  const result = await sendInTurn(wish, async () => {
    proof = watch(wish);
    // What was asked for longer ago would surprise.
    if (hasSignedOut() || Date.now() > wishedAt + COMMAND_TIMEOUT) return false;
    const sending = executeAction(to, action, fields, ANSWER_TIMEOUT, () => openOf(wish).length > 0);
    return orAfter(ANSWER_TIMEOUT, sending, false as const).catch(() => REFUSED);
  });
  // A newer one answers for both.
  if (!proof) return true;
  const isInDoubt = isAnswerLost(result) && !hasSignedOut();
  const outcome = isInDoubt ? await lookFor(proof) : undefined;
  const isDone = succeeded(result) || outcome === "done";
  // Silence doesn't deny a command of which nobody knows what it leads to: the device may have been so before.
  const isKnown = !isInDoubt || (goal && outcome === "undone");
  if (isDone) follow(wish, proof);
  else end(wish, openOf(wish), isKnown ? "command" : "answer");
  return isDone;
}

/**
 * Tells a device what it shall be: a state, a level, a mode. It shows at once, the last wish wins, and what fails
 * leads back to what the device itself reported. Answers whether nothing has failed; else its user has been told.
 */
export function commandDevice(command: DeviceCommand): Promise<boolean> {
  const { id, expected, destination: goal = expected, about = "" } = command;
  // Without an expectation the command still ends what an earlier one about the same has left open.
  const names = goal ? Object.keys(goal) : [about];
  const followers = followersOf(id, names);
  const wish: Wish = {
    ...command,
    ...{ to: id, about: names[0] ?? "", names, goal, followers, reached: reachedBy(id) },
    ...{ moment: nextMoment(), wishedAt: Date.now(), hasSignedOut: watchSignOut() },
    repeat(devices) {
      // While the phone slept, others may have asked for something else: that is no failure.
      if (Date.now() > wish.wishedAt + 2 * LONGEST_WAY) return;
      if (devices.length === followers.length) carryOut({ ...wish });
      else for (const to of devices) carryOut({ ...wish, to, reached: [to], followers: [to] });
    },
  };
  const isTaken = carryOut(wish);
  for (const objectId of followers)
    appStore().dispatch(plainAction("OBJECT::WISH", { objectId, value: expected ?? {} }));
  return isTaken;
}
