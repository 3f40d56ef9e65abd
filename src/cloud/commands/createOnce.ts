import type { RecordId, StoredObject } from "@/records/types";
import { focusAddedProduct } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import type { RootState } from "@/store/state";
import { inTurn } from "@/timing";
import { renameObject } from "../builders";
import { getObjects } from "../loadHome";
import { unlessDeleted } from "../loading/reading";
import { readingTogether, refreshOrAddObject } from "../loading/readRecord";
import { codeOf, isUnclear, type RestResult, repeatLost, succeeded } from "../results";
import { watchSignOut } from "../session/signOuts";

export type Answer = Pick<RestResult, "errCode" | "errMsg" | "id">;

/** How something gets its record on the account. What may go wrong on the way is looked after by `createOnce`. */
export interface Creation {
  /** Names the thing itself: another try to create the same goes on where the last one failed. */
  subject: string;
  send(): Promise<Answer | false>;
  /** The home's record of it, where the cloud says that there is one. Nothing where that is somebody else's work. */
  find(state: RootState): StoredObject | undefined;
  /** Takes that record over also where no answer of ours got lost: an earlier installation may have left it. */
  takesOver?: boolean;
  /** What the user calls it, where an earlier try may have given it another name. */
  name?: string;
  /** Gives the record what else it lacks. It may be done again. */
  complete?(id: RecordId): Promise<Answer | false>;
  /** The record that this wizard has made of it before. */
  madeBefore?: RecordId;
}

/** How far a creation has come that didn't succeed yet. */
interface Attempt {
  id?: RecordId;
  /** What the record was called by us. */
  name?: string;
  /** An answer got lost: the cloud may have made the record all the same. */
  isUncertain?: boolean;
  hasSignedOut(): boolean;
}

const attempts = new Map<string, Attempt>();

const NO_ANSWER: Answer = { errCode: -1 };

function attemptAt(subject: string): Attempt {
  const last = attempts.get(subject);
  if (last && !last.hasSignedOut()) return last;
  const first = { hasSignedOut: watchSignOut() };
  attempts.set(subject, first);
  return first;
}

/** Whether the home may have an unfinished record of it that is ours. */
export function isUnsettled(subject: string): boolean {
  const attempt = attempts.get(subject);
  return Boolean(attempt && (attempt.isUncertain || attempt.id !== undefined) && !attempt.hasSignedOut());
}

async function make(creation: Creation, attempt: Attempt): Promise<Answer> {
  const { send, find, takesOver, name } = creation;
  const answer = await repeatLost(async () => {
    // It would become another account's.
    if (attempt.hasSignedOut()) return NO_ANSWER;
    const result = (await send()) || NO_ANSWER;
    attempt.isUncertain ||= isUnclear(result);
    return result;
  });
  attempt.name = succeeded(answer) ? name : undefined;
  if (answer.errMsg !== "object_exists" || !(takesOver || attempt.isUncertain)) return answer;
  if (!succeeded(await getObjects())) return NO_ANSWER;
  const twin = find(appState());
  return twin ? { errCode: 200, id: twin.id } : answer;
}

async function makeAndComplete(creation: Creation, attempt: Attempt): Promise<Answer> {
  const { name, complete, madeBefore } = creation;
  attempt.id = await unlessDeleted(attempt.id ?? madeBefore);
  if (attempt.id === undefined) {
    const made = await make(creation, attempt);
    if (!succeeded(made)) return made;
    attempt.id = made.id;
  }
  const { id } = attempt;
  if (id === undefined || attempt.hasSignedOut()) return NO_ANSWER;
  let answer: Answer | false = { errCode: 200 };
  if (name && name !== (attempt.name ?? getObjectById(appState(), id)?.name)) {
    answer = await repeatLost(() => renameObject(id, name));
    if (succeeded(answer)) attempt.name = name;
  }
  if (complete && succeeded(answer)) answer = await repeatLost(() => complete(id));
  return { errCode: codeOf(answer), id };
}

/**
 * Creates a record, and completes it. One comes of it, whatever happens to the answers and however often it is asked
 * for: another try does what is missing, and begins anew only where somebody has deleted the record since. A failure
 * with an id has left an incomplete record.
 */
export function createOnce(creation: Creation): Promise<Answer> {
  const { subject } = creation;
  // Shared by all who ask before it has succeeded.
  const attempt = attemptAt(subject);
  return inTurn(`creation of ${subject}`, async () => {
    // Read before, the record would be shown incomplete.
    const answer = await readingTogether(() => makeAndComplete(creation, attempt));
    if (succeeded(answer)) attempts.delete(subject);
    if (answer.id === undefined) return answer;
    // Its card comes first, out of sight for whoever had scrolled down.
    if (succeeded(answer)) appStore().dispatch(focusAddedProduct(true));
    const reading = refreshOrAddObject(answer.id);
    // What is shown next is read from the store.
    if (succeeded(answer)) await reading;
    return answer;
  });
}
