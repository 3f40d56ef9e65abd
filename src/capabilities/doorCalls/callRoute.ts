import type { AnyId, RecordId } from "@/records/types";

/** What happened at the door. A message without a reason tells of a ring. */
export type VdpPushReason = "ringing" | "timeout" | "message" | "answered_elsewhere";

/** The push data of a call, as far as calls read them. */
export interface CallPayload {
  objectId?: AnyId;
  reason?: VdpPushReason;
  /** JSON text: the relay servers of this call. */
  ice?: string;
  /** Names the ring; the phone sends it back unchanged. */
  tag?: string;
  /** Address of a picture of the visitor: messages use either field. */
  picture?: string;
  image?: string;
  /** What a visitor left, with the reason "message". */
  message?: string;
  /** Milliseconds since the epoch. */
  sentTime?: number;
  /** The message had no date: `sentTime` is when the phone got it. */
  isDatedHere?: boolean;
  /** From a ring's notification: when it stops ringing, by the phone's clock. The message may have come late. */
  ringsUntil?: string;
  [field: string]: unknown;
}

/** A call's push data: flat, or under `data`, as a notification carries them. */
export type CallMessage = CallPayload | { data: CallPayload; category?: string };

/** The parameters with which "ProductDetails" opens the call screen of a door. */
export interface CallRouteParams {
  itemId: RecordId;
  /** True while there is a call to show; the screen clears it when the call ends. */
  ring: boolean;
  caller?: "VDP";
  id?: RecordId;
  /** "background" if the call was answered on a notification; missing if it was answered inside the app. */
  origin?: string;
  /** Milliseconds since the epoch; a ring without it counts as just sent. */
  sentTime?: number;
  /** Until when the answer on a notification opens the call: by default RING_TIME after `sentTime`. */
  callableUntil?: number;
  /** False makes the door's page ask once more whether to answer. */
  callAccepted?: boolean;
  message?: CallMessage;
  /** Address of a picture of the visitor. */
  image?: string;
}

export function callPayloadOf(message: CallMessage | undefined): CallPayload {
  if (!message) return {};
  const { data } = message;
  return typeof data === "object" && data !== null ? (data as CallPayload) : (message as CallPayload);
}
