import type { ComponentType } from "react";
import type { StoredObject } from "@/records/types";
import type { CallPayload } from "../callRoute";
import type { CallEnd } from "../DoorCall";

export interface Ring extends CallPayload {
  title?: string;
}

/** What the page of a door gets to know of a ring that fills the screen. */
export interface IncomingCall {
  ring: Ring;
  door?: StoredObject;
  isAnswered: boolean;
  answer: () => void;
  /** Hangs up and tells the door. */
  end: () => void;
  /** To be called when the call ends without a press on this page. */
  onEnded: (how: CallEnd) => void;
}

/** What a kind of door shows over the lock screen while it rings, and during the call. */
export type FullscreenCall = ComponentType<{ call: IncomingCall }>;
