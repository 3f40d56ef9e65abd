import { type CallPayload, callPayloadOf, declineRing, RING_TIME } from "@/capabilities/doorCalls";
import { cloudNow } from "@/cloud/cloudClock";
import { watchSignOut } from "@/cloud/session/signOuts";
import { deleteVdpNotification } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { takeFromTray } from "../tray";

/** What tells one ring from another. */
type RingMark = Pick<CallPayload, "objectId" | "tag" | "sentTime" | "reason">;

/** What this phone knows of the rings at one door. */
interface DoorRings {
  /** The newest, until it is answered, refused or over, with the time at which nobody waits any longer. */
  waiting?: { ring: CallPayload; until: number; hasSignedOut: () => boolean };
  /** Those of the last minutes of which may still be told that nobody answered. */
  heard: RingMark[];
  /** Rings of this name that were sent before this time are over. */
  end?: RingMark;
  /** The last news of an end: told again, it would count for the next ring. */
  news?: RingMark;
}

const doors = new Map<number, DoorRings>();

function ringsAt({ objectId }: RingMark): DoorRings {
  const rings = doors.get(Number(objectId)) ?? { heard: [] };
  doors.set(Number(objectId), rings);
  return rings;
}

/** That a ring was not answered is told this long after it, at the latest. */
const LATEST_NEWS = 4 * RING_TIME;

type Listener = () => void;

const listeners = new Set<Listener>();

/** One notification a door: a second ring takes the place of the first, and whatever ends the ring finds it. */
export const ringNotificationId = (objectId: unknown) => `ring-${objectId}`;

export const isSameRing = (one: RingMark, other: RingMark) =>
  Number(one.objectId) === Number(other.objectId) &&
  Number(one.sentTime) === Number(other.sentTime) &&
  (one.tag || "") === (other.tag || "");

/** Messages may overtake each other, and a ring may wait for the cloud until another phone has answered it. */
export function isOver(ring: RingMark): boolean {
  const { end } = ringsAt(ring);
  // Not every door names its rings; then their times alone tell.
  const isMeant = end && (!end.tag || !ring.tag || end.tag === ring.tag);
  return Boolean(isMeant) && Number(ring.sentTime) < Number(end?.sentTime);
}

/** Notes a ring that this phone is about to show. It may be told again: a press on its notification brings it along. */
export function hearRing<R extends CallPayload>(payload: R): R {
  const ring = { ...payload, sentTime: payload.sentTime ?? cloudNow() };
  const rings = ringsAt(ring);
  if (!rings.heard.some((known) => isSameRing(known, ring))) {
    const { objectId, tag, sentTime } = ring;
    const isRecent = (known: RingMark) => Number(known.sentTime) > Number(sentTime) - LATEST_NEWS;
    rings.heard = [...rings.heard.filter(isRecent), { objectId, tag, sentTime }];
    rings.waiting = { ring, until: Date.now() + RING_TIME, hasSignedOut: watchSignOut() };
  }
  return ring;
}

/** Who waits at the doors, the last to have rung first. */
export function waitingRings(): CallPayload[] {
  const all = [...doors.values()].flatMap(({ waiting }) => waiting ?? []);
  return all
    .filter(({ until, hasSignedOut }) => until > Date.now() && !hasSignedOut())
    .sort((one, other) => other.until - one.until)
    .map(({ ring }) => ring);
}

/** For how long somebody still waits who rang, in milliseconds. */
export function patienceOf(ring: RingMark): number {
  const { waiting } = ringsAt(ring);
  return waiting && isSameRing(waiting.ring, ring) ? waiting.until - Date.now() : RING_TIME;
}

/** The notification sounds until it is taken back: only a ring that is over falls silent, and not a newer one with it. */
async function settle(end: RingMark) {
  const rings = ringsAt(end);
  rings.end = end;
  if (rings.waiting && isOver(rings.waiting.ring)) rings.waiting = undefined;
  if (!rings.waiting) await takeFromTray(ringNotificationId(end.objectId)).catch(() => undefined);
}

function tellEnd() {
  for (const listener of [...listeners]) listener();
}

const justAfter = (ring: RingMark): RingMark => ({ ...ring, sentTime: Number(ring.sentTime) + 1 });

/** A ring that is put away is not shown again: also where its message comes twice. */
export function dropRing(ring: RingMark) {
  settle(justAfter(ring));
  tellEnd();
}

/** Nothing more will be told of the last ring that this ends. */
function settleForGood(end: RingMark) {
  const isSilent = settle(end);
  const { heard } = ringsAt(end);
  const last = heard.findLast(isOver);
  if (last) heard.splice(heard.indexOf(last), 1);
  return isSilent;
}

export const answerRing = (ring: RingMark) => settleForGood(justAfter(ring));

export function refuseRing(ring: CallPayload) {
  dropRing(ring);
  return declineRing(ring);
}

/** Hears when rings end that this phone hasn't answered. */
export function subscribeToRingEnds(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Which rings the news is about. Those without a name are given up in the order in which they came. */
function endOf(news: RingMark): RingMark {
  if (news.reason !== "timeout" || news.tag) return news;
  const [first] = ringsAt(news).heard;
  return first ? justAfter(first) : news;
}

/** Takes a ring back wherever this phone shows it. The door is told nothing: another phone may be speaking to it. */
export async function endRing(news: RingMark): Promise<void> {
  const rings = ringsAt(news);
  if (rings.news && isSameRing(rings.news, news)) return;
  rings.news = news;
  const isSilent = settleForGood(endOf(news));
  // News of an earlier ring must not silence the next one.
  if (rings.waiting) return;
  const { vdp, fromBackground, forFullScreen } = appState().notificationPush;
  const shown = [vdp ? vdp.message : undefined, fromBackground, forFullScreen].map((record) =>
    callPayloadOf((record || {}) as CallPayload),
  );
  if (shown.some(({ objectId }) => Number(objectId) === Number(news.objectId))) {
    appStore().dispatch(deleteVdpNotification());
  }
  tellEnd();
  await isSilent;
}
