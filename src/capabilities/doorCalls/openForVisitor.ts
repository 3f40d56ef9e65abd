import { Api } from "@/cloud/Api";
import { awaitReport } from "@/cloud/commands/awaitReport";
import { tellCommandFailure } from "@/cloud/commands/tellCommandFailure";
import { openByPulse } from "@/device/gates/pulseGate";
import { i18n } from "@/i18n";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { orAfter } from "@/timing";

/** How long to ask how the gate stands. The visitor waits: after that, the last state that the phone knows must do. */
const LOOK = 2000;
/** A gate that hasn't stirred so long after its impulse won't. */
const REACTION = 10_000;

/** Gates that haven't reported anything since their last impulse. */
const told = new Set<RecordId>();

const statusOf = (gateId: RecordId) =>
  String(getObjectById(appState(), gateId)?.statusDictionary.status).toLowerCase();

/** Asks how a gate stands, and tells the user if it is out of reach: what is known of it may be old. */
export async function isInReach(gateId: RecordId): Promise<boolean> {
  const gate = await Api.readRecord(gateId, LOOK);
  if (gate?.connected !== false) return true;
  tellCommandFailure(gateId);
  return false;
}

async function open(gateId: RecordId): Promise<boolean> {
  const { heard, stop } = awaitReport(gateId, (name) => name === "status");
  told.add(gateId);
  const isTaken = await openByPulse(gateId);
  orAfter(isTaken ? REACTION : 0, heard).then(() => {
    stop();
    told.delete(gateId);
  });
  return isTaken;
}

/**
 * Opens a gate that knows nothing but impulses. One that is open, or about to be, would close at the next, perhaps on the
 * visitor's car: it is left alone, and the user is told, as of one out of reach. Answers whether it was given one.
 */
export async function openForVisitor(gateId: RecordId): Promise<boolean> {
  if (!(await isInReach(gateId))) return false;
  const status = told.has(gateId) ? "opening" : statusOf(gateId);
  if (status !== "open" && status !== "opening") return open(gateId);
  showToast(i18n.t(`doorCalls:GATE_IS_${status.toUpperCase()}`), { position: "top" });
  return false;
}
