import type { ComponentType } from "react";

interface FilmProps {
  address: string;
  /** True plays the film, from its beginning if it has ended; false pauses it. */
  isPlaying: boolean;
  onEnd: () => void;
  /** The film can't be loaded, or not be played by this device. */
  onFail: () => void;
}

/** A film, drawn whole in the place it is given, without controls. Another film needs another `key`. */
export type FilmView = ComponentType<FilmProps>;
