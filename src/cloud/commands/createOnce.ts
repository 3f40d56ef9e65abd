import type { StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import type { RootState } from "@/store/state";
import { getObjects } from "../loadHome";
import { isAnswerLost, isUnanswered, type RestResult, succeeded } from "../results";

type Answer = Pick<RestResult, "errCode" | "errMsg" | "id"> | false;

/** For what may be sent twice: asks again where the answer got lost on its way. */
export async function repeatLost<R extends Answer>(send: () => Promise<R>): Promise<R> {
  const result = await send();
  return isAnswerLost(result) ? send() : result;
}

/** What was to be created, and nobody has said whether it was: a record that the home has of it is ours. */
const unsettled = new Set<string>();

export const isUnsettled = (subject: string) => unsettled.has(subject);

/**
 * Creates a record. Where an earlier answer got lost, that is the one which the cloud has made then; where a twin is
 * always the same thing, the one that the home has, whoever made it.
 */
export async function createOnce<R extends Answer>(
  subject: string,
  send: () => Promise<R>,
  find: (state: RootState) => StoredObject | undefined,
  isTwinOurs = false,
): Promise<Answer> {
  const result = await repeatLost(async () => {
    const answer = await send();
    if (isUnanswered(answer)) unsettled.add(subject);
    return answer;
  });
  let made: Answer = result;
  if (result && result.errMsg === "object_exists" && (isTwinOurs || unsettled.has(subject))) {
    if (!succeeded(await getObjects())) return { errCode: -1 };
    const id = find(appState())?.id;
    if (id !== undefined) made = { errCode: 200, id };
  }
  if (succeeded(made)) unsettled.delete(subject);
  return made;
}
