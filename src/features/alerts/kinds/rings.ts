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
  /** When the newest was sent: messages overtake each other, and one that comes late takes no place. */
  newest: number;
  /** Those of the last minutes of which may still be told that nobody answered. */
  heard: RingMark[];
  /** Rings of these names that were sent before these times are over. */
  ends: RingMark[];
  /** What was told of ends: told again, it would count for the next ring. */
  news: RingMark[];
}

const doors = new Map<number, DoorRings>();

function ringsAt({ objectId }: RingMark): DoorRings {
  const rings = doors.get(Number(objectId)) ?? { newest: 0, heard: [], ends: [], news: [] };
  doors.set(Number(objectId), rings);
  return rings;
}

/** That a ring was not answered is told this long after it, at the latest. */
const LATEST_NEWS = 4 * RING_TIME;

/** What is pressed on an iPhone doesn't tell when it was sent. */
const timeOf = ({ sentTime }: RingMark) => Number(sentTime ?? cloudNow());

/** The marks of the last minutes with one more, in the order in which they were sent. */
function withMark(marks: readonly RingMark[], mark: RingMark): RingMark[] {
  const { objectId, tag } = mark;
  const sentTime = timeOf(mark);
  return [...marks, { objectId, tag, sentTime }]
    .filter((known) => timeOf(known) > sentTime - LATEST_NEWS)
    .sort((one, other) => timeOf(one) - timeOf(other));
}

type Listener = () => void;

const listeners = new Set<Listener>();

/** One notification a door: a second ring takes the place of the first, and whatever ends the ring finds it. */
export const ringNotificationId = (objectId: unknown) => `ring-${objectId}`;

export const isSameRing = (one: RingMark, other: RingMark) =>
  Number(one.objectId) === Number(other.objectId) &&
  Number(one.sentTime) === Number(other.sentTime) &&
  (one.tag || "") === (other.tag || "");

/** A ring may wait for the cloud until another phone has answered it. */
export const isOver = (ring: RingMark): boolean =>
  ringsAt(ring).ends.some((end) => {
    // Not every door names its rings; then their times alone tell.
    const isMeant = !end.tag || !ring.tag || end.tag === ring.tag;
    return isMeant && timeOf(ring) < timeOf(end);
  });

/**
 * Notes a ring, and gives it back if this phone is to show it: of several at one door the newest counts. It may be told
 * again: a press on its notification brings it along.
 */
export function hearRing<R extends CallPayload>(payload: R): R | undefined {
  const ring = { ...payload, sentTime: timeOf(payload) };
  const rings = ringsAt(ring);
  rings.newest = Math.max(rings.newest, Number(payload.sentTime ?? 0));
  const isNewest = ring.sentTime >= rings.newest;
  if (isOver(ring)) {
    // So is the one whose place it took.
    if (isNewest && rings.waiting) takeBack(justAfter(rings.waiting.ring));
    return undefined;
  }
  if (!rings.heard.some((known) => isSameRing(known, ring))) {
    rings.heard = withMark(rings.heard, ring);
    if (isNewest) rings.waiting = { ring, until: Date.now() + RING_TIME, hasSignedOut: watchSignOut() };
  }
  return isNewest ? ring : undefined;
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
  rings.ends = withMark(rings.ends, end);
  if (rings.waiting && isOver(rings.waiting.ring)) rings.waiting = undefined;
  if (!rings.waiting) await takeFromTray(ringNotificationId(end.objectId)).catch(() => undefined);
}

function tellEnd() {
  for (const listener of [...listeners]) listener();
}

const justAfter = (ring: RingMark): RingMark => ({ ...ring, sentTime: timeOf(ring) + 1 });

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
  // One that was sent later isn't meant: the news has overtaken its own ring.
  const first = ringsAt(news).heard.find((ring) => timeOf(ring) < timeOf(news));
  return first ? justAfter(first) : news;
}

/** Takes a ring back wherever this phone shows it. The door is told nothing: another phone may be speaking to it. */
async function takeBack(end: RingMark): Promise<void> {
  const isSilent = settleForGood(end);
  // News of an earlier ring must not silence the next one.
  if (ringsAt(end).waiting) return;
  const { vdp, fromBackground, forFullScreen } = appState().notificationPush;
  const shown = [vdp ? vdp.message : undefined, fromBackground, forFullScreen].map((record) =>
    callPayloadOf((record || {}) as CallPayload),
  );
  if (shown.some(({ objectId }) => Number(objectId) === Number(end.objectId))) {
    appStore().dispatch(deleteVdpNotification());
  }
  tellEnd();
  await isSilent;
}

/** Another phone has answered the ring, or nobody has. */
export async function endRing(news: RingMark): Promise<void> {
  const rings = ringsAt(news);
  if (rings.news.some((known) => isSameRing(known, news))) return;
  rings.news = withMark(rings.news, news);
  await takeBack(endOf(news));
}
