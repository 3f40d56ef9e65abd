/** Where a phone plays the sound of a call. */
export interface LoudSpeaker {
  /** True for the loudspeaker, false for the ear. */
  open(isOn: boolean): void;
  /** After a call: the phone sounds as it did before. */
  close(): void;
}

export interface CallPictureProps<Stream> {
  stream: Stream;
  /** The phone's own camera: drawn above the door's picture, and never heard. */
  isPreview?: boolean;
  /** Browsers have no ear piece: without the loudspeaker they speak softly. */
  isQuiet?: boolean;
}
