import type { ComponentType } from "react";
import type { StoredObject } from "@/records/types";
import type { CallPayload } from "../callRoute";
import type { CallEnd } from "../DoorCall";

export interface Ring extends CallPayload {
  title?: string;
}

/** A ring that fills the screen, as the page of its door sees it. */
export interface IncomingCall {
  ring: Ring;
  door?: StoredObject;
  isAnswered: boolean;
  answer: () => void;
  /** Hangs up and tells the door. */
  end: () => void;
  /** The call has ended without a press on this page. */
  onEnded: (how: CallEnd) => void;
}

/** What a kind of door shows over the lock screen while it rings, and during the call. */
export type FullscreenCall = ComponentType<{ call: IncomingCall }>;
