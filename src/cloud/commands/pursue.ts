import type { RecordId } from "@/records/types";
import { watchSignOut } from "../session/signOuts";
import { type Matter, sendInTurn } from "./sendInTurn";

export interface Wish extends Matter {
  /** Shows at once what was asked for. */
  show(): void;
  /** Answers whether the cloud took it. Sent once more, it may be for one device of a group alone. */
  send(again?: RecordId): Promise<boolean>;
  /** Shows again what the device itself reported. */
  takeBack(): void;
}

/** The latest wish about each matter. */
const latest = new Map<string, Wish>();

const matterOf = ({ id, about }: Wish) => `${id} ${about}`;

export const isLatest = (wish: Wish) => latest.get(matterOf(wish)) === wish;

/** Gives a function that says whether something else has been asked for about a matter since. */
export function watchWishes({ id, about }: Pick<Matter, "id" | "about">): () => boolean {
  const last = latest.get(`${id} ${about}`);
  return () => latest.get(`${id} ${about}`) !== last;
}

let tellUser: (id: RecordId, isSetting?: boolean) => void = () => undefined;

/** Texts and toasts lie above the cloud: how users hear of a failure is handed in at start. */
export function tellFailuresWith(tell: typeof tellUser) {
  tellUser = tell;
}

/** Of several commands of one gesture that fail together the user hears once. */
const SAME_FAILURE = 2000;
const justTold = new Set<RecordId>();

export function tellCommandFailure(id: RecordId, isSetting?: boolean) {
  if (justTold.has(id)) return;
  justTold.add(id);
  setTimeout(() => justTold.delete(id), SAME_FAILURE);
  tellUser(id, isSetting);
}

/** Carries out a change that shows before the device has made it. Answers whether the cloud took it. */
export async function pursue(wish: Wish): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  latest.set(matterOf(wish), wish);
  wish.show();
  const isTaken = await sendInTurn(wish, async (again) => {
    // What still waits would go out in the name of whoever signs in next.
    if (hasSignedOut()) return false;
    const isSent = await wish.send(again);
    if (again !== undefined && !isSent && isLatest(wish)) tellCommandFailure(again);
    return isSent;
  });
  // What has been asked for since decides what is shown.
  if (isTaken || !isLatest(wish)) return Boolean(isTaken);
  wish.takeBack();
  const wasGivenUp = isTaken === undefined || hasSignedOut();
  if (!wasGivenUp) tellCommandFailure(wish.id, wish.isSetting);
  return false;
}
