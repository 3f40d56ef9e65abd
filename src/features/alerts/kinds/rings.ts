import { useSyncExternalStore } from "react";
import {
  type CallPayload,
  declineRing,
  expectCall,
  isExpected,
  isInCall,
  isSpeaking,
  RING_TIME,
  subscribeToCalls,
  tellOfCalls,
} from "@/capabilities/doorCalls";
import { unlessSignedOut } from "@/cloud/session/signOuts";
import { callActivity } from "@/platform/callActivity";
import { deleteBackgroundNotification } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { takeFromTray } from "../tray";
import { dated, timeOf } from "./ringTimes";

/** What tells one ring from another. */
type RingMark = Pick<CallPayload, "objectId" | "tag" | "sentTime" | "isDatedHere" | "reason">;

interface Visitor {
  ring: CallPayload;
  since: number;
  /** Nobody waits any longer then. */
  until: number;
  /** The user has answered another door since, and isn't asked before that call is over. */
  isPutOff: boolean;
}

/** What this phone knows of the rings at one door. */
interface DoorRings {
  /** Who rang last, until he is answered, refused or gone. Banner, full screen and tray follow it. */
  waiting?: Visitor;
  /** The last that was sent: messages overtake each other, and one that comes late takes no place. */
  newest?: RingMark;
  /** Recent rings whose end may still be told. */
  heard: RingMark[];
  /** Recent ends: a ring that was sent before one of them, under the same name, is over. */
  ends: RingMark[];
  /** The messages that told of ends: one that comes twice must not end the next ring. */
  news: RingMark[];
}

const doors = new Map<number, DoorRings>();

function ringsAt({ objectId }: RingMark): DoorRings {
  const rings = doors.get(Number(objectId)) ?? { heard: [], ends: [], news: [] };
  doors.set(Number(objectId), rings);
  return rings;
}

/** That a ring was not answered is told this long after it, at the latest. */
const LATEST_NEWS = 4 * RING_TIME;

/** Adds a mark, in the order in which they were sent, and leaves out those that are too old to matter. */
function withMark(marks: readonly RingMark[], mark: RingMark): RingMark[] {
  const { objectId, tag, sentTime, isDatedHere, reason } = mark;
  return [...marks, { objectId, tag, sentTime, isDatedHere, reason }]
    .filter((known) => timeOf(known) > timeOf(mark) - LATEST_NEWS)
    .sort((one, other) => timeOf(one) - timeOf(other));
}

type Listener = () => void;

const listeners = new Set<Listener>();

