import { Api } from "@/cloud/Api";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import { codeOf, succeeded } from "@/cloud/results";
import { impulseOf } from "@/device/commands/impulseOf";
import { pulseGate } from "@/device/gates/pulseGate";
import { LOG } from "@/logger";
import { callActivity } from "@/platform/callActivity";
import { showToast } from "@/platform/toasts";
import type { AnyId } from "@/records/types";
import { inTurn, orAfter } from "@/timing";
import type { CallPayload } from "./callRoute";
import type { CallTag, IceMessage } from "./signalling";

export const RECORD_ACTION_SNAPSHOT = "snapshot";
export const RECORD_ACTION_START_RECORDING = "start-video";
export const RECORD_ACTION_END_RECORDING = "stop-video";

type RecordAction =
  typeof RECORD_ACTION_SNAPSHOT | typeof RECORD_ACTION_START_RECORDING | typeof RECORD_ACTION_END_RECORDING;

/**
 * One message of a call, for the door to answer over the event channel. Resolves to the cloud's code. The message is
 * not logged: what a call says stays private.
 */
export async function signal(itemId: AnyId, message: IceMessage) {
  const mArgs = [{ name: "value", value: JSON.stringify(message) }];
  const result = await Api.executeAction(itemId, "ICE", { mArgs }, COMMAND_TIMEOUT);
  if (!succeeded(result)) LOG.info(`Door ${itemId} didn't get a call's message`, codeOf(result));
  return codeOf(result);
}

/** What a user asks of a door. Resolves to whether it was taken; if not, the user is told. */
const doorImpulse = (itemId: AnyId) => impulseOf({ itemId: Number(itemId) });

/**
 * A door is told in turn to film and to stop: a stop that overtook its start would let it film on. Each order waits for the
 * answer to the one before, but no longer than this, in ms.
 */
const ORDER_PATIENCE = 1000;

/** The doors that film as this phone has told them to. */
const filming = new Set<number>();

export function doRecordAction(itemId: AnyId, value: RecordAction): Promise<unknown> {
  const door = Number(itemId);
  const send = (action: RecordAction) =>
    doorImpulse(door)("RECORD", { mArgs: [{ name: "action", value: action }] });
  if (value === RECORD_ACTION_SNAPSHOT) return send(value);

  const isStart = value === RECORD_ACTION_START_RECORDING;
  const told = inTurn(`film ${door}`, async () => {
    if (isStart) filming.add(door);
    // Browsers report the release of a button that has gone a second time.
    else if (!filming.delete(door)) return;
    const answer = send(value).then(() => {
      // It may have reached the door after its stop.
      if (isStart && !filming.has(door)) send(RECORD_ACTION_END_RECORDING);
    });
    await Promise.race([answer, callActivity.wait(ORDER_PATIENCE)]);
  });
  noteFarewell(door, told);
  return told;
}

export function openGate(itemId: AnyId) {
  showToast("open gate", { position: "top" });
  return pulseGate(Number(itemId), "GATE").taken;
}

export function openDoor(itemId: AnyId) {
  showToast("open door", { position: "top" });
  return doorImpulse(itemId)("STRIKE");
}

/** For each door, the messages that end its calls and are still on their way. */
const farewells = new Map<number, Promise<unknown>>();

function noteFarewell(itemId: AnyId, sent: Promise<unknown>) {
  const id = Number(itemId);
  const all = Promise.all([farewells.get(id), sent]);
  farewells.set(id, all);
  all.then(() => farewells.get(id) === all && farewells.delete(id));
}

function sayFarewell(itemId: AnyId, message: IceMessage) {
  const sent = signal(itemId, message);
  noteFarewell(itemId, sent);
  return sent;
}

/**
 * Resolves once no message of an earlier call is on its way to the door: a late hang-up would end the next call, and a late
 * offer would take its place.
 */
export async function untilLineIsFree(itemId: AnyId): Promise<void> {
  const sent = farewells.get(Number(itemId));
  if (!sent) return;
  await sent;
  await untilLineIsFree(itemId);
}

/** What takes longer was lost with the network: nobody waits for it to sign out. */
const FAREWELL_PATIENCE = 3000;

export const farewellsSent = (itemId: AnyId) => orAfter(FAREWELL_PATIENCE, untilLineIsFree(itemId));

/**
 * Calls a door. If the call ends while its offer is on its way, the door hears of the end first, and then begins to speak
 * with nobody: so it is told once more.
 */
export function offerCall(itemId: AnyId, sdp: string | undefined, tag: CallTag, hasEnded: () => boolean) {
  const answered = signal(itemId, { type: "offer", sdp, ...tag });
  const endLate = () => {
    if (hasEnded()) hangUp(itemId, tag);
  };
  noteFarewell(itemId, answered.then(endLate));
  return answered;
}

export const decline = (itemId: AnyId, extra: CallTag = {}) =>
  sayFarewell(itemId, { vdp_command: "decline", ...extra });

/** Refuses a ring by the name that the door gave it. */
export async function declineRing({ objectId, tag }: Pick<CallPayload, "objectId" | "tag">) {
  if (objectId) await decline(objectId, tag ? { tag } : {});
}

export const hangUp = (itemId: AnyId, extra: CallTag = {}) =>
  sayFarewell(itemId, { vdp_command: "hangup", ...extra });
