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
/** The pauses before each attempt to tell the cloud, in ms. */
const PAUSES = [0, 10_000, 60_000];
const LONGEST_PAUSE = 600_000;

/** Gates that have learnt their way, while their records don't say so yet. */
let unreported: readonly RecordId[] = [];
/** All gates that this phone knows to have learnt their way. Their records may take a while to show it. */
const learnt = new Set<RecordId>();

function keep(ids: readonly RecordId[]) {
  unreported = [...new Set(ids)];
  for (const id of ids) learnt.add(id);
  if (unreported.length) setKey(ENTRY, unreported);
  else deleteKey(ENTRY);
}

/**
 * Tells the cloud that a gate has learnt its way, without overwriting a later stage of its installation. Resolves to
 * false if this has to be tried again.
 */
async function tell(id: RecordId): Promise<boolean> {
  const gate = getObjectById(appState(), id);
  if (!gate) return appState().objects.isKnown;
  const { [NEVER_LEARNT]: mark, [STATUS_NAME]: stage } = gate.statusDictionary ?? {};
  if (mark === "1" && !succeeded(await Api.addStatus(id, NEVER_LEARNT, "0"))) return false;
  if (stage !== ON_BOARDING) return true;
  const proof = watchObedience([id], { [STATUS_NAME]: AUTO_LEARNED });
  return succeeded(await sendOnce([id, ...onboardingAction(AUTO_LEARNED)], proof));
}

/** Whether this phone knows that a gate has learnt its way, whatever its record says. */
export const isSeenLearnt = (id: RecordId) => learnt.has(id);

/** The newest attempt for each gate. It begins at once and replaces an earlier one, which may be in a long pause. */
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

/** Tells the cloud that a gate has learnt its way. If that fails, tries again until it succeeds. */
export function reportLearnt(id: RecordId) {
  keep([...unreported, id]);
  pursue(id);
}

/** Reports the gates that couldn't be reported earlier, because the app was closed or had no network. */
export async function reportLearntBefore() {
  const left = (await getKey<RecordId[]>(ENTRY)) ?? [];
  if (left.length === 0) return;
  keep([...left, ...unreported]);
  for (const id of left) pursue(id);
}
