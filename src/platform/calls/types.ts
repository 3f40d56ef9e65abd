/** Where a phone plays the sound of the call that is shown, for as long as it goes on. */
export interface LoudSpeaker {
  /** Else a headset has it, or the ear. */
  isOn: boolean;
  toggle(): void;
}

export interface CallPictureProps<Stream> {
  stream: Stream;
  /** The phone's own camera: drawn above the door's picture, and never heard. */
  isPreview?: boolean;
  /** Browsers have no ear piece: without the loudspeaker they speak softly. */
  isQuiet?: boolean;
}
