import { type CallPayload, callPayloadOf, declineRing } from "@/capabilities/doorCalls";
import type { AnyId } from "@/records/types";
import { deleteVdpNotification } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { takeFromTray } from "../tray";

/** What tells one ring from another. */
interface RingMark {
  objectId?: AnyId;
  tag?: unknown;
  sentTime?: number;
}

type Listener = (ended: RingMark) => void;

const listeners = new Set<Listener>();

/** The last ring of each door that is over: refused here, or ended without this phone. */
const ends = new Map<number, RingMark>();

/** One notification a door: a second ring takes the place of the first, and whatever ends the ring finds it. */
export const ringNotificationId = (objectId: unknown) => `ring-${objectId}`;

/** Not every door names its rings; then the door alone tells. */
export function isSameRing(one: RingMark, other: RingMark): boolean {
  const isSameDoor = one.objectId !== undefined && Number(one.objectId) === Number(other.objectId);
  return isSameDoor && (!one.tag || !other.tag || one.tag === other.tag);
}

/** Messages may overtake each other, and a ring may wait for the cloud until another phone has answered it. */
export function isOver(ring: RingMark): boolean {
  const end = ends.get(Number(ring.objectId));
  return end !== undefined && isSameRing(end, ring) && Number(ring.sentTime) < Number(end.sentTime);
}

/** Refuses a ring for good, also where its message comes twice. */
export function refuseRing(ring: CallPayload) {
  ends.set(Number(ring.objectId), { ...ring, sentTime: Number(ring.sentTime) + 1 });
  return declineRing(ring);
}

/** Hears of rings that end without this phone: answered elsewhere, or given up. */
export function subscribeToRingEnds(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Takes a ring back wherever this phone shows it. The door is told nothing: another phone may be speaking to it. */
export async function endRing(ended: RingMark): Promise<void> {
  ends.set(Number(ended.objectId), ended);
  const { vdp, fromBackground, forFullScreen } = appState().notificationPush;
  const shown = [vdp ? vdp.message : undefined, fromBackground, forFullScreen]
    .map((record) => callPayloadOf((record || {}) as CallPayload))
    .filter(({ objectId }) => isSameRing({ objectId }, { objectId: ended.objectId }));
  // News of an earlier ring must not silence the next one.
  if (shown.length > 0 && !shown.some((ring) => isSameRing(ring, ended))) return;
  if (shown.length > 0) appStore().dispatch(deleteVdpNotification());
  for (const listener of [...listeners]) listener(ended);
  await takeFromTray(ringNotificationId(ended.objectId)).catch(() => undefined);
}