/** Hears when somebody rings or waits no longer, and when the user may be asked about somebody else. */
export function subscribeToRings(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function tellOfRings() {
  for (const listener of [...listeners]) listener();
}

/** Has a component follow the rings: `look` reads what it shows of them. */
export const useRings = <T>(look: () => T) => useSyncExternalStore(subscribeToRings, look);

/** One notification a door: a second ring takes the place of the first, and whatever ends the ring finds it. */
export const ringNotificationId = ({ objectId }: RingMark) => `ring-${objectId}`;

/** The notification sounds until it is taken back. */
export const takeRingFromTray = (ring: RingMark) =>
  takeFromTray(ringNotificationId(ring)).catch(() => undefined);

export const isSameRing = (one: RingMark, other: RingMark) =>
  Number(one.objectId) === Number(other.objectId) &&
  timeOf(one) === timeOf(other) &&
  (one.tag || "") === (other.tag || "");

/** Whether this end is the ring's. Not every door names its rings; then their times alone tell. */
const isEndOf = (ring: RingMark) => (end: RingMark) =>
  (!end.tag || !ring.tag || end.tag === ring.tag) && timeOf(ring) < timeOf(end);

/** A ring may wait for the cloud until another phone has answered it. */
export const isOver = (ring: RingMark): boolean => ringsAt(ring).ends.some(isEndOf(ring));

/** The same for a ring that was answered. An iPhone may date it by that press: then its name counts, if it has one. */
const takesAway = (ring: RingMark) => (end: RingMark) =>
  isEndOf(ring)(end) || Boolean(ring.isDatedHere && ring.tag && ring.tag === end.tag);

const isAnsweredElsewhere = (ring: RingMark): boolean =>
  ringsAt(ring).news.some((news) => news.reason === "answered_elsewhere" && takesAway(ring)(news));

/** Notes a ring, and gives back what of it this phone is to show: of several at one door the newest counts. */
export function hearRing(payload: CallPayload): CallPayload | undefined {
  const ring = dated(payload);
  const rings = ringsAt(ring);
  const isNewest = !rings.newest || timeOf(ring) >= timeOf(rings.newest);
  if (isNewest) rings.newest = ring;
  if (isOver(ring)) {
    // So is the one whose place it took.
    if (isNewest && rings.waiting) takeBack(justAfter(rings.waiting.ring));
    return undefined;
  }
  const isSame = (known: RingMark) => isSameRing(known, ring);
  if (rings.heard.some(isSame)) {
    // A press on its notification brings it along: that is whom the user wants to be asked about.
    if (rings.waiting && isSame(rings.waiting.ring)) {
      Object.assign(rings.waiting, { since: Date.now(), isPutOff: false });
      tellOfRings();
    }
  } else {
    rings.heard = withMark(rings.heard, ring);
    if (isNewest) letWait(rings, ring);
  }
  return waitingRings().find(isSame);
}

function letWait(rings: DoorRings, ring: CallPayload) {
  const now = Date.now();
  const visitor = { ring, since: now, until: now + RING_TIME, isPutOff: false };
  rings.waiting = visitor;
  unlessSignedOut(callActivity.wait(RING_TIME)).then(() => {
    if (rings.waiting !== visitor) return;
    rings.waiting = undefined;
    takeRingFromTray(ring);
    tellOfRings();
  });
  followCalls();
}

/** The last to have rung first. Whoever rings again while he is being answered has his answer. */
const visitors = () =>
  [...doors.values()]
    .flatMap(({ waiting }) => waiting ?? [])
    // A phone that sleeps counts no time.
    .filter(({ ring, until }) => until > Date.now() && !isExpected(ring.objectId))
    .sort((one, other) => other.since - one.since);

export const waitingRings = (): CallPayload[] => visitors().map(({ ring }) => ring);

/** Whom the app asks about: the last who rang. */
export const askedRing = (): CallPayload | undefined =>
  visitors().find(({ isPutOff }) => !isPutOff || !isSpeaking())?.ring;

/** For how long somebody still waits who rang, in milliseconds. */
export function patienceOf(ring: RingMark): number {
  const { waiting } = ringsAt(ring);
  return waiting && isSameRing(waiting.ring, ring) ? waiting.until - Date.now() : RING_TIME;
}

/** Only a ring that is over falls silent, and not a newer one with it. */
async function settle(end: RingMark) {
  const rings = ringsAt(end);
  rings.ends = withMark(rings.ends, end);
  if (rings.waiting && isOver(rings.waiting.ring)) rings.waiting = undefined;
  tellOfRings();
  if (!rings.waiting) await takeRingFromTray(end);
}

function justAfter(ring: RingMark): RingMark {
  const { sentTime, ...mark } = dated(ring);
  return { ...mark, sentTime: Number(sentTime) + 1 };
}

/** A ring that is put away is not shown again: also where its message comes twice. */
export const dropRing = (ring: RingMark) => settle(justAfter(ring));

/** Nothing more will be told of the last ring that this ends. */
function settleForGood(end: RingMark) {
  const isSilent = settle(end);
  const { heard } = ringsAt(end);
  const last = heard.findLast(isOver);
  if (last) heard.splice(heard.indexOf(last), 1);
  return isSilent;
}

export function answerRing(ring: CallPayload) {
  for (const { waiting } of doors.values()) if (waiting) waiting.isPutOff = true;
  if (ring.objectId !== undefined) expectCall(ring.objectId, () => isAnsweredElsewhere(ring));
  return settleForGood(justAfter(ring));
}

/** Who rings where the user speaks, or begins to, needs no other answer. */
function followCalls() {
  for (const { waiting } of doors.values()) {
    const door = waiting?.ring.objectId;
    if (waiting && isInCall(door) && !isExpected(door)) settleForGood(justAfter(waiting.ring));
  }
  tellOfRings();
}
subscribeToCalls(followCalls);

export function refuseRing(ring: CallPayload) {
  dropRing(ring);
  return declineRing(ring);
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
  const { fromBackground } = appState().notificationPush;
  // It was answered a moment ago, and its call hasn't opened yet.
  const isOpening =
    fromBackground &&
    Number(fromBackground.objectId) === Number(end.objectId) &&
    takesAway(fromBackground as RingMark)(end);
  if (isOpening && !ringsAt(end).waiting) appStore().dispatch(deleteBackgroundNotification());
  await isSilent;
}

/** Another phone has answered the ring, or nobody has. */
export async function endRing(news: RingMark): Promise<void> {
  const rings = ringsAt(news);
  if (rings.news.some((known) => isSameRing(known, news))) return;
  rings.news = withMark(rings.news, news);
  // A call that was about to answer the same visitor makes way.
  tellOfCalls();
  await takeBack(endOf(news));
}
