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

/** A visitor waits: then what the phone has heard of the gate must do. */
const LOOK = 2000;
/** A gate that hasn't stirred so long after its impulse won't. */
const REACTION = 10_000;

/** Gates that were given an impulse, and haven't said yet what they make of it. */
const told = new Set<RecordId>();

const statusOf = (gateId: RecordId) =>
  String(getObjectById(appState(), gateId)?.statusDictionary.status).toLowerCase();

/** Asks how a gate stands. Where it is out of reach, what it said last may be long ago: the user is told. */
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
