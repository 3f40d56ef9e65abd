import type { Ref } from "react";
import { type ImageSourcePropType, View } from "react-native";
import type { AnyId } from "@/cloud/types";
import type { CallMessage } from "./callRoute";
import type { IceInfos } from "./signalling";

/**
 * How a call ended by itself: the door hung up; it was lost, or never connected; the door or the cloud refused it.
 * After the last two the view says so and offers to call again.
 */
export type CallEnd = "by-door" | "lost" | "refused";

export interface CallViewHandle {
  /** Ends the call at once. A view that is unmounted does so by itself. */
  hangUp(): void;
  /** Shows and sends the phone's own picture, or stops both. */
  toggleLocalStream(): void;
  toggleLoudSpeakers(): void;
  getStats(): Promise<Record<string, unknown>>;
}

export interface RTCComponentProps {
  ref?: Ref<CallViewHandle>;
  /** The door. Its answers are read from the store as they come. */
  itemId: AnyId;
  /** A door bell shows the phone's own camera to the visitor; a door phone only hears. */
  isQrCode?: boolean;
  /** Source of the ring's tag. */
  iceInfos?: IceInfos;
  /** The push message that opened the call: its relay servers are the ones to use. */
  message?: CallMessage;
  /** The offer has been made: also after the user called again. */
  callback?: () => void;
  /** Screens close the call that the door ended. */
  onEnded?: (how: CallEnd) => void;
  /** Shown while the call connects. */
  intervalImage?: ImageSourcePropType;
  /** Lifts the phone's own picture above the screen's controls. */
  localVideoBottomMargin?: number;
}

/** A call with a door, as long as it is mounted. */
export function RTCComponent(_props: RTCComponentProps) {
  return <View />;
}
