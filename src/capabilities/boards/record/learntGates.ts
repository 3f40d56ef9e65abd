import { Api } from "@/cloud/Api";
import { sendOnce } from "@/cloud/commands/sendOnce";
import { watchObedience } from "@/cloud/commands/watchObedience";
import { deleteKey, getKey, setKey } from "@/cloud/credentials";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { NEVER_LEARNT, onboardingAction, onboardingStatuses } from "./onboardingStatuses";

const { STATUS_NAME, ON_BOARDING, AUTO_LEARNED } = onboardingStatuses;

const ENTRY = "learnt_gates";
/** When the cloud is told, in ms after the attempt before. */
const PAUSES = [0, 10_000, 60_000];
const LONGEST_PAUSE = 600_000;

/** Gates whose records don't say yet that they know their way. */
let unreported: readonly RecordId[] = [];
/** The same, and those whose records were told since: what they say may take its time to come back. */
const learnt = new Set<RecordId>();

function keep(ids: readonly RecordId[]) {
  unreported = [...new Set(ids)];
  for (const id of ids) learnt.add(id);
  if (unreported.length) setKey(ENTRY, unreported);
  else deleteKey(ENTRY);
}

/** Answers whether there is nothing left to tell. A gate that has got further since is left alone. */
async function tell(id: RecordId): Promise<boolean> {
  const gate = getObjectById(appState(), id);
  if (!gate) return appState().objects.isKnown;
  const { [NEVER_LEARNT]: mark, [STATUS_NAME]: stage } = gate.statusDictionary ?? {};
  if (mark === "1" && !succeeded(await Api.addStatus(id, NEVER_LEARNT, "0"))) return false;
  if (stage !== ON_BOARDING) return true;
  const isKept = watchObedience([id], { [STATUS_NAME]: AUTO_LEARNED });
  return succeeded(await sendOnce([id, ...onboardingAction(AUTO_LEARNED)], isKept));
}

/** Whether this phone knows that a gate has learnt its way, whatever its record says. */
export const isSeenLearnt = (id: RecordId) => learnt.has(id);

/** The newest attempt for each gate: it begins at once, where the one before may be waiting for long. */
const attempts = new Map<RecordId, object>();

async function pursue(id: RecordId) {
  const mine = {};
  attempts.set(id, mine);
  const isOpen = () => unreported.includes(id) && attempts.get(id) === mine;
  for (let tries = 0; isOpen(); tries += 1) {
    await pause(PAUSES[tries] ?? LONGEST_PAUSE);
    if (isOpen() && (await tell(id))) keep(unreported.filter((other) => other !== id));
  }
}

/** Has a gate's record keep that the gate knows its way, however long the cloud can't be reached. */
export function reportLearnt(id: RecordId) {
  keep([...unreported, id]);
  pursue(id);
}

/** Tells at once what the cloud couldn't be told before: the app was closed on it, or there was no network. */
export async function reportLearntBefore() {
  const left = (await getKey<RecordId[]>(ENTRY)) ?? [];
  if (left.length === 0) return;
  keep([...left, ...unreported]);
  for (const id of left) pursue(id);
}
