import { Api } from "@/cloud/Api";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import { codeOf, succeeded } from "@/cloud/results";
import { LOG } from "@/logger";
import { showToast } from "@/platform/toasts";
import type { AnyId } from "@/records/types";
import { tellDeviceFailure } from "@/shell/tellFailure";
import type { CallPayload } from "./callRoute";
import type { CallTag, IceMessage } from "./signalling";

export const RECORD_ACTION_SNAPSHOT = "snapshot";
export const RECORD_ACTION_START_RECORDING = "start-video";
export const RECORD_ACTION_END_RECORDING = "stop-video";

export type RecordAction =
  typeof RECORD_ACTION_SNAPSHOT | typeof RECORD_ACTION_START_RECORDING | typeof RECORD_ACTION_END_RECORDING;

/** Resolves to the cloud's code. Only the name is logged: what a call says stays private. */
async function send(itemId: AnyId, name: string, argument?: { name: string; value: string }) {
  const result = await Api.executeAction(itemId, name, argument && { mArgs: [argument] }, COMMAND_TIMEOUT);
  if (!succeeded(result)) LOG.info(`Door ${itemId} didn't get the command ${name}`, codeOf(result));
  return codeOf(result);
}

/** One message of a call, for the door to answer over the event channel. */
export const signal = (itemId: AnyId, message: IceMessage) =>
  send(itemId, "ICE", { name: "value", value: JSON.stringify(message) });

/** What a user asks of a door. Resolves to whether the cloud took it; if not, the user is told. */
async function command(...order: Parameters<typeof send>): Promise<boolean> {
  const isTaken = (await send(...order)) === 200;
  if (!isTaken) tellDeviceFailure(Number(order[0]));
  return isTaken;
}

export const executeActionGeneric = (itemId: AnyId, actionName: string) => command(itemId, actionName);

export const doRecordAction = (itemId: AnyId, value: RecordAction) =>
  command(itemId, "RECORD", { name: "action", value });

export function openGate(itemId: AnyId) {
  showToast("open gate", { position: "top" });
  return command(itemId, "GATE");
}

export function openDoor(itemId: AnyId) {
  showToast("open door", { position: "top" });
  return command(itemId, "STRIKE");
}

/** What ended each door's last call, as far as it is still on its way. */
const farewells = new Map<number, Promise<unknown>>();

function sayFarewell(itemId: AnyId, message: IceMessage) {
  const id = Number(itemId);
  const sent = signal(itemId, message);
  const all = Promise.all([farewells.get(id), sent]);
  farewells.set(id, all);
  all.then(() => farewells.get(id) === all && farewells.delete(id));
  return sent;
}

/** One that takes longer was lost with the network, and the next call is not to wait for it. */
const FAREWELL_PATIENCE = 3000;

/** Resolves once the ends of earlier calls are out: none can overtake the next call's offer and end that one too. */
export async function farewellsSent(itemId: AnyId) {
  const sent = farewells.get(Number(itemId));
  if (sent) await Promise.race([sent, new Promise((resolve) => setTimeout(resolve, FAREWELL_PATIENCE))]);
}

export const decline = (itemId: AnyId, extra: CallTag = {}) =>
  sayFarewell(itemId, { vdp_command: "decline", ...extra });

/** Refuses a ring by the name that the door gave it. */
export async function declineRing({ objectId, tag }: Pick<CallPayload, "objectId" | "tag">) {
  if (objectId) await decline(objectId, tag ? { tag } : {});
}

export const hangUp = (itemId: AnyId, extra: CallTag = {}) =>
  sayFarewell(itemId, { vdp_command: "hangup", ...extra });
