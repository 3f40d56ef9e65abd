import type { RefObject } from "react";
import { showToast } from "@/platform/toasts";
import type { AnyId } from "@/records/types";
import {
  doRecordAction,
  RECORD_ACTION_END_RECORDING,
  RECORD_ACTION_SNAPSHOT,
  RECORD_ACTION_START_RECORDING,
} from "./commands";
import type { LiveBarProps } from "./LiveBar";
import type { CallViewHandle } from "./RTCComponent";

const tell = (text: string) => showToast(text, { position: "top" });

/** What the buttons of a door phone's live bar do during a call. */
export const liveBarActions = (
  itemId: AnyId,
  view: RefObject<CallViewHandle | null>,
): LiveBarProps["actions"] => ({
  shoot() {
    tell("Snapshot");
    doRecordAction(itemId, RECORD_ACTION_SNAPSHOT);
  },
  talk(isPressed) {
    const isTalking = view.current?.talk(isPressed) ?? false;
    if (isTalking === isPressed) tell(isTalking ? "talking" : "no more talking");
  },
  record(isPressed) {
    tell(isPressed ? "start recording" : "end recording");
    doRecordAction(itemId, isPressed ? RECORD_ACTION_START_RECORDING : RECORD_ACTION_END_RECORDING);
  },
  toggleLoudSpeaker: () => view.current?.toggleLoudSpeakers(),
});
