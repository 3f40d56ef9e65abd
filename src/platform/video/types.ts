import type { ComponentType } from "react";

interface FilmProps {
  address: string;
  /** False pauses the film. One that has ended begins anew. */
  isPlaying: boolean;
  onEnd: () => void;
  /** The film can't be loaded, or not be played by this device. */
  onFail: () => void;
}

/** A film, drawn whole in the place it is given, without controls. Another film needs another `key`. */
export type FilmView = ComponentType<FilmProps>;
