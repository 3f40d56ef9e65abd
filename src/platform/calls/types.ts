import type { ReactElement } from "react";

export type CallStream = MediaStream;

export interface CallPictureProps {
  stream: CallStream;
  /** The phone's own camera, above the door's picture; browsers leave it silent. */
  isPreview?: boolean;
  /** Without the loudspeaker a phone speaks into the ear, a browser softly. */
  isQuiet?: boolean;
}

export type CallPicture = (props: CallPictureProps) => ReactElement;

/** Where a phone plays the sound of a call. */
export interface LoudSpeaker {
  /** True for the loudspeaker. The first call begins a session of sound, `close` ends it. */
  open(isOn: boolean): void;
  close(): void;
}
